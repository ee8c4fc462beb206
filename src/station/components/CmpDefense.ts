import type { ItemData } from '../../core/ItemData';
import { LevelScene } from '../../core/LevelScene';
import { Screens } from '../../core/Screens';
import { timer, type Vector3 } from '../../engine';
import type { PlayerEntity } from '../../world/PlayerEntity';
import { BuildingComponent } from '../BuildingComponent';
import type { BuildingEntity } from '../BuildingEntity';
import type { DefenseInfo, NatureKey } from '../tables/DefenseTable';

/** Guards a base: the player's own from raiders, another one from the player. */
export abstract class CmpDefense extends BuildingComponent {
  protected readonly isInChallenge = LevelScene.Ins?.rules.buildings === 'defend';
  private interferenceEnd = 0;

  constructor(
    building: BuildingEntity,
    readonly defenseConfig: DefenseInfo,
  ) {
    super(building);
  }

  override OnOpenUI() {
    return Screens.Open('CannonView', this);
  }

  get Level(): number {
    return Math.max(this.mBuilding.Info.Level, 1);
  }

  get Damage(): number {
    return this.defenseConfig.Damage.at(this.Level - 1) ?? 0;
  }

  get Interval(): number {
    return this.defenseConfig.Interval?.at(this.Level - 1) ?? 0;
  }

  /** A magnetic bomb jams it for so many ms. */
  setInterference(ms: number) {
    this.interferenceEnd = timer.now + ms;
  }

  /** It is whole, near enough to be seen, and nothing jams it. */
  protected get isReady(): boolean {
    const { isDamage, isShow } = this.mBuilding;
    return isShow && !isDamage && timer.now >= this.interferenceEnd;
  }

  protected isInReach(point: Vector3): boolean {
    return this.mBuilding.position.distanceTo(point) <= this.defenseConfig.Distance;
  }

  /** The player who raids this base, once near enough. */
  protected get challenger(): PlayerEntity | undefined {
    const player = this.isInChallenge && this.isReady ? LevelScene.Ins?.mPlayerEntity : undefined;
    return player?.canBeHit && this.isInReach(player.HitPos) ? player : undefined;
  }

  // Its levels

  get isHighest(): boolean {
    return this.Level > this.defenseConfig.UpgradeItem.length;
  }

  override get paid(): ItemData[][] {
    return this.defenseConfig.UpgradeItem.slice(0, this.Level - 1);
  }

  /** What the next level costs. */
  get price() {
    return this.defenseConfig.UpgradeItem.at(this.Level - 1) ?? [];
  }

  /** The lines of its card at a level. */
  natureAt(level: number): { label: string; value: string }[] {
    return this.defenseConfig.Nature.map(({ key, label }) => ({ label, value: this.valueAt(key, level) }));
  }

  private valueAt(key: NatureKey, level: number): string {
    const column = key === 'Hp' ? this.mBuilding.Config.Hp : this.defenseConfig[key];
    const value = column?.at(level - 1);
    if (value === undefined) return 'Max';
    return String(key === 'Interval' ? value / 1000 : value);
  }

  /** The new level is saved at once, as its price is. */
  UpgradeLevel() {
    if (this.isHighest) return;
    this.mBuilding.setLevel(this.Level + 1);
    this.mBuilding.tellChange();
  }
}
