import { DeviceClock } from '../base/DeviceClock';
import { LevelScene } from '../core/LevelScene';
import { SoundManager } from '../core/SoundManager';
import { PVPApi } from '../server/PVPApi';
import { BuildingConfig } from './BuildingConfig';
import type { BuildingEntity } from './BuildingEntity';
import { StandingEffect } from './components/StandingEffect';

/** Takes the mark of a raid off a building, which is out of work as long as it has one. */
export class BuildingRepair {
  private readonly smoke: StandingEffect;

  constructor(private readonly building: BuildingEntity) {
    this.smoke = new StandingEffect(building, 'EDamaged');
  }

  get isRunning(): boolean {
    const { Damage, RepairTime } = this.building.Info;
    return Damage === true && RepairTime !== null;
  }

  /** ms that a whole repair takes. */
  get duration(): number {
    const { Config, Info } = this.building;
    // A wreck has no level yet, and takes as long as what it was.
    return BuildingConfig.GetBuildRepairTime(Config.Id, Math.max(Info.Level, 1)) * 1000;
  }

  /** ms until the running one is done. */
  get left(): number {
    return DeviceClock.left(this.building.Info, 'RepairTime', this.duration);
  }

  start() {
    this.building.Info.RepairTime = Date.now() + this.duration;
    this.building.tellChange();
  }

  finish() {
    const { Info } = this.building;
    Info.Damage = false;
    Info.RepairTime = null;
    this.building.tellChange();
    if (this.building.isShow) SoundManager.PlaySoundAt('mended', this.building.position);
    if (Info.OnlyId !== undefined) PVPApi.RepairBuildDamage(Info.OnlyId);
  }

  /** A repair ends only at home: in another player's base, the marks of raids are left to their owner. */
  onUpdate() {
    // Plain blocks never smoke, since they do nothing that could be out of order.
    this.smoke.visible = this.building.isDamage && this.building.mComponent !== undefined;
    if (this.isRunning && this.left === 0 && LevelScene.Ins?.rules.buildings === 'act') this.finish();
  }
}
