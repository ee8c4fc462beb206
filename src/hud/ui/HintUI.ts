/*
 * Lays out a popup that explains health, food and oxygen, one block under the other. The two
 * warnings start hidden and the oxygen text starts without content, so these three are named for
 * code to reach; the rest is fixed.
 */
import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { DARK, INK } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';

/**
 * Three blocks from 92 on begin at 92, 220 and 348 and end at 476, within the popup's 512.
 */
const HEIGHT = 128;
/**
 * Stands to the right of the meter's name, whose two characters of 28 from 90 on end near 146.
 */
const STATE = { fontSize: 20, bold: true, color: '#e23a2e', left: 158, top: 4 } as const;
/**
 * Has no colour, since the labels add theirs and the rich text goes without. It ends at 662,
 * inside the block's 680.
 */
const TEXT = { fontSize: 22, leading: 4, wordWrap: true, width: 572, left: 90, top: 38 } as const;

/** One of the meters, and what it means. */
const meter = <const Child extends readonly object[]>(index: number, icon: string, name: string, child: Child) =>
  ({
    type: 'Box',
    props: { left: 44, top: 92 + HEIGHT * index, width: 680, height: HEIGHT },
    child: [
      { type: 'Image', props: { skin: icon, width: 64, height: 64, top: 8 } },
      { type: 'Label', props: { text: name, fontSize: 28, bold: true, color: '#ff8a1c', left: 90 } },
      ...child,
    ],
  }) as const;

/** What the state bars mean. */
export const HintUI = defineLayout(
  'HintUI',
  popup({ width: 860, height: 512, centerY: -10 }, [
    { type: 'Label', props: { text: '小贴士:', fontSize: 36, ...INK, left: 44, top: 34 } },
    meter(0, 'subpkg/GameUI/heart.png', '生命', [
      {
        type: 'Label',
        props: {
          text: '最重要的属性，降到0角色就会死亡，可能失去背包中的所有物品和装备。使用药品或食物可以恢复。',
          ...TEXT,
          color: DARK,
        },
      },
    ]),
    meter(1, 'subpkg/GameUI/meat.png', '食物', [
      {
        type: 'Label',
        props: { var: 'hungerLabel', text: '(已处于饥饿中，请尽快吃东西!)', visible: false, ...STATE },
      },
      { type: 'Label', props: { text: '会随时间减少，降到0就会饥饿，移动变慢，快吃点东西。', ...TEXT, color: DARK } },
    ]),
    meter(2, 'subpkg/GameUI/Oxygen_1.png', '氧气', [
      {
        type: 'Label',
        props: { var: 'hypoxiaLabel', text: '(已处于缺氧中，请尽快补充氧气!)', visible: false, ...STATE },
      },
      { type: 'RichText', props: { var: 'oxygenText', ...TEXT } },
    ]),
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_new_22.png', scaleX: -1, right: -70, bottom: -14 } },
    closeButton('backBtn'),
  ]),
);
