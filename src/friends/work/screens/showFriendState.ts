import type { Control, Image, Label } from '../../../engine';
import type { FriendInfo } from '../../FriendInfo';
import { FriendWorkState } from '../FriendWorkState';

interface Parts {
  stateImg: Image;
  stateLabel: Label;
  /** The note that the friend rests. */
  rest: Control;
}

const ENDED = { icon: 1006, text: '工作结束' };
const WORKS = new Map([
  [FriendWorkState.Work1, { icon: 89, text: '正在操作矿藏分拣机...' }],
  [FriendWorkState.Work2, { icon: 91, text: '正在操作Selvane研究所...' }],
  [FriendWorkState.Work3, { icon: 90, text: '正在操作陆基引力炮...' }],
  [FriendWorkState.Work4, { icon: 90, text: '正在驾驶飞机...' }],
]);

/** What a friend does, in a row of a list; `idle` is said of one who does nothing. */
export function showFriendState({ stateImg, stateLabel, rest }: Parts, { FPOP }: FriendInfo, idle = '') {
  const state = FPOP && Number(FPOP.flag);
  const isResting = state === FriendWorkState.Free;
  const work = state === null || isResting ? undefined : (WORKS.get(state) ?? ENDED);
  rest.visible = isResting;
  stateImg.skin = work ? `subpkg/icon/${work.icon}.png` : '';
  stateLabel.text = work?.text ?? (isResting ? '' : idle);
}
