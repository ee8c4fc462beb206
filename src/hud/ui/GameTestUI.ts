/*
 * Lays out a popup with two input fields on the left, a list of item names and ids on the right
 * and two rows of three buttons below. The helpers return constant literals, so the names given to
 * them stay known to the layout's type.
 */
import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { BLUE_BUTTON, DARK_PANEL, INK, ON_BUTTON } from '../../windows/ui/marks';
import { HEADLINE, popup } from '../../windows/ui/popup';

/**
 * Shared by the headings and the rows of the list. The height equals that of a row's box, and the
 * headings set their own colour after spreading this.
 */
const ROW_TEXT = { fontSize: 20, color: '#ffffff', height: 32, valign: 'middle' } as const;
/**
 * Headings and rows take the same left offsets, and the list begins at the panel's left edge, so
 * the columns line up.
 */
const FIRST_COLUMN = { left: 18 } as const;
const SECOND_COLUMN = { left: 250 } as const;

/**
 * Caption and input share top and height, which centres the text beside the field. Fields at 104
 * and 178 leave 18 between them, as each is 56 high.
 */
const field = <const Name extends string>(name: Name, caption: string, prompt: string, top: number) =>
  [
    { type: 'Label', props: { text: caption, fontSize: 24, ...INK, height: 56, valign: 'middle', left: 44, top } },
    {
      type: 'TextInput',
      props: {
        var: name,
        skin: 'subpkg/GameUI/field.png',
        sizeGrid: '22,22,22,22',
        width: 170,
        height: 56,
        left: 240,
        top,
        prompt,
        promptColor: '#8fa6d2',
        color: '#ffffff',
        fontSize: 24,
        align: 'center',
      },
    },
  ] as const;

/**
 * Offsets of 270 with a width of 250 leave gaps of 20. The rows at 32 and 100 are 8 apart, and the
 * upper one ends 160 above the lower edge, just under the panel.
 */
const button = <const Name extends string>(name: Name, label: string, centerX: number, bottom: number) =>
  ({
    type: 'Button',
    props: { var: name, ...BLUE_BUTTON, label, ...ON_BUTTON, labelSize: 24, width: 250, height: 60, centerX, bottom },
  }) as const;

/** Shortcuts for developers. */
export const GameTestUI = defineLayout(
  'GameTestUI',
  popup({ width: 900, height: 480, centerY: 0 }, [
    { type: 'Label', props: { text: '作弊界面', fontSize: 40, ...HEADLINE, top: 24 } },
    ...field('idLabel', '需要的物品Id:', '物品Id', 104),
    ...field('numLabel', '需要的物品数量:', '物品Num', 178),
    {
      type: 'Image',
      props: { ...DARK_PANEL, left: 450, right: 44, top: 92, height: 214 },
      child: [
        { type: 'Label', props: { text: '名字', ...ROW_TEXT, color: '#ffe45c', ...FIRST_COLUMN, top: 6 } },
        { type: 'Label', props: { text: 'Id', ...ROW_TEXT, color: '#ffe45c', ...SECOND_COLUMN, top: 6 } },
        {
          type: 'List',
          props: { var: 'itemList', repeatX: 1, left: 0, right: 0, top: 40, bottom: 8 },
          child: [
            {
              type: 'Box',
              props: { name: 'render', width: 400, height: 32 },
              child: [
                { type: 'Label', props: { name: 'nameLabel', ...ROW_TEXT, ...FIRST_COLUMN } },
                { type: 'Label', props: { name: 'idLabel', ...ROW_TEXT, ...SECOND_COLUMN } },
              ],
            },
          ],
        },
      ],
    },
    button('unlockBtn', '解锁空域', -270, 100),
    button('guideBtn', '完成新手引导', 0, 100),
    button('enemyBtn', '招怪', 270, 100),
    button('taskBtn', '完成当前任务', -270, 32),
    button('bingoBtn', '确认', 0, 32),
    button('pvpBtn', '金币', 270, 32),
    closeButton('backBtn'),
  ]),
);
