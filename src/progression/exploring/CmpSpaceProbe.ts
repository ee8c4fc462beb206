import { DeviceClock } from '../../base/DeviceClock';
import type { ItemData } from '../../core/ItemData';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { GetSDK } from '../../platform/GetSDK';
import { BuildingComponent } from '../../station/BuildingComponent';
import { StandingEffect } from '../../station/components/StandingEffect';
import { payPrice } from '../../station/payPrice';
import { ProbeState } from './ProbeState';
import { SpaceAreaData } from './SpaceAreaData';
import type { SpaceAreaInfo } from './tables/SpaceAreaTable';

/** Sends a probe to a far area. Whichever dish stands when the probe is back hears what it has found. */
export class CmpSpaceProbe extends BuildingComponent {
  /** The one that has the worker: a probe keeps a single one busy, however many dishes stand. */
  private static listener: CmpSpaceProbe | undefined;

  private readonly signal = new StandingEffect(this.mBuilding, 'EProbeSignal');

  override OnOpenUI() {
    return Screens.Open('GameSurveyView', this);
  }

  /** Where the probe is. */
  get mSpaceAreaCfg(): SpaceAreaInfo | undefined {
    return SpaceAreaData.SpaceAreaTable.findLast(
      ({ Id }) => SpaceAreaData.GetSpaceAreaState(Id) === ProbeState.Probeing,
    );
  }

  /** ms until the probe is back. */
  get timeLeft(): number {
    const whole = this.mSpaceAreaCfg?.ProbeTime ?? 0;
    return Math.max(whole - DeviceClock.since(SpaceAreaData, 'CurProbeAreaStartTime'), 0);
  }

  /** Sends a probe if the player has its price. */
  StartProbaArea({ Id, ProbeNeedItems }: SpaceAreaInfo) {
    if (!payPrice(ProbeNeedItems)) return;
    SpaceAreaData.ProbeSpaceArea(Id);
    this.keepWorker();
  }

  override LoadDataCompeled() {
    this.keepWorker();
  }

  override Update() {
    const { mSpaceAreaCfg: area, timeLeft } = this;
    if (area && timeLeft === 0) {
      SpaceAreaData.ProbeSpaceComplete(area.Id);
      SoundManager.PlaySound('probe_back');
      GetSDK().ShowTips(`探测完成！可驾驶火箭前往${area.Name}`);
    }
    this.keepWorker();
    this.signal.visible = timeLeft > 0;
    this.Icon?.showProgress(area && timeLeft > 0 ? 1 - timeLeft / area.ProbeTime : undefined);
  }

  get isWorking(): boolean {
    return CmpSpaceProbe.listener === this;
  }

  private keepWorker() {
    const { listener } = CmpSpaceProbe;
    if (!listener === !this.mSpaceAreaCfg) return;
    if (listener) this.dismissWorker();
    else {
      CmpSpaceProbe.listener = this;
      PlayerAttribute.changeProduceWorking(1);
    }
  }

  private dismissWorker() {
    CmpSpaceProbe.listener = undefined;
    PlayerAttribute.changeProduceWorking(-1);
  }

  /** The probe comes home at once. */
  override GetAllItem(): ItemData[] {
    const area = this.mSpaceAreaCfg;
    if (area) SpaceAreaData.ProbeSpaceComplete(area.Id);
    return [];
  }

  /** Another dish goes on listening, if there is one. */
  override Uninit() {
    super.Uninit();
    if (this.isWorking) this.dismissWorker();
  }
}
