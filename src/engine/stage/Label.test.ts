import { GlobalFonts } from '@napi-rs/canvas';
import { expect, test, vi } from 'vitest';
import { Button, type Control, keyboard, Label, RichText, stage, TextInput, type TypedText, touchInput } from '.';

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

test('a touch elsewhere puts the keyboard away when it is lifted, but not one that sends; Enter does where nobody listens', () => {
  const { device } = keyboard;
  let typed: TypedText | undefined;
  let pasted = 0;
  keyboard.device = {
    open: (text) => (typed = text),
    write() {},
    paste: () => pasted++,
    close: () => typed?.closed(),
  };
  const place = (control: Control, x: number) => stage.addChild(Object.assign(control, { x, width: 100, height: 50 }));
  const [input, sender, other] = [new TextInput(), new Button(), new Button()].map((control, i) =>
    place(control, 200 * i),
  );
  if (!(input instanceof TextInput)) throw new Error('No field');
  input.sendButton = sender;
  const heard: string[] = [];
  input.events.on('blur', heard, () => heard.push('blur'));
  for (const control of [sender, other]) control.events.on('click', heard, () => heard.push('click'));
  let now = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  const touch = (x: number, ms = 100) => {
    touchInput.down(1, x, 20);
    heard.push('pressed');
    now += ms;
    touchInput.up(1, x, 20);
  };
  touch(20);
  touch(220);
  touch(420);
  expect(heard).toEqual(['pressed', 'pressed', 'click', 'pressed', 'blur', 'click']);
  input.focus();
  typed?.entered();
  expect(heard.length).toBe(7);

  touch(20, 600);
  touch(20);
  expect(pasted).toBe(1);
  vi.restoreAllMocks();
  for (const control of [input, sender, other]) control.destroy();
  keyboard.device = device;
});
