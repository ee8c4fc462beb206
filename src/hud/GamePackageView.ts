import { EventCenter } from '../base/EventCenter';
import { GuideStep } from '../base/GuideStep';
import { GameData } from '../core/GameData';
import { PackageManager } from '../core/PackageManager';
import { PlayerAttribute } from '../core/PlayerAttribute';
import { RoleLevelConfig } from '../core/RoleLevelConfig';
import { Screens } from '../core/Screens';
import { GetSDK } from '../platform/GetSDK';
import { CollectionManager } from '../progression/collections/CollectionManager';
import { Player3DPreview } from '../progression/skins/Player3DPreview';
import { HttpApi } from '../server/HttpApi';
import { bindButtons } from '../windows/bindButtons';
import { bindTabs } from '../windows/bindTabs';
import { GameUseView } from './GameUseView';
import { CellBoard } from './package/CellBoard';
import { GamePackageUI } from './ui/GamePackageUI';

const NO_TOOL_ICON = 'subpkg/GameUI/12.png';
/** From a name to the pencil behind it. */
const PENCIL_GAP = 26;

const share = (value: number, most: number) => `${value}/${most}`;
const attributes: [label: string, value: () => number | string][] = [
  ['生命', () => PlayerAttribute.Hp],
  ['攻击', () => PlayerAttribute.Attack + PlayerAttribute.AddAttack],
  ['氧气', () => share(PlayerAttribute.Thirsty, PlayerAttribute.ThirstyMaxNum)],
  ['防御', () => PlayerAttribute.Defense],
  ['食物', () => share(PlayerAttribute.Satiety, PlayerAttribute.SatietyMaxNum)],
  ['暴击', () => PlayerAttribute.Expose],
  ['耐热', () => PlayerAttribute.HeatResisting],
  ['移动速度', () => PlayerAttribute.MovingSpeed],
  ['抗寒', () => PlayerAttribute.ColdResistant],
];

/** The backpack, the hot bar, and the player with all that it wears. */
export class GamePackageView extends GamePackageUI {
  private readonly board = new CellBoard(
    () => this.pointPos,
    () => this.RefAttributeList(),
  );
  private readonly player3DScene = new Player3DPreview(this.rotateBox);

  constructor() {
    super();
    if (GameData.guideStep === GuideStep.OpenBackpack) {
      // One hand at a time shows the way.
      this.moveHint.visible = false;
      EventCenter.Ins.event(EventCenter.kNextStep);
    }
    this.showPlayer();
    this.NameInit();
    HttpApi.SynBaseData();
    this.redSkin.visible = GameData.GetHasUnlockSkin();
    this.redImg.visible = CollectionManager.JudgeCollection();
    const { PackageNumNow, PackageNumMax } = PackageManager;
    if (PackageNumNow < PackageNumMax && PackageManager.GetPackageFull()) this.extendAni.play(0, true);
    this.listen();
    bindButtons(this, [
      [this.backBtn, () => this.onLeave()],
      [this.attributeBtn, () => this.showView(false)],
      [this.roleBtn, () => this.showView(true)],
      [this.setName2Btn, () => Screens.Open('ResetNameView')],
      [this.extendBtn, () => this.offerCells()],
      [this.arrangeBtn, () => this.sort()],
    ]);
    bindTabs(this);
    GetSDK().ShowInterstitialAd();
  }

  onShown() {
    this.showCells();
  }

  private listen() {
    const bus = EventCenter.Ins;
    bus.on(EventCenter.kLevelUIRefresh, this, this.RefreshItem);
    bus.on(EventCenter.kPackageUIRefresh, this, this.RefreshItem);
    bus.on(EventCenter.kPackageRefreshrole, this, () => this.roleList.refresh());
    bus.on(EventCenter.kPackageIndexNowNull, this, () => this.board.drop());
    bus.on(EventCenter.kRefAttributeList, this, this.RefAttributeList);
    bus.on(EventCenter.kRefreshStateList, this, this.RefAttributeList);
    bus.on(EventCenter.kExtend, this, this.Extend);
    bus.on('SDKChangeAvatar', this, this.NameInit);
  }

  private showCells() {
    const { board } = this;
    board.add(this.roleList, PackageManager.RoleArray, (cell, index) => {
      const { bgImg, itemImg, durPro, numLabel, dotImg } = cell.parts;
      bgImg.skin = `subpkg/GameUI/role_${index + 1}.png`;
      numLabel.visible = false;
      dotImg.visible = false;
      // In the opening the player has no grab tool yet.
      const isGrabTool = PackageManager.RoleArray[index] === PackageManager.grabToolCell;
      if (!isGrabTool || GameData.guideStep >= GuideStep.RaiderComes) return;
      cell.mouseEnabled = false;
      itemImg.skin = NO_TOOL_ICON;
      durPro.visible = false;
    });
    board.add(this.itemList, PackageManager.ItemArray, ({ parts }, index) => {
      parts.indexLabel.text = String(index + 1);
    });
    const { PackageAllItemArray, PackageLatticeArray } = PackageManager;
    const showLock = (cell: (typeof this.packageList.cells)[number], index: number) => {
      const isLocked = !PackageLatticeArray[index].Unlock;
      cell.mouseEnabled = !isLocked;
      cell.parts.lockImg.visible = isLocked;
      cell.parts.bgImg.visible = !isLocked;
    };
    board.add(this.packageList, PackageAllItemArray, showLock, PackageLatticeArray);
  }

  private showPlayer() {
    const { Level, levelShare } = PlayerAttribute;
    const isAtTop = Level >= RoleLevelConfig.GetRoleLevelMax();
    this.levelLabel1.text = `等级 ${Level}`;
    this.levelLabel2.text = this.levelLabel1.text;
    this.levelPro.value = levelShare;
    this.levelJdLabel.text = isAtTop ? 'MAX' : `${Math.round(levelShare * 100)}%`;
    this.attributeList.renderHandler = ({ parts }, index) => {
      const [label, value] = attributes[index];
      parts.valueLabel.text = `${label}：${value()}`;
      // Every other line of two.
      parts.stripeImg.visible = index % 4 > 1;
    };
  }

  private NameInit() {
    const sdk = GetSDK();
    sdk.nickname ||= sdk.nickName;
    const { nickname } = sdk;
    this.nameLabel1.text = nickname;
    this.nameLabel2.text = nickname;
    this.setName2Btn.centerX = this.nameLabel1.textWidth / 2 + PENCIL_GAP;
  }

  private RefreshItem() {
    this.board.refresh();
  }

  private RefAttributeList() {
    this.attributeList.refresh();
  }

  private showView(isRole: boolean) {
    this.roleBox.visible = isRole;
    this.attributeBox.visible = !isRole;
    if (!isRole) this.attributeList.array = attributes;
  }

  private offerCells() {
    if (PackageManager.PackageNumNow < PackageManager.PackageNumMax) Screens.Open('GameExtendView');
    else GetSDK().ShowTips('背包已达最大数量!');
  }

  /** The backpack has grown. */
  private Extend() {
    this.packageList.array = PackageManager.PackageLatticeArray;
    this.extendAni.stop();
    this.extendBtn.alpha = 1;
  }

  private sort() {
    PackageManager.Arrange(PackageManager.PackageAllItemArray);
    this.RefreshItem();
  }

  onLeave() {
    GameUseView.Ins.onLeave();
    this.player3DScene.onUninit();
    Screens.Close(this);
  }
}
