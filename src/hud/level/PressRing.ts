import { ItemConfig } from '../../core/ItemConfig';
import { WeaponConfig } from '../../world/WeaponConfig';
import type { GameLevelView } from '../GameLevelView';
import { HudPart } from './HudPart';

type Controls = 'jdBox' | 'jdTrack' | 'jdImg' | 'jdMask' | 'jdLabel' | 'kidImg' | 'toolImg';

/** The middle of the arc, in the ring's box, and where the arc begins: to the left. */
const CENTER = { x: 90, y: 100 };
const RADIUS = 150;
const START = 180;
/** All of the arc, up to the top. */
const QUARTER = 90;
/** From the box's middle to the finger. */
const FROM_FINGER = { x: 70, y: 50 };

/** The arc beside the finger that fills during a long press. */
export class PressRing extends HudPart<Pick<GameLevelView, Controls>> {
  ShowProgress(x: number, y: number, refused = false, plain = true, toolType: number | null = null) {
    const { jdBox, jdTrack, jdImg, jdMask, jdLabel, kidImg, toolImg } = this.hud;
    kidImg.visible = refused;
    for (const control of [jdTrack, jdImg, jdLabel]) control.visible = !refused;
    jdImg.skin = plain ? 'subpkg/GameUI/223$bar.png' : 'subpkg/GameUI/123$bar.png';
    toolImg.visible = !plain;
    if (!plain && toolType) {
      toolImg.skin = ItemConfig.iconOf(WeaponConfig.ToolWeaponId[toolType - 1]);
    }
    Object.assign(jdBox, { x: x - FROM_FINGER.x, y: y - FROM_FINGER.y, visible: true });
    jdImg.mask = jdMask;
    this.RealTimeProgress(0);
  }

  RealTimeProgress(percent: number) {
    this.hud.jdLabel.text = `${Math.round(percent)}%`;
    this.hud.jdMask.graphics
      .clear()
      .pie(CENTER.x, CENTER.y, RADIUS, START, START + (percent / 100) * QUARTER, '#ffffff');
  }

  HideProgress() {
    this.hud.jdBox.visible = false;
    this.hud.jdMask.graphics.clear();
  }
}
