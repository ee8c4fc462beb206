import { EventCenter } from '../../base/EventCenter';
import { GuideStep } from '../../base/GuideStep';
import { ItemType } from '../../base/ItemType';
import { GameData } from '../../core/GameData';
import { GameRoot } from '../../core/GameRoot';
import { ItemConfig } from '../../core/ItemConfig';
import type { ItemSlotInfo } from '../../core/ItemSlotInfo';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { SoundManager } from '../../core/SoundManager';
import { GetSDK } from '../../platform/GetSDK';
import { CollectionManager } from '../../progression/CollectionManager';
import { BuildingConfig } from '../../station/BuildingConfig';
import { HandContent } from '../../world/HandContent';
import { PlayerActionState } from '../../world/PlayerActionState';
import { WeaponConfig } from '../../world/WeaponConfig';
import { jumpUp, showItemCell } from '../showItemCell';
import type { Buttons } from './Buttons';
import { HudPart } from './HudPart';

const PLACE_ICON = 'subpkg/GameUI/ui_xj_cz.png';
const USE_ICON = 'subpkg/GameUI/battle_bt_finger.png';
/** The opening waits here for a tap on the hot bar. */
const STEPS_OF_CHOOSING = [GuideStep.TakeSword, GuideStep.TakeBlocks];

/** The eight things at hand, the grab tool beside them, and the button that uses them. */
export class HotBar extends HudPart {
  /** How many things lay in each cell when it was last drawn. */
  private readonly counts: number[] = [];
  /** What the player is eating, and the cell that it came from. */
  private meal: { cell: ItemSlotInfo; itemId: number | null } | undefined;

  override bind(buttons: Buttons) {
    const { itemList, buildBtn, useBtn } = this.hud;
    itemList.clickHandler = (index) => this.ClickItem(index);
    buttons.on(buildBtn, 'click', this, this.ThingsBtn);
    buttons.on(useBtn, 'click', this, this.use);
  }

  override listen() {
    this.hud.itemList.renderHandler = (cell, index) => {
      const { itemImg, numLabel, selectImg } = cell.parts;
      const slot = PackageManager.ItemArray[index];
      showItemCell(cell.parts, slot);
      numLabel.visible &&= slot.Num !== 1;
      selectImg.visible = GameData.ItemIndexNow === index + 1;
      const count = slot.Itemid === null ? 0 : (slot.Num ?? 1);
      if (count > (this.counts[index] ?? count)) jumpUp(itemImg);
      this.counts[index] = count;
    };
    const bus = EventCenter.Ins;
    bus.on(EventCenter.kLevelUIRefresh, this, this.RefreshItem);
    bus.on(EventCenter.kChangeThing, this, this.ChangeThing);
    bus.on(EventCenter.kThingsBtn, this, this.ThingsBtn);
    bus.on(EventCenter.kPlayerEatFoodComplete, this, this.PlayerEatFoodComplete);
  }

  /** Taps on the cells do nothing any more. */
  close() {
    this.hud.itemList.clickHandler = null;
  }

  /** Binds the cells anew: a reset of the backpack replaces them. */
  RefreshItem() {
    this.hud.itemList.array = PackageManager.ItemArray;
    this.hud.buildBtn.skin = ItemConfig.GetItemConfigById(PackageManager.RoleArray[5].Itemid)?.Icon ?? '';
  }

  /** A tap on a cell. */
  ClickItem(index: number) {
    if (GameRoot.Ins.isUseFood || LevelScene.Ins?.mPlayerEntity?.mState !== PlayerActionState.None) return;
    SoundManager.PlaySound('Button');
    if (STEPS_OF_CHOOSING.includes(GameData.guideStep)) EventCenter.Ins.event(EventCenter.kNextStep);
    const slot = PackageManager.ItemArray[index];
    if (!this.takeInHand(slot)) return;
    this.hud.SetAttackBtnV(HotBar.isFired(slot));
    GameData.ItemIndexNow = index + 1;
    this.RefreshItem();
  }

  /** The selected cell may hold something else now. */
  private ChangeThing() {
    const { selected } = this;
    this.takeInHand(selected);
    this.hud.SetAttackBtnV(HotBar.isFired(selected));
  }

  private get selected(): ItemSlotInfo | undefined {
    return PackageManager.ItemArray[(GameData.ItemIndexNow ?? 0) - 1];
  }

  private static isFired(slot: ItemSlotInfo | undefined): boolean {
    if (!slot || slot.Type !== ItemType.Weapon) return false;
    return WeaponConfig.GetIsButtonControlWeapon(ItemConfig.GetItemConfigById(slot.Itemid)?.WeaponId ?? -1);
  }

  private takeInHand(slot: ItemSlotInfo | undefined): boolean {
    const scene = LevelScene.Ins;
    const { useBtn } = this.hud;
    useBtn.visible = false;
    if (!scene) return false;
    if (!slot || slot.Itemid === null) return scene.ChangeThings(HandContent.Nothing);
    switch (slot.Type) {
      case ItemType.Weapon:
        return scene.ChangeThings(HandContent.Weapon, slot);
      case ItemType.Buiding: {
        const { Mesh } = BuildingConfig.GetBuildingConfigWithID(slot.Itemid) ?? {};
        this.offerUse(PLACE_ICON);
        return scene.ChangeThings(HandContent.Building, undefined, Mesh);
      }
      case ItemType.Food:
      case ItemType.Collision:
        this.offerUse(USE_ICON);
        break;
    }
    return scene.ChangeThings(HandContent.Item, slot);
  }

  private offerUse(icon: string) {
    this.hud.useImg.skin = icon;
    this.hud.useBtn.visible = true;
  }

  /** Takes the grab tool in hand. */
  private ThingsBtn() {
    SoundManager.PlaySound('Button');
    const scene = LevelScene.Ins;
    if (!scene || GameRoot.Ins.isUseFood || GameData.guideStep < GuideStep.TakeHook) return;
    const { cantGrab } = scene.rules;
    if (cantGrab !== undefined) {
      if (cantGrab) GetSDK()?.ShowTips(cantGrab);
      return;
    }
    if (GameData.guideStep === GuideStep.TakeHook) EventCenter.Ins.event(EventCenter.kNextStep);
    if (GameData.FirstJet && PackageManager.RoleArray[5].Itemid === ItemConfig.BiuBiuId[1]) {
      this.hud.banners.ShowJetGuide();
      GameData.FirstJet = false;
    }
    this.takeGrabTool();
  }

  takeGrabTool() {
    const { Itemid } = PackageManager.RoleArray[5];
    if (!LevelScene.Ins?.ChangeThings(HandContent.Weapon, { Itemid, Num: 1, Durability: 100 })) return;
    GameData.ItemIndexNow = null;
    this.RefreshItem();
    this.hud.useBtn.visible = false;
    this.hud.SetAttackBtnV(true);
  }

  // Using what is in hand

  private use() {
    const cell = this.selected;
    if (cell?.Type === ItemType.Collision) {
      SoundManager.PlaySound('Button');
      CollectionManager.UsePage(cell);
    } else if (cell?.Type === ItemType.Buiding) {
      SoundManager.PlaySound('Button');
      LevelScene.Ins?.createBuildUse();
    } else if (cell && !GameRoot.Ins.isUseFood) {
      SoundManager.PlaySound('Eat');
      GameRoot.Ins.isUseFood = true;
      this.meal = { cell, itemId: cell.Itemid };
      LevelScene.Ins?.mPlayerEntity?.Eat();
    }
  }

  /** Food is used up, and does good, when the last bite is taken. */
  private PlayerEatFoodComplete() {
    GameRoot.Ins.isUseFood = false;
    const { meal } = this;
    this.meal = undefined;
    if (meal && meal.cell.Itemid === meal.itemId) PackageManager.Eat(meal.cell);
    // Meanwhile something else was put into the cell.
    else this.ChangeThing();
    EventCenter.Ins.event(EventCenter.kLevelUIRefresh);
  }
}
