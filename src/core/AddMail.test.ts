/*
 * Tests how `AddMail` joins and splits gifts, and what `PackageManager.contrastMail` makes of the
 * mails that are already in the mailbox. The mailbox and the backpack are static state, so each
 * test first loads a save of its own.
 */
import { expect, test } from 'vitest';
import { loadSave } from '../../tests/save';
import { ShopManager } from '../progression/shop/ShopManager';
import { AddMail } from './AddMail';
import { ItemData } from './ItemData';
import { Mailbox } from './Mailbox';
import { PackageManager } from './PackageManager';
import { PackageDefaults } from './package/PackageDefaults';
import { ItemId } from './tables/ItemId';

test('a mail keeps its gift, however large, less what no longer exists', () => {
  loadSave();
  const gift = Array.from({ length: 150 }, () => new ItemData(ItemId.Starstone, 1));
  AddMail('礼包奖励', [...gift, new ItemData(ItemId.Rock, 200), new ItemData(12345, 1)]);
  // Nothing is left of this gift once the unknown item is dropped, and the next call has no items,
  // so neither adds a mail.
  AddMail('补偿', [new ItemData(12345, 1)]);
  AddMail('补偿', null);
  // Changes the caller's item afterwards. The 150 expected below holds only if the joined stack is
  // not this same object.
  gift[0].Num = 99;
  PackageManager.contrastMail();
  expect(ShopManager.Mails.map((mail) => mail.Items.map(({ Id, Num }) => [Id, Num]))).toEqual([
    [
      [2002, 150],
      [2001, 200],
    ],
  ]);
});

test('a gift for which no backpack has room comes in mails that can be taken one by one', () => {
  loadSave();
  const gift = [
    new ItemData(ItemId.ToolBench, 10),
    new ItemData(ItemId.Gold, 5000),
    new ItemData(ItemId.Starstone, 1000),
    new ItemData(ItemId.Axe, 7),
  ];
  AddMail('任务奖励', gift);
  // So did earlier builds keep it.
  Mailbox.Mails = [...Mailbox.Mails, { IsCheck: true, Title: '任务奖励', nData: 1, Items: gift }];
  // The second gift went in whole, past `AddMail`, so it is split only here.
  PackageManager.contrastMail();
  const taken = new Map(gift.map(({ Id }) => [Id, 0]));
  // Takes the first mail into a fresh backpack each time; the shrinking length proves that it was
  // really taken.
  for (let mails = Mailbox.Mails.length; mails > 0; mails--) {
    PackageManager.ItemArray = PackageDefaults.ItemArray();
    PackageManager.PackageAllItemArray = PackageDefaults.PackageAllItemArray();
    ShopManager.GetMail(0);
    expect(Mailbox.Mails).toHaveLength(mails - 1);
    for (const [id, sum] of taken) {
      // Gold survives the reset of the backpack, so its count is already the running total; the
      // others start anew and are summed.
      const { Num } = PackageManager.GetPackageItemById(id);
      taken.set(id, id === ItemId.Gold ? Num : sum + Num);
    }
  }
  // Twice the gift, for example 10,000 gold, as it was put in two times.
  expect([...taken]).toEqual(gift.map(({ Id, Num }) => [Id, 2 * Num]));
});

test('a mail that a damaged save has filled with billions stops nobody, and gold stays whole', () => {
  const item = (Id: number, Num: number) => ({ Id, Num });
  const Items = [item(ItemId.Rock, 5e9), item(ItemId.Gold, 5_000_000), item(ItemId.Starstone, 0)];
  loadSave({ Mails: [{ IsCheck: false, Title: '补偿', nData: 1, Items }] });
  AddMail('补偿', [new ItemData(ItemId.ToolBench, 5e9)]);
  const inAll = (id: number) =>
    Mailbox.Mails.flatMap((mail) => mail.Items).reduce((sum, { Id, Num }) => (Id === id ? sum + Num : sum), 0);
  // Split without a limit, billions of items would make a flood of mails.
  expect(Mailbox.Mails.length).toBeLessThan(1000);
  // Rock from the save and benches from `AddMail` are both cut from 5e9 to 10,000, while the gold
  // keeps its full sum.
  expect([ItemId.Rock, ItemId.Gold, ItemId.Starstone, ItemId.ToolBench].map(inAll)).toEqual([
    10_000, 5_000_000, 0, 10_000,
  ]);
});
