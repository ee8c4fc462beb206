import { afterEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter, tap, tips, tipTexts } from '../../../tests/adapter';
import { Control, engine, stage } from '../../engine';

afterEach(clearStage);

test('each tip stays for a second, rises and goes', () => {
  const sdk = startAdapter();
  const heights = () => tips().map((tip) => tip.centerY);
  sdk.ShowTips('a');
  engine.step(6);
  sdk.ShowTips('b');
  engine.step(54);
  expect(heights()).toEqual([-120, -120]);
  engine.step(15);
  expect(heights()[0]).toBeLessThan(-150);
  engine.step(16);
  expect(tipTexts()).toEqual(['b']);
  engine.step(6);
  expect(tipTexts()).toEqual([]);
});

test('a long tip stays for as long as it takes to read, unless a newer one comes', () => {
  const sdk = startAdapter();
  const long = '一二三四五六七八九十一二三四五六七八九十';
  const stays = () => tips().map((tip) => tip.alpha === 1);
  sdk.ShowTips(long);
  engine.step(118);
  expect(stays()).toEqual([true]);
  engine.step(5);
  expect(stays()).toEqual([false]);
  clearStage();

  sdk.ShowTips(long);
  engine.step(30);
  sdk.ShowTips(long);
  engine.step(35);
  expect(stays()).toEqual([false, true]);
  clearStage();
});

test('words that are said again and again are seen once, those of another tip beside them', () => {
  const sdk = startAdapter();
  const seen = () => tips().flatMap((tip) => (tip.visible ? tip.TXT.text : []));
  for (const text of ['b', 'a', 'a', 'a']) {
    sdk.ShowTips(text);
    engine.step(10);
  }
  expect(seen()).toEqual(['b', 'a']);
  engine.step(75);
  expect(seen()).toEqual(['a']);
  engine.step(20);
  sdk.ShowTips('a');
  expect(seen()).toEqual(['a']);
});

test('over an open window a tip lies at the upper edge', () => {
  const hud = Object.assign(stage.addChild(new Control()), { width: 1334, height: 750, mouseThrough: true });
  Object.assign(hud.addChild(new Control()), { width: 1334, height: 750, mouseEnabled: true });
  startAdapter().ShowTips('a');
  hud.mouseThrough = false;
  startAdapter().ShowTips('b');
  engine.step(20);
  expect([...tips().map((tip) => tip.y)]).toEqual([217.5, 4]);
});

test('in a browser the error modal starts the page anew', () => {
  const reload = vi.fn();
  vi.stubGlobal('location', { reload });
  tap(startAdapter().showerrModal('X').Clo);
  vi.unstubAllGlobals();
  expect(reload).toHaveBeenCalledOnce();
});

test('the error modal leaves the game, or asks for the login again', () => {
  const sdk = startAdapter();
  const [exit, retry] = [vi.spyOn(sdk, 'Exit'), vi.fn()];
  const modal = sdk.showerrModal('X', undefined, retry);
  expect(modal.content.text).toBe('请退出重启！');
  tap(modal.Ent);
  expect([exit.mock.calls.length, retry.mock.calls.length, modal.destroyed]).toEqual([1, 0, true]);
  tap(sdk.showerrModal('X', '是否重新登录', retry).Ent);
  expect([exit.mock.calls.length, retry.mock.calls.length]).toEqual([1, 1]);
});
