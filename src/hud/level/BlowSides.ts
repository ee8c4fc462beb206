import { EventCenter } from '../../base/EventCenter';
import { LevelScene } from '../../core/LevelScene';
import { Tween, type Vector3 } from '../../engine';
import { HudPart } from './HudPart';

const GLOW = 500;

/** Whoever is struck sees from where: the screen's edge on that side lights up, the lower one for behind. */
export class BlowSides extends HudPart {
  override listen() {
    EventCenter.Ins.on(EventCenter.kPlayerStruck, this, this.show);
  }

  private show(from: Vector3) {
    const player = LevelScene.Ins?.mPlayerEntity;
    if (!player) return;
    const { x, z } = player.getForward();
    const [toX, toZ] = [from.x - player.position.x, from.z - player.position.z];
    const ahead = x * toX + z * toZ;
    const left = z * toX - x * toZ;
    const { blowAhead, blowBehind, blowLeft, blowRight } = this.hud;
    const isAside = Math.abs(left) > Math.abs(ahead);
    const edge = isAside ? (left > 0 ? blowLeft : blowRight) : ahead > 0 ? blowAhead : blowBehind;
    Tween.clear(edge);
    edge.visible = true;
    edge.alpha = 1;
    Tween.to(edge, { alpha: 0 }, GLOW, { ease: 'quadIn', onDone: () => (edge.visible = false) });
  }
}
