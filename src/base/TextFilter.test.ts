import { afterEach, describe, expect, it } from 'vitest';
import { FemaleArray, MaleArray, SurnameArray } from '../frontend/tables/names';
import { TextFilter } from './TextFilter';
import { FilterString, wordstock } from './tables/barredTexts';

afterEach(() => Object.assign(TextFilter, { wordstock, FilterString }));

describe('TextFilter', () => {
  it.each([
    ['zzabab', 'zz**ab'],
    ['ca', '**'],
    ['xab', 'x**'],
    ['AB', 'AB'],
    ['', ''],
  ])('masks the first word that the lists name: %s', (text, masked) => {
    Object.assign(TextFilter, { wordstock: ['ab'], FilterString: ['cabd', 'x'] });
    expect(TextFilter.CheckTxt(text)).toBe(masked);
    expect(TextFilter.CheckName(text)).toBe(text === 'AB');
  });

  it('finds what a scan of the lists finds', () => {
    const letters = [...'ab\n'];
    const word = (length: number) => Array.from({ length }, () => letters[Math.floor(Math.random() * 2.1)]).join('');
    for (let round = 0; round < 300; round++) {
      const lists = [0, 1].map(() => Array.from({ length: round % 5 }, (_, i) => word(1 + ((round + i) % 6))));
      const [wordstock, FilterString] = lists.map((list) => list.filter((one) => !one.includes('\n')));
      Object.assign(TextFilter, { wordstock, FilterString });
      const text = word(round % 8);
      const first = [...wordstock, ...FilterString].find((one) => text.includes(one) || one.includes(text));
      const mask = (length: number) => '*'.repeat(length);
      const scanned =
        first === undefined ? text : text.includes(first) ? text.replace(first, mask(first.length)) : mask(text.length);
      expect([text, wordstock, FilterString, TextFilter.CheckTxt(text)]).toEqual([
        text,
        wordstock,
        FilterString,
        scanned,
      ]);
    }
  });

  it('lets through what players say all day', () => {
    const said =
      '你好 大家好 在吗 谢谢 来 好的 可以 哈哈 哈哈哈 嗯 哦 啊 我 我来 有人吗 收到 明天见 加油 加我 加好友 好 在 对 有 走 冲 快 救命 求助 晚安 hi hello ok bye 草莓 我草莓种好了 二比一 今天会死吗';
    expect(said.split(' ').filter((text) => TextFilter.CheckTxt(text) !== text)).toEqual([]);
  });

  it('keeps insults, adverts and mere signs out of names', () => {
    const barred = [
      '傻逼',
      '大煞笔啊',
      '傻 逼',
      '草泥马',
      'Fuck',
      'f.u.c.k',
      '低价代练',
      '加微信聊',
      '赌博',
      '7',
      '?',
      ' ',
      '①',
    ];
    expect(barred.filter((name) => TextFilter.CheckName(name))).toEqual([]);
  });

  it('allows the names that the game itself proposes', () => {
    const second = [...MaleArray, ...FemaleArray];
    const some = SurnameArray.flatMap((first, row) =>
      second.filter((_, i) => i % 40 === row % 40).map((name) => first + name),
    );
    expect(some.filter((name) => !TextFilter.CheckName(name))).toEqual([]);
  });
});
