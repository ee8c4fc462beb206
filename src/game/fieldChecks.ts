import { type Check, check } from '../base/check';
import { Num_Time } from '../base/Num_Time';
import { checkBuildings } from '../core/checkBuildings';
import { GameData, type SkinInfo } from '../core/GameData';
import { ItemData } from '../core/ItemData';
import type { MailInfo } from '../core/MailInfo';
import type { FriendInfo, FriendOpInfo } from '../friends/FriendInfo';
import type { LevelRewardInfo } from '../progression/rewards/LevelRewardManager';
import type { ShopVideoInfo } from '../progression/shop/ShopVideoInfo';
import type { EDTaskProgressInfo, TaskProgressInfo } from '../progression/tasks/TaskProgressInfo';

// What the saved fields must hold where their defaults don't say it.

const DAY = 86_400_000;

export const stationChanges = check.list((change) => check.whole()(change) ?? checkBuildings([change]).at(0));

export const ids = check.list(check.whole());
export const idIn =
  (table: readonly { Id: number }[]): Check<number> =>
  (value) =>
    table.find(({ Id }) => Id === value)?.Id;
/** `yyyymmdd`. One that is still to come, after the clock was set back, would keep daily rewards shut until then. */
export const day: Check<string> = (value) => {
  const tomorrow = Num_Time(Date.now() + DAY);
  const text = check.text(value);
  return Number(text) > tomorrow ? GameData.getDay() : text;
};
export const meter = check.within(0, 1000);
export const most = check.whole(1, 1000);
const count = check.or(check.number, 0);
const flag = check.or(check.flag, false);
export const flags = check.list(flag);
export const items = check.list(ItemData.check);
export const videos = check.list(check.record<ShopVideoInfo>({ Id: check.whole(), Count: count, StartTime: count }));
const progress = { CompleteNum: count, IsGetAward: flag };
export const tasks = check.list(check.record<TaskProgressInfo>({ Id: check.whole(), ...progress }));
export const taskOfTheDay = check.record({ Id: check.orNull(check.whole()), ...progress });
export const dailyTasks = check.list(
  check.record<EDTaskProgressInfo>({ EDTaskType: check.whole(), CompleteNum: count }),
);
export const skins = check.list(check.record<SkinInfo>({ Id: check.whole(), Level: check.or(check.whole(), 1) }));
export const mails = check.list(
  check.record<MailInfo>({ IsCheck: flag, Title: check.or(check.text, ''), nData: count, Items: items }),
);
export const levelRewards = check.list(
  check.record<LevelRewardInfo>({ level: check.whole(), IfGetBaseReward: flag, IfGetExtraReward: flag }),
);
const numberOrText: Check<number | string> = (value) => check.number(value) ?? check.text(value);
const job = check.record<FriendOpInfo>({
  op_id: check.text,
  friendid: check.text,
  op: numberOrText,
  time: check.text,
  flag: numberOrText,
});
export const friend = check.record<FriendInfo>({
  Id: check.text,
  name: check.text,
  sex: check.number,
  Tx: check.text,
  Level: check.number,
  FPOP: check.orNull(job),
});
