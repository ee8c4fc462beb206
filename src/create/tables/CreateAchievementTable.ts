import { CreateActionType } from './CreateActionType';

export interface CreateAchievementInfo {
  Id: number;
  Action: CreateActionType;
  /** How often it takes. */
  Num: number;
  Gold: number;
  Name: string;
  Des: string;
}

// biome-ignore format: a row a line
export const CreateAchievementTable: CreateAchievementInfo[] = [
  { Id: 1, Action: CreateActionType.Build, Num: 10, Gold: 10, Name: '创造新星', Des: '在创造模式中摆放10件物体' },
  { Id: 2, Action: CreateActionType.Dismantle, Num: 10, Gold: 10, Name: '实习破坏王', Des: '在创造模式中拆除10件物体' },
  { Id: 3, Action: CreateActionType.Build, Num: 50, Gold: 15, Name: '创造老手', Des: '在创造模式中摆放50件物体' },
  { Id: 4, Action: CreateActionType.Dismantle, Num: 50, Gold: 15, Name: '熟练破坏王', Des: '在创造模式中拆除50件物体' },
  { Id: 5, Action: CreateActionType.Build, Num: 100, Gold: 25, Name: '创造精英', Des: '在创造模式中摆放100件物体' },
  { Id: 6, Action: CreateActionType.Dismantle, Num: 100, Gold: 25, Name: '精英破坏王', Des: '在创造模式中拆除100件物体' },
  { Id: 7, Action: CreateActionType.Visit, Num: 5, Gold: 5, Name: '好奇心-1', Des: '在创造模式下参观别人的基地5次' },
  { Id: 8, Action: CreateActionType.Visit, Num: 15, Gold: 15, Name: '好奇心-2', Des: '在创造模式下参观别人的基地15次' },
  { Id: 9, Action: CreateActionType.Visit, Num: 50, Gold: 25, Name: '好奇心-3', Des: '在创造模式下参观别人的基地50次' },
  { Id: 10, Action: CreateActionType.ByVisit, Num: 5, Gold: 5, Name: '热情好客-1', Des: '邀请其他人参观你的基地5次' },
  { Id: 11, Action: CreateActionType.ByVisit, Num: 15, Gold: 15, Name: '热情好客-2', Des: '邀请其他人参观你的基地15次' },
  { Id: 12, Action: CreateActionType.ByVisit, Num: 50, Gold: 100, Name: '热情好客-3', Des: '邀请其他人参观你的基地50次' },
];
