import type { TextPiece } from '../../core/RichTextUtil';

const mark = (txt: string): TextPiece => ({ txt, color: '#ff7a00' });

/** The rules of the rift, in the order of their numbers. */
export const RiftRules: readonly (readonly TextPiece[])[] = [
  ['每天有', mark('2'), '次免费挑战机会，还可以通过观看视频获得', mark('3'), '次，共5次。'],
  ['摧毁敌方基地的', mark('【氧气图腾】'), '即为挑战胜利，可获得全部战利品；未能摧毁时，只能获得一部分战利品。'],
  ['挑战中倒下会返回自己的基地，并免费复活。'],
  ['每次挑战都会获得积分，积分由摧毁建筑的种类和数量决定。'],
  [mark('每3天'), '按积分结算一次排名，名次靠前的玩家可获得丰厚奖励。'],
  ['玩家被挑战后，被摧毁的建筑在一段时间内无法使用；同一位玩家每', mark('4小时'), '只能被挑战一次。'],
  ['被挑战后', mark('24小时'), '内可以复仇，复仇消耗挑战次数，但不受挑战间隔限制。'],
];
