import { GetSDK } from '../platform/GetSDK';
import { SubGuideState } from './SubGuideState';
import { SubGuideType } from './SubGuideType';

/** How far the short guides that follow the opening have come. */
export class SubGuideManager {
  /** By type; the steps are those that were shown. */
  declare static GuideST: [state: SubGuideState, step: number][];

  /** A save may be older than some of them. */
  static CheckGuide() {
    while (SubGuideManager.GuideST.length < SubGuideType.End) SubGuideManager.GuideST.push([SubGuideState.Wait, 0]);
  }

  static GetGuideState(type: SubGuideType): SubGuideState {
    SubGuideManager.CheckGuide();
    return SubGuideManager.GuideST[type][0];
  }

  static SetGuideState(type: SubGuideType, state: SubGuideState) {
    if (SubGuideManager.isOver(type) || SubGuideManager.GetGuideState(type) === state) return;
    SubGuideManager.GuideST[type][0] = state;
    GetSDK().ReportGuide(201, '触发201', 10);
  }

  static ResetGuideStep(type: SubGuideType) {
    if (!SubGuideManager.isOver(type)) SubGuideManager.GuideST[type][1] = 0;
  }

  static addGuideST(type: SubGuideType) {
    if (!SubGuideManager.isOver(type)) SubGuideManager.GuideST[type][1]++;
  }

  private static isOver(type: SubGuideType): boolean {
    const isOver = SubGuideManager.GetGuideState(type) === SubGuideState.Finish;
    if (isOver) console.error('该引导已完成', type);
    return isOver;
  }
}
