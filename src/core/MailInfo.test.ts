import { expect, test } from 'vitest';
import { loadSave } from '../../tests/save';
import { TimelinessType } from '../base/TimelinessType';
import { ShopManager } from '../progression/ShopManager';
import { GameClock } from './GameClock';
import { ItemData } from './ItemData';
import { AddMail } from './MailInfo';
import { PackageManager } from './PackageManager';

test('a mail keeps its gift, however large, less what no longer exists', () => {
  loadSave();
  const gift = Array.from({ length: 150 }, () => new ItemData(2002, 1));
  AddMail('礼包奖励', [...gift, new ItemData(2001, 200), new ItemData(12345, 1)]);
  AddMail('补偿', [new ItemData(12345, 1)]);
  AddMail('补偿', null);
  gift[0].Num = 99;
  PackageManager.contrastMail();
  expect(ShopManager.Mails.map((mail) => mail.Items.map(({ Id, Num }) => [Id, Num]))).toEqual([
    [
      [2002, 150],
      [2001, 200],
    ],
  ]);
});

test.each([45_000, Date.now() + 3_600_000])('a loan picked up at %i, which makes no sense, begins now', (GetTime) => {
  loadSave();
  const [cell] = PackageManager.ItemArray;
  Object.assign(cell, { Itemid: 2997, Num: 1, Timeliness: TimelinessType.Time, DieTime: 30, GetTime });
  PackageManager.ItemOldExchange();
  expect(GameClock.secondsLeft(cell)).toBe(30);
});
