import { cutText } from '../../base/cutText';
import { checkBuildings } from '../../core/checkBuildings';
import { GetSDK } from '../../platform/GetSDK';
import { LoadBuildingSystem } from '../../server/BuildingList';
import type { BuildingInfo } from '../../station/BuildingInfo';

const INVITATION = '我在创造模式创造了一个非常炫酷的地图，快来看看吧！';
const LONGEST_TYPED = 45;
/** Other games may send more. */
const LONGEST_SHOWN = 200;
const MOST_KNOWN = 100;

/** Whether texts hold a map: to read a great one takes a moment. */
const known = new Map<string, boolean>();

/** The map that a line brings. */
export function mapIn(text: string): BuildingInfo[] | null {
  if (!text.startsWith('[')) return null;
  const map = checkBuildings(LoadBuildingSystem(text));
  return map.length > 0 ? map : null;
}

export function isMap(text: string): boolean {
  const answer = known.get(text) ?? mapIn(text) !== null;
  if (known.size >= MOST_KNOWN) known.clear();
  known.set(text, answer);
  return answer;
}

/** What is to be read of a line. */
export function readable(text: string): string {
  return isMap(text) ? INVITATION : cutText(text, LONGEST_SHOWN);
}

/** Whether a typed line may be sent; the player hears why not. */
export function maySend(text: string): boolean {
  if (text.trim() && text.length <= LONGEST_TYPED) return true;
  GetSDK().ShowTips(text.trim() ? '输入文字过长' : '文字不可为空');
  return false;
}
