import { BuildConfig } from '../../../base/BuildConfig';
import { EventCenter } from '../../../base/EventCenter';
import { type Screen, Screens } from '../../../core/Screens';
import { SoundManager } from '../../../core/SoundManager';
import { GetSDK } from '../../../platform/GetSDK';
import { bindButtons } from '../../../windows/bindButtons';
import { ActivityData } from '../ActivityData';
import type { ActivitySignUI } from '../ui/ActivitySignUI';

type Tab = 'signBtn' | 'taskBtn' | 'transcriptBtn' | 'shopBtn';
type More = 'panel' | 'backBtn' | 'redTask' | 'redEnemy' | 'dateLabel' | 'swayAni';
type Window = Screen & Pick<InstanceType<typeof ActivitySignUI>, Tab | More>;

const dayOf = (date: string) => date.split(' ')[0];

/** What the tabs of a `festivalWindow` have in common: each closes it and opens another. */
export class FestivalTabs {
  constructor(private readonly window: Window) {
    window.panel.centerY = BuildConfig.windowY;
    window.dateLabel.text = `活动日期：${dayOf(ActivityData.StartDate)}至${dayOf(ActivityData.EndPartDate)}`;
    window.swayAni.play(0, true);
    for (const [tab, name] of [
      [window.signBtn, 'ActivitySignView'],
      [window.taskBtn, 'ActivityTaskView'],
      [window.transcriptBtn, 'ActivityTranscriptView'],
      [window.shopBtn, 'ActivityShopView'],
    ] as const) {
      tab.events.on('click', this, () => this.open(name));
    }
    bindButtons(window, [[window.backBtn, () => window.onLeave()]]);
    this.refresh();
    GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
    GetSDK().ShowInterstitialAd();
  }

  /** In its last days the festival has nothing but its shop. */
  private open(name: 'ActivitySignView' | 'ActivityTaskView' | 'ActivityTranscriptView' | 'ActivityShopView') {
    // The calendar is left without a sound.
    if (this.window.signBtn.mouseEnabled) SoundManager.PlaySound('Button');
    if (name !== 'ActivityShopView' && !ActivityData.StartPartActivity) {
      GetSDK().ShowTips('该活动已结束');
      return;
    }
    this.window.onLeave();
    Screens.Open(name);
  }

  /** The dots of the other tabs. */
  refresh() {
    const { taskBtn, redTask, transcriptBtn, redEnemy } = this.window;
    const isOn = ActivityData.StartPartActivity;
    redTask.visible = isOn && taskBtn.mouseEnabled && ActivityData.IsGetTaskReward;
    redEnemy.visible = isOn && transcriptBtn.mouseEnabled && ActivityData.isNian;
  }

  close() {
    EventCenter.Ins.event(EventCenter.kSetRedActivity);
    Screens.Close(this.window);
  }
}
