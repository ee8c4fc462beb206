import { GameData } from '../../core/GameData';
import { LevelScene } from '../../core/LevelScene';
import { GameGuideNewView } from '../../guide/screens/GameGuideNewView';
import type { GuideStepInfo } from '../../guide/tables/GuideStepTable';
import { GetSDK } from '../../platform/GetSDK';
import type { InteractBuildView } from './InteractBuildView';

/** What is stored in `GameData.GuideFirst`. */
const [STEP, STATE] = [1, 2];
const [NEVER, RUNNING, DONE] = [0, 1, 2];

/** Shows, once, how a friend is sent to work. */
export class GuideFirstView extends GameGuideNewView {
  private readonly rows: readonly GuideStepInfo[];

  constructor(work: InteractBuildView) {
    super();
    this.rows = [
      {
        text: '选择一位*好友*！',
        speaker: 'guide',
        hole: () => work.friendList.getCell(0)?.parts.takeBtn,
        through: true,
      },
      { text: '*开始工作*', speaker: 'guide', hole: () => work.startBtn, through: true },
      { text: '等待工作时间结束后就可以领取\n*资源*了', speaker: 'guide', hole: () => work.timeLabel, ends: 'tap' },
    ];
  }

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
    const row = this.rows.at(GuideFirstView.step);
    GameData.AddGuideFirst();
    // Only the first thing to touch lies to the right.
    if (GuideFirstView.step > 1) Object.assign(this.Npc1, { left: null, right: 100, anchorX: 0.5, scaleX: -1 });
    if (row) this.show(row);
    else this.finish();
  }

  private finish() {
    const { Raids } = LevelScene.Ins ?? {};
    Raids?.ResetCreateTime();
    if (Raids) Raids.isEnemyCreate = true;
    GetSDK()?.ReportGuide(11, '修复好友建筑');
    GameData.SetGuideFirst(STATE, DONE);
    this.onLeave();
  }
}
