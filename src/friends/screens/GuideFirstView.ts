import { GameData } from '../../core/GameData';
import { LevelScene } from '../../core/LevelScene';
import { GameGuideNewView } from '../../guide/screens/GameGuideNewView';
import type { GuideStepInfo } from '../../guide/screens/GuideStepInfo';
import { GetSDK } from '../../platform/GetSDK';

/** What is stored in `GameData.GuideFirst`. */
const [STEP, STATE] = [1, 2];
const [NEVER, RUNNING, DONE] = [0, 1, 2];

const ROWS: readonly GuideStepInfo[] = [
  { text: '选择一位*好友*！', by: 'left', hole: 'friendList.takeBtn', through: true },
  { text: '*开始工作*', by: 'right', hole: 'startBtn', through: true },
  { text: '等待工作时间结束后就可以领取\n*资源*了', by: 'right', hole: 'timeLabel', ends: 'tap' },
];

/** Shows, once, how a friend is sent to work. */
export class GuideFirstView extends GameGuideNewView {
  /** Whether it is to be shown now. It has one chance. */
  static begin(isWanted: boolean): boolean {
    const isFirst = isWanted && GameData.GetGuideFirst(STATE) === NEVER;
    if (isFirst) GameData.SetGuideFirst(STEP, 0);
    GameData.SetGuideFirst(STATE, isFirst ? RUNNING : DONE);
    return isFirst;
  }

  /** How many steps were shown. */
  static get step(): number {
    return GameData.GetGuideFirst(STEP);
  }

  override nextStep() {
    const row = ROWS.at(GuideFirstView.step);
    GameData.AddGuideFirst();
    if (row) this.show(row);
    else this.finish();
  }

  private finish() {
    const { Raids } = LevelScene.Ins ?? {};
    Raids?.ResetCreateTime();
    if (Raids) Raids.isEnemyCreate = true;
    GetSDK().ReportGuide(11, '修复好友建筑');
    GameData.SetGuideFirst(STATE, DONE);
    this.onLeave();
  }
}
