import { MathUtil } from '../../base/MathUtil';
import { Screens } from '../../core/Screens';
import { timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { VideoSpot } from '../../platform/VideoSpot';
import { bindButtons } from '../../windows/bindButtons';
import type { BuildingEntity } from '../BuildingEntity';
import { BuildDamageUI } from '../ui/BuildDamageUI';

/** How far from the middle the buttons stand when there are two. */
const BESIDE = 120;

/** Mends a damaged building: in its time, or at once for a video. */
export class BuildDamageView extends BuildDamageUI {
  constructor(private readonly building: BuildingEntity) {
    super();
    const { Icon = '', Name = '' } = building.ItemConfig ?? {};
    this.buildImg.skin = Icon;
    this.titleLabel.text = `您的${Name}已损坏，赶快修复吧！`;
    bindButtons(this, [
      [this.bingoBtn, () => this.watchVideo()],
      [this.repairBtn, () => this.repair()],
      [this.repairBtn1, () => this.repair()],
      [this.back1Btn, () => this.onLeave()],
      [this.back2Btn, () => this.onLeave()],
      [this.thanksBtn1, () => this.onLeave()],
    ]);
    timer.everyFrame(this, this.ShowRepairTime);
    this.Init();
  }

  private Init() {
    const { isRunning } = this.building.repair;
    const hasTwo = GetSDK().CheckVideoBtn;
    this.hammerImg.visible = isRunning;
    this.bingoBtn.centerX = hasTwo ? -BESIDE : 0;
    this.repairBtn1.visible = !isRunning && hasTwo;
    this.repairBtn.visible = !isRunning && !hasTwo;
    this.back2Btn.visible = !isRunning;
    this.thanksBtn1.visible = isRunning && hasTwo;
    this.back1Btn.visible = isRunning && !hasTwo;
    this.ShowRepairTime();
  }

  /** The building itself knows when it is whole again. */
  private ShowRepairTime() {
    const { isDamage, repair } = this.building;
    if (isDamage) this.timeLabel.text = MathUtil.showTimeStr((repair.isRunning ? repair.left : repair.duration) / 1000);
    else this.onLeave();
  }

  private repair() {
    this.building.repair.start();
    this.Init();
  }

  private watchVideo() {
    GetSDK().watchVideo(this, VideoSpot.Video28, () => this.building.repair.finish());
  }

  onLeave() {
    Screens.Close(this);
  }
}
