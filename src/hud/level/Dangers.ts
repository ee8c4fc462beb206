import type { DeathType } from '../../base/DeathType';
import { EventCenter } from '../../base/EventCenter';
import { GameRoot } from '../../core/GameRoot';
import { inPeace } from '../../core/inPeace';
import { LevelScene } from '../../core/LevelScene';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { Tween } from '../../engine';
import { ActivityConfig } from '../../progression/festival/ActivityConfig';
import type { GameRebornView } from '../GameRebornView';
import type { HungerWarningView } from '../HungerWarningView';
import { HudPart } from './HudPart';

const FLASH_TIME = 2000;

/** Hunger, thin air, falls and death. */
export class Dangers extends HudPart {
  private warning: HungerWarningView | undefined;
  private reborn: GameRebornView | undefined;

  /** The revive screen and the hunger warning close with their level. */
  override leave() {
    this.closeWarning();
    this.closeReborn();
    super.leave();
  }

  /** The flash after a fall. */
  ShowWhite() {
    const { baozha } = this.hud;
    baozha.visible = true;
    baozha.alpha = 1;
    Tween.clear(baozha);
    Tween.to(baozha, { alpha: 0 }, FLASH_TIME, {
      ease: 'backOut',
      onDone: () => {
        baozha.visible = false;
        inPeace(() => !this.hud.destroyed && !GameRoot.Ins.isGuide, Dangers.warnOfEdge);
      },
    });
  }

  private static warnOfEdge() {
    Screens.Bring('CarefulView');
  }

  /** A new warning takes the place of an open one. */
  ShowHungerWarningUI(kind: 0 | 1) {
    if (GameRoot.Ins.isGuide) return;
    this.closeWarning();
    this.warning = Screens.Bring('HungerWarningView', kind);
  }

  ShowRebornUI(cause: DeathType) {
    const root = GameRoot.Ins;
    this.closeWarning();
    const isAtFestival = root.tempTranscript === ActivityConfig.TranscriptActivity.Id;
    // No tap would reach the revive screen through the opening's guide.
    if (isAtFestival || root.isGuide) {
      this.closeReborn();
      LevelScene.Ins?.Reborn();
      root.isPause = false;
      if (isAtFestival) root.onEnterSpaceAreaScene();
      return;
    }
    SoundManager.PlaySound('Fail');
    EventCenter.Ins.event(EventCenter.kHideHpAll);
    this.reborn = Screens.Bring('GameRebornView', cause);
  }

  private closeWarning() {
    if (this.warning && !this.warning.destroyed) this.warning.onLeave();
  }

  private closeReborn() {
    if (this.reborn && !this.reborn.destroyed) this.reborn.onLeave();
  }
}
