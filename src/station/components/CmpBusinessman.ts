import { check } from '../../base/check';
import { MathUtil } from '../../base/MathUtil';
import { ItemConfig } from '../../core/ItemConfig';
import { ItemData } from '../../core/ItemData';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import type { NpcOfferInfo } from '../../core/tables/NpcTable';
import { type Control, type Node3D, timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { BuildingComponent } from '../BuildingComponent';
import type { BuildingEntity } from '../BuildingEntity';
import { Bystanders } from '../Bystanders';

const [MERCHANT] = ItemConfig.NpcTable;
const SHELF = 3;
/** Units, and units a second. */
const FALL = { height: 10, speed: 10 };
const DUST = { name: 'EPutDown', life: 600 };

const stock = check.whole();
const checkOther = check.row(
  check.row(stock, stock, stock),
  check.within(0, MERCHANT.LiveTime),
  check.whole(),
  check.list(check.whole(0, MERCHANT.Item.length - 1)),
);

/** The merchant of space: falls from the sky, sells three things for some minutes of play, and is gone. */
export class CmpBusinessman extends BuildingComponent {
  private readonly saved = this.keep({
    other: check.or(checkOther, [[1, 1, 1], MERCHANT.LiveTime, MERCHANT.Id, []]),
  });
  private UI: Control | undefined;
  /** The merchant has only just come, and still falls. */
  private mIsBrothAni = false;
  /** The part of the model that falls. */
  private mSonSprite: Node3D | undefined;

  constructor(building: BuildingEntity) {
    super(building);
    building.OnEnableDisplay = () => this.OnBuildingEnableDisplay();
    building.OnDisableDisplay = () => this.endFall();
  }

  override OnOpenUI() {
    this.UI = Screens.Open('ExchangeView', this);
  }

  override SetDefaultData() {
    this.mIsBrothAni = true;
  }

  get Des(): string {
    return MERCHANT.Des;
  }

  // The shelf

  /** How many are left at each place. */
  get nonArray(): readonly number[] {
    return this.saved.other[0];
  }

  /** What lies there; drawn when somebody first looks. */
  get offers(): readonly NpcOfferInfo[] {
    if (this.saved.other[3].length !== SHELF) this.RefreshItem();
    return this.saved.other[3].map((row) => MERCHANT.Item[row]);
  }

  /** Lays out three others. */
  RefreshItem() {
    const rows = [...MERCHANT.Item.keys()];
    const drawn = Array.from({ length: SHELF }, () => rows.splice(MathUtil.RandomInt(0, rows.length), 1)[0]);
    this.saved.other[3] = drawn;
    this.saved.other[0] = [1, 1, 1];
    this.mBuilding.tellChange();
  }

  /** Whether the player has the price of what lies there. */
  canSell(place: number): boolean {
    const { need } = this.offers[place];
    return need !== null && PackageManager.ItemEnough([need]).length === 0;
  }

  /** Takes the price, if it has one, and gives what lies there. Answers false when that went to the mailbox. */
  HandOver(place: number): boolean {
    const { need, item } = this.offers[place];
    if (need) PackageManager.UseItem([need]);
    const isAtHand = PackageManager.AddItemOrMail('礼包奖励', [new ItemData(item.Id, item.Num)]);
    this.saved.other[0][place]--;
    this.mBuilding.tellChange();
    return isAtHand;
  }

  // Coming and going

  /** Seconds of play until it leaves. */
  get mResidueTimer(): number {
    return this.saved.other[1];
  }

  override Update() {
    if (this.mBuilding.isDamage) return;
    this.saved.other[1] = Math.max(this.mResidueTimer - timer.delta / 1000, 0);
    if (this.mResidueTimer <= 0) {
      this.leave();
      return;
    }
    this.fall();
    const customer = LevelScene.Ins?.mPlayerEntity;
    if (customer) this.mBuilding.TurnTarget(customer.position);
  }

  private leave() {
    const isVisited = this.UI !== undefined && !this.UI.destroyed;
    LevelScene.Ins?.BuildingSys?.ForceRemoveBuilding(this.mBuilding);
    if (isVisited) GetSDK().ShowTips('商人已离开');
  }

  private OnBuildingEnableDisplay() {
    this.mSonSprite = this.mBuilding.Sprite?.children[0];
    if (this.mSonSprite) Bystanders.add(this.mSonSprite);
    if (this.mSonSprite && this.mIsBrothAni) this.mSonSprite.position.y = FALL.height;
  }

  private fall() {
    const { mSonSprite: model } = this;
    if (!model || !this.mIsBrothAni) return;
    model.position.y = Math.max(model.position.y - (FALL.speed * timer.delta) / 1000, 0);
    this.mIsBrothAni = model.position.y > 0;
    if (!this.mIsBrothAni) this.land();
  }

  private land() {
    LevelScene.Ins?.showEffect(DUST, this.mBuilding.position);
    SoundManager.PlaySoundAt('merchant', this.mBuilding.position);
  }

  /** Puts the model on the ground, for the next merchant who gets it from the pool. */
  private endFall() {
    if (this.mSonSprite) this.mSonSprite.position.y = 0;
    this.mSonSprite = undefined;
  }
}
