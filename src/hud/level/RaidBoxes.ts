import { DeviceClock } from '../../base/DeviceClock';
import { MathUtil } from '../../base/MathUtil';
import { LevelScene } from '../../core/LevelScene';
import { SoundManager } from '../../core/SoundManager';
import { type Control, Tween } from '../../engine';
import { badgeOf } from '../../raids/badgeOf';
import { ChallengeScene } from '../../raids/ChallengeScene';
import { PVPChallengeData } from '../../raids/PVPChallengeData';
import { PVPSeasonConfig } from '../../raids/PVPSeasonConfig';
import { BADGE } from '../ui/level/sideBoxes';
import { HudPart } from './HudPart';

/** What is left of a raided base: the altar, and whatever is more than a block. */
const TARGETS = [
  { icon: 'subpkg/icon/1008.png', name: '氧气图腾', share: 'altarShare' },
  { icon: 'subpkg/icon/61.png', name: '功能建筑', share: 'functionShare' },
] as const;

/** Seconds before the end at which the clock turns red, and from which each is heard. */
const LAST = { red: 30, heard: 10 };
const CLOCK = { usual: '#ffffff', red: '#ff5a3c' };
const BUMP = { by: 1.4, ms: 260 };

/** The clock, the score and the grade of a raid. */
export class RaidBoxes extends HudPart {
  private scene: ChallengeScene | undefined;

  show() {
    const { hud } = this;
    this.scene = LevelScene.Ins instanceof ChallengeScene ? LevelScene.Ins : undefined;
    const isRaid = this.scene !== undefined;
    hud.scoreBox_pvp.visible = isRaid;
    hud.timeBox_pvp.visible = isRaid;
    if (!isRaid) return;
    const { ChallengeScodeRadio: ratio } = PVPChallengeData;
    hud.ratioImg_pvp.visible = ratio !== 1;
    hud.ratioImg_pvp.skin = ratio > 1 ? 'subpkg/pvp/ui_sklx_6.png' : 'subpkg/pvp/ui_sklx_7.png';
    hud.targetList_pvp.renderHandler = (cell, index) => this.GetTargetList_pvpData(cell, index);
    hud.targetList_pvp.array = TARGETS;
    this.onUpdate();
  }

  onUpdate() {
    // What is behind the result stands still.
    if (!this.scene || this.scene.isPlayerDie) return;
    this.ShowTime_PVP(this.scene);
    this.ShowScore_PVP();
    this.ShowNo_PVP(this.scene);
    this.hud.targetList_pvp.refresh();
  }

  private ShowTime_PVP(scene: ChallengeScene) {
    const { timeLabel_pvp: clock } = this.hud;
    const left = DeviceClock.left(PVPChallengeData, 'ChallengeTime', PVPSeasonConfig.ChallengeTime * 1000);
    if (left === 0) scene.EndRaid();
    const text = MathUtil.showTimeStr(left / 1000);
    if (text === clock.text) return;
    clock.text = text;
    clock.color = left < LAST.red * 1000 ? CLOCK.red : CLOCK.usual;
    if (left < LAST.heard * 1000) {
      RaidBoxes.bump(clock);
      SoundManager.PlaySound('Djs');
    }
  }

  private ShowScore_PVP() {
    const { scoreLabel_pvp: score } = this.hud;
    const text = `挑战积分:${PVPChallengeData.ChallengeScore}`;
    if (text === score.text) return;
    score.text = text;
    RaidBoxes.bump(score);
  }

  private ShowNo_PVP({ BuildingSys }: ChallengeScene) {
    const grade = BuildingSys?.grade ?? 1;
    if (grade > PVPChallengeData.ChallengeNo) {
      RaidBoxes.bump(this.hud.scoreImg_pvp, BADGE);
      SoundManager.PlaySound('rare');
    }
    PVPChallengeData.ChallengeNo = grade;
    this.hud.scoreImg_pvp.skin = badgeOf(grade);
  }

  private GetTargetList_pvpData({ parts }: (typeof this.hud.targetList_pvp.cells)[number], index: number) {
    const { icon, name, share } = TARGETS[index];
    parts.targetImg.skin = icon;
    parts.nameLabel.text = name;
    parts.targetLabel.text = `${Math.round(100 * (this.scene?.BuildingSys?.[share] ?? 0))}%`;
  }

  /** Something has changed: it jumps up, and settles. */
  private static bump(control: Control, size = 1) {
    Tween.clear(control);
    Object.assign(control, { scaleX: size * BUMP.by, scaleY: size * BUMP.by });
    Tween.to(control, { scaleX: size, scaleY: size }, BUMP.ms, { ease: 'backOut' });
  }
}
