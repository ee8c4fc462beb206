import { defineLayout } from '../../engine';
import { panel, TEXT } from './helpParts';

const ORANGE = { ...TEXT, fontSize: 26, color: '#ff871b' } as const;
const PLAIN = { ...TEXT, fontSize: 26 } as const;

const goal = <const Words extends readonly object[]>(index: number, picture: string, words: Words) =>
  panel(index * 348, 332, [
    { type: 'Image', props: { skin: picture, centerX: 0, top: 64, width: 290, height: 212 } },
    { type: 'Box', props: { centerX: 0, top: 320 }, child: words },
  ]);

/** What there is to do in ruins. */
export const HelpFourUI = defineLayout('HelpFourUI', {
  type: 'View',
  props: { width: 1028, height: 434 },
  child: [
    goal(0, 'subpkg/GameUI/help_monster.png', [
      { type: 'Label', props: { text: '拿起武器消灭', ...PLAIN } },
      { type: 'Label', props: { text: '怪物', ...ORANGE, x: 156 } },
      { type: 'Label', props: { text: '！', ...PLAIN, x: 208 } },
    ]),
    goal(1, 'subpkg/GameUI/help_dig.png', [
      { type: 'Label', props: { text: '使用工具挖掘', ...PLAIN } },
      { type: 'Label', props: { text: '资源', ...ORANGE, x: 156 } },
    ]),
    goal(2, 'subpkg/GameUI/help_chest.png', [{ type: 'Label', props: { text: '发现隐秘的宝箱', ...ORANGE } }]),
  ],
});
