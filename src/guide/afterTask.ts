import { GuideStep } from '../base/GuideStep';
import { GameData } from '../core/GameData';
import { inPeace } from '../core/inPeace';
import { Screens } from '../core/Screens';
import { GetSDK } from '../platform/GetSDK';
import { GuideConfig } from './GuideConfig';
import { SubGuideManager } from './SubGuideManager';
import { SubGuideState } from './SubGuideState';
import { SubGuideType } from './SubGuideType';

const PROBE_TASK = 513;

/** Stages of the opening that end with a task's reward. */
const REPORTS = [
  { step: GuideStep.BuildPattern, task: GuideConfig.TaskId1, point: 3, text: '放方块1' },
  { step: GuideStep.CatchMore, task: GuideConfig.TaskId2, point: 4, text: '抓东西' },
  { step: GuideStep.BuildTurret, task: GuideConfig.TaskId4, point: 6, text: '制造自动小炮1' },
  // After a restart this stage goes on at a later step.
  { step: GuideStep.SecondRaid, task: GuideConfig.TaskId4, point: 6, text: '制造自动小炮1' },
];

const isSurveyDue = () => SubGuideManager.GetGuideState(SubGuideType.Survey) === SubGuideState.Wait;
const beginSurvey = () => Screens.Open('FirstGuideView');

/** Called when the reward of a task was taken and its card has closed. */
export function afterTask(task: number) {
  const report = REPORTS.find((row) => row.task === task && row.step === GameData.guideStep);
  if (report) GetSDK().ReportGuide(report.point, report.text);
  if (task === PROBE_TASK) inPeace(isSurveyDue, beginSurvey);
}
