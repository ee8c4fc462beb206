import { EventCenter } from '../../base/EventCenter';
import { GameRoot } from '../../core/GameRoot';
import { stage, timer } from '../../engine';
import type { GameLevelView } from '../GameLevelView';
import type { Buttons } from './Buttons';

/** Some controls of a HUD, the survival HUD unless it says otherwise, and all that they do. */
export abstract class HudPart<Hud = GameLevelView> {
  constructor(protected readonly hud: Hud) {}

  /** Gives its buttons their work. */
  bind(_buttons: Buttons) {}

  /** Begins to hear the rest of the game. */
  listen() {}

  /** A window lies over the HUD; the opening's guide leaves a hole. */
  protected get isCovered(): boolean {
    return stage.hasWindow && !GameRoot.Ins.isGuide;
  }

  leave() {
    EventCenter.Ins.offAllCaller(this);
    timer.clear(this);
  }
}
