import { UIEffectManager } from '../../base/effects/UIEffectManager';
import { SceneType } from '../../base/SceneType';
import { LevelScene } from '../../core/LevelScene';
import type { Control } from '../../engine';
import { HudPart } from './HudPart';

const FLIGHT = { ms: 1000, angle: 30 };
const FULL = 90;

/** A round button in the upper row that offers something for a while. */
export abstract class OfferBox extends HudPart {
  /** ms that something gained takes to reach its button. */
  protected static readonly FlightTime = FLIGHT.ms;

  /** Raids want all of the player's attention. */
  protected get isOffered(): boolean {
    return LevelScene.Ins?.mType !== SceneType.Challenge;
  }

  /** Something that was gained flies to the button. */
  protected fly(box: Control) {
    const { hud } = this;
    const from = hud.toLocalPoint(hud.startPoint.toStagePoint({ x: 0, y: 0 }));
    const to = hud.toLocalPoint(box.toStagePoint({ x: box.width / 2, y: box.height / 2 }));
    UIEffectManager.instance.StarTrail(from.x, from.y, to.x, to.y, FLIGHT.ms, FLIGHT.angle, hud);
  }

  protected fill(gauge: Control, share: number) {
    gauge.height = share === 0 ? 1 : FULL * share;
  }
}
