import { GlobalFonts } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { keyboard, Label, RichText, stage, TextInput, type TypedText } from '.';

const makeLabel = (text: string, props: Partial<Label> = {}) =>
  Object.assign(new Label(text), { fontSize: 20, ...props });

test('the height is right as soon as the text is set', () => {
  const label = makeLabel('一二三四五六七八九十', { width: 105, wordWrap: true });
  expect(label.textHeight).toBe(48);
  label.text = '一二三';
  expect([label.textHeight, label.height]).toEqual([24, 24]);
  Object.assign(label, { leading: 6, padding: '4,5,6,45', text: '一二三四' });
  expect([label.textHeight, label.height]).toEqual([54, 64]);
});

test('texts follow a font that comes later, also those that are off the stage by then', () => {
  const shown = stage.addChild(makeLabel('Space', { font: 'Later' }));
  const hidden = makeLabel('Space', { font: 'Later', width: 200 });
  const before = [shown.width, hidden.textWidth];
  GlobalFonts.registerFromPath(
    'node_modules/@fontsource/noto-sans-sc/files/noto-sans-sc-latin-900-normal.woff2',
    'Later',
  );
  stage.fontsChanged();
  stage.addChild(hidden);
  const after = [shown.width, hidden.textWidth];
  expect(after[0]).toBeGreaterThan(before[0]);
  expect(after[1]).toBeGreaterThan(before[1]);
  shown.destroy();
  hidden.destroy();
});

test.each([
  ['你好，世界', 45, ['你', '好，', '世界']],
  ['take the Space Helmet', 95, ['take the', 'Space', 'Helmet']],
  ['（太空）帽', 45, ['（太', '空）', '帽']],
  ['abcdefghijklmnop', 60, 3],
  ['一\n\n二', 60, ['一', '', '二']],
])('"%s" breaks where a reader expects it', (text, width, expected) => {
  const rich = Object.assign(new RichText(), {
    fontSize: 20,
    width,
    wordWrap: true,
    runs: [{ text, color: '#ffffff' }],
  });
  const lines = rich.lines.map((line) => line.trim());
  expect(typeof expected === 'number' ? lines.length : lines).toEqual(expected);
});

test('what is typed arrives, up to the limit, and Enter is told', () => {
  let typed: TypedText | undefined;
  const { device } = keyboard;
  const written: string[] = [];
  keyboard.device = {
    open: (text) => (typed = text),
    write: (text) => written.push(text),
    close: () => typed?.closed(),
  };
  const input = Object.assign(new TextInput(), { width: 200, height: 40, maxChars: 4 });
  const heard: string[] = [];
  for (const name of ['focus', 'change', 'enter', 'blur'] as const)
    input.events.on(name, heard, () => heard.push(name));
  input.focus();
  typed?.changed('abcdef', 6);
  typed?.entered();
  input.blur();
  expect([input.text, heard]).toEqual(['abcd', ['focus', 'change', 'enter', 'blur']]);
  // A chat clears its field with the keyboard open.
  input.focus();
  input.text = '';
  expect(written.at(-1)).toBe('');
  input.destroy();
  keyboard.device = device;
});

test('the cursor finds its letter in a text of several lines', () => {
  const label = makeLabel('一二三四\n五六', { width: 65, wordWrap: true, align: 'right' });
  const places = [1, 3, 4, 6].map((index) => label.placeOfLetter(index));
  expect(places.map(({ x, y }) => [Math.round(x), y])).toEqual([
    [25, 0],
    [65, 0],
    [65, 24],
    [45, 48],
  ]);
});
