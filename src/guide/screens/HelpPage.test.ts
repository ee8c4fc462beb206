import { beforeEach, expect, test } from 'vitest';
import { clearStage, tap } from '../../../tests/adapter';
import { loadSave } from '../../../tests/save';
import { EventCenter } from '../../base/EventCenter';
import { GameData } from '../../core/GameData';
import { GameRoot } from '../../core/GameRoot';
import { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { ItemId } from '../../core/tables/ItemId';
import { engine, stage } from '../../engine';
import { ScreenTable } from '../../game/tables/ScreenTable';
import { HelpPage } from './HelpPage';

beforeEach(() => {
  clearStage();
  loadSave();
  Screens.Table = ScreenTable;
  Object.assign(GameRoot, { Ins: { isGuide: false } });
});

const pages = () => stage.views.filter((view) => view instanceof HelpPage);

const owned = () => PackageManager.GetPackageItemById(ItemId.BakedPotato).Num;

test('the first page that the player closes shows the way back to it; each pays its gift', () => {
  let hints = 0;
  EventCenter.Ins.on(EventCenter.kShowHelpBtn, pages, () => hints++);
  const close = (seconds: number) => {
    Screens.Open('HelpThree1View', new ItemData(ItemId.BakedPotato, 2));
    const [{ backBtn }] = pages();
    for (let taps = 0; taps < 2; taps++) tap(backBtn);
    // A scene that ends in the middle of it takes nothing away.
    EventCenter.Ins.event(EventCenter.kCloseUI);
    engine.step(seconds * 60 + 2);
    EventCenter.Ins.event(EventCenter.kCloseUI);
    return [GameData.FirstHelp, hints, owned()];
  };
  expect(close(2)).toEqual([false, 1, 2]);
  expect(close(0.5)).toEqual([false, 2, 4]);
});

test('a gift goes along from page to page, and is lost when all windows close', () => {
  const gift = new ItemData(ItemId.BakedPotato, 2);
  Screens.Open('HelpThree1View', gift);
  tap(pages()[0].help2Btn);
  expect(pages().map((page) => [page.constructor.name, page.item])).toEqual([['HelpTwo1View', gift]]);
  EventCenter.Ins.event(EventCenter.kCloseUI);
  engine.step(200);
  expect([pages().length, owned(), GameData.FirstHelp]).toEqual([0, 0, true]);
});

test('who leaves the app in the middle of it has the gift, once', () => {
  Screens.Open('HelpThree1View', new ItemData(ItemId.BakedPotato, 2));
  for (let times = 0; times < 2; times++) EventCenter.Ins.event('Hide');
  expect(owned()).toBe(2);
  tap(pages()[0].backBtn);
  engine.step(200);
  expect([stage.root.numChildren, owned()]).toEqual([0, 2]);
});

test('a page waits until the guide has left the screen', () => {
  GameRoot.Ins.isGuide = true;
  Screens.Open('HelpThree1View', new ItemData(ItemId.BakedPotato, 2));
  EventCenter.Ins.event(EventCenter.kCloseUI);
  engine.step(600);
  expect(pages()).toEqual([]);
  GameRoot.Ins.isGuide = false;
  engine.step(30);
  expect(pages()).toHaveLength(1);
});
