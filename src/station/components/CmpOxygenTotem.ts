/*
 * Keeps the player's store of oxygen going at the station: it drains by the depletion rate of the
 * present level, is refilled with items, and an upgrade moves on to the next row of the level
 * table. Level and store live in PlayerAttribute, so the component itself holds just a working
 * flag, the drain clock and the warning flag. Draining in Update and refilling in
 * OnSupplementOxygen both pass through ChangeOxygenShieldValue, which also handles the warning,
 * the first help and the change events.
 */
import { BuildConfig } from '../../base/BuildConfig';
import { check } from '../../base/check';
import { EventCenter } from '../../base/EventCenter';
import { GuideStep } from '../../base/GuideStep';
import { ChatStore } from '../../chat/ChatStore';
import { GameData } from '../../core/GameData';
import { ItemData } from '../../core/ItemData';
import { inPeace } from '../../core/inPeace';
import { OxygenShieldConfig } from '../../core/OxygenShieldConfig';
import { PackageManager } from '../../core/PackageManager';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { Screens } from '../../core/Screens';
import { timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { DailyTaskType } from '../../progression/tasks/tables/DailyTaskType';
import { BuildingComponent } from '../BuildingComponent';
import type { BuildingEntity } from '../BuildingEntity';
import { payPrice } from '../payPrice';
import { type OxygenShieldLevelInfo, OxygenShieldLevelTable } from '../tables/OxygenShieldLevelTable';
import { StandingEffect } from './StandingEffect';

const { KWarningValue } = OxygenShieldConfig;
const { ItemId, SuppelementOxValue } = OxygenShieldConfig.kSupplementOxygen;
const HELP = { step: 102, text: '缺氧帮助界面', gift: 3 };

/** Keeps the station's shield of air, whose level and store are the player's: see `PlayerAttribute`. */
export class CmpOxygenTotem extends BuildingComponent {
  /** From one loss of air to the next, in ms of play. */
  static readonly DrainTime = 6000;

  /**
   * Mirrors whether any air is left and is written only in ChangeOxygenShieldValue. A save without
   * a valid flag counts as working.
   */
  private readonly saved = this.keep({ IsWorking: check.or(check.flag, true) });
  private readonly glow: StandingEffect;
  private readonly guard: StandingEffect;
  private lastDrain = 0;
  /** The player was told that the air runs out. */
  private isWarned = false;

  constructor(building: BuildingEntity) {
    super(building);
    this.glow = new StandingEffect(building, 'EOxygenGlow');
    this.guard = new StandingEffect(building, 'ETutengInvincible');
    building.OnEnableDisplay = () => this.showEffects();
  }

  override SetDefaultData() {
    PlayerAttribute.OxygenShieldLevel = 1;
  }

  override LoadDataCompeled() {
    // The player's level decides, so the building is brought in line with it before the range is
    // worked out.
    this.mBuilding.setLevel(PlayerAttribute.OxygenShieldLevel);
    PlayerAttribute.refreshOxygenDhieldRange();
  }

  get mCurOxygenShield(): OxygenShieldLevelInfo {
    // Levels count from 1 and rows from 0: at level 1 this is row 0, while nextShield reads row 1.
    return OxygenShieldLevelTable[PlayerAttribute.OxygenShieldLevel - 1];
  }

  /** None at the top. */
  get nextShield(): OxygenShieldLevelInfo | undefined {
    return OxygenShieldLevelTable.at(PlayerAttribute.OxygenShieldLevel);
  }

  override OnOpenUI() {
    return Screens.Open('GameOxygenView', this);
  }

  override Update() {
    if (PlayerAttribute.OxygenShieldValue > 0 && timer.now - this.lastDrain >= CmpOxygenTotem.DrainTime) {
      // The clock restarts even if nothing is drained below. Otherwise the end of a chat would
      // bring a loss at once instead of at the next mark.
      this.lastDrain = timer.now;
      // Nothing is used up in the opening, nor while the player chats.
      const isDraining = GameData.guideStep >= GuideStep.FreePlay && !ChatStore.ChatNow;
      if (isDraining) this.ChangeOxygenShieldValue(-this.mCurOxygenShield.DepletionRate);
    }
    // Setting the effects on every update is cheap, since StandingEffect returns early when
    // nothing changes.
    this.showEffects();
  }

  private showEffects() {
    this.glow.visible = PlayerAttribute.OxygenShieldValue > 0;
    this.guard.visible = GameData.isShielded;
  }

  ChangeOxygenShieldValue(delta: number) {
    PlayerAttribute.addOxygenShieldValue(delta);
    const { OxygenShieldValue } = PlayerAttribute;
    this.saved.IsWorking = OxygenShieldValue > 0;
    inPeace(CmpOxygenTotem.needsHelp, CmpOxygenTotem.help);
    // One tip for each shortage: the flag is cleared only above KWarningValue, so a store that
    // moves about at or below that value brings no second tip.
    if (delta < 0 && OxygenShieldValue < KWarningValue && !this.isWarned) {
      this.isWarned = true;
      GetSDK().ShowTips('氧气护罩快要消耗尽了！');
    }
    if (OxygenShieldValue > KWarningValue) this.isWarned = false;
    if (delta >= 0) EventCenter.Ins.event(EventCenter.kRefreshStateList);
    this.tellChange();
  }

  private tellChange() {
    EventCenter.Ins.event(EventCenter.kRefreshOxygenShield);
    this.mBuilding.tellChange();
  }

  private static needsHelp(): boolean {
    return GameData.FirstThirstx && PlayerAttribute.OxygenShieldValue <= 0;
  }

  /** The first time without air. */
  private static help() {
    // Cleared before the view is brought, so that needsHelp answers false at the next change of
    // air.
    GameData.FirstThirstx = false;
    GetSDK().ReportGuide(HELP.step, HELP.text);
    Screens.Bring('HelpTwo1View', new ItemData(ItemId, HELP.gift));
  }

  /** Items that would fill it up. */
  get missingItems(): number {
    // Rounded up, so the last item may be needed only in part: with 25 units lacking and 10 to an
    // item, 2.5 becomes 3.
    return Math.ceil((this.mCurOxygenShield.StorageLimits - PlayerAttribute.OxygenShieldValue) / SuppelementOxValue);
  }

  /** Burns one item, or as many as fit. They are taken first: what follows is saved at once. */
  OnSupplementOxygen(fillUp = false) {
    const held = PackageManager.GetPackageItemById(ItemId).Num;
    if (held <= 0) return;
    // With 3 items missing, a player who holds 5 gives 3 and one who holds 2 gives both.
    const taken = fillUp ? Math.min(held, this.missingItems) : 1;
    PackageManager.UseItem([new ItemData(ItemId, taken)]);
    this.ChangeOxygenShieldValue(taken * SuppelementOxValue);
    const bus = EventCenter.Ins;
    bus.event(EventCenter.kRefreshEDTaskProgress, [DailyTaskType.SupplementOxygen, 1]);
    bus.event(EventCenter.kGenUseItem, [ItemId]);
  }

  /** It costs nothing while the game is tested. Answers whether it was paid. */
  OnUpgradeOxygenShield(): boolean {
    // The price stands in the row of the present level, so it is read before the level rises. A
    // refused payment returns before the level is touched.
    const { NeedItems } = this.mCurOxygenShield;
    if (!BuildConfig.isTestBuild && !payPrice(NeedItems)) return false;
    PlayerAttribute.OxygenShieldLevel++;
    this.mBuilding.setLevel(PlayerAttribute.OxygenShieldLevel);
    PlayerAttribute.refreshOxygenDhieldRange();
    this.tellChange();
    GetSDK().ShowTips('氧气图腾升级成功！');
    this.countUpgrade();
    return true;
  }

  override GetAllItem(): ItemData[] {
    const { OxygenShieldValue } = PlayerAttribute;
    // Turns the air that is left back into items, the reverse of OnSupplementOxygen: 30 units at
    // 10 to an item are 3.
    return OxygenShieldValue > 0 ? [new ItemData(ItemId, OxygenShieldValue / SuppelementOxValue)] : [];
  }
}
