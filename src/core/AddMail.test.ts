import { expect, test } from 'vitest';
import { loadSave } from '../../tests/save';
import { ShopManager } from '../progression/ShopManager';
import { AddMail } from './AddMail';
import { ItemData } from './ItemData';
import { PackageManager } from './PackageManager';
import { ItemId } from './tables/ItemId';

test('a mail keeps its gift, however large, less what no longer exists', () => {
  loadSave();
  const gift = Array.from({ length: 150 }, () => new ItemData(ItemId.Starstone, 1));
  AddMail('礼包奖励', [...gift, new ItemData(ItemId.Rock, 200), new ItemData(12345, 1)]);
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
