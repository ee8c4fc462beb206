import { defineLayout } from '../../engine';
import { panel, TEXT } from './helpParts';

const look = <const Place extends object>(icon: string, place: Place) =>
  ({
    type: 'Image',
    props: { skin: 'subpkg/GameUI/battle_bt_com.png', top: 90, ...place },
    child: [{ type: 'Image', props: { skin: icon, centerX: 0, centerY: 0 } }],
  }) as const;

/** How not to fall off the station. */
export const HelpOne1UI = defineLayout('HelpOne1UI', {
  type: 'View',
  props: { width: 1028, height: 434 },
  child: [
    panel(0, 1028, [
      { type: 'Image', props: { skin: 'subpkg/GameUI/help_fall.png', left: 50, top: 46, width: 328, height: 240 } },
      { type: 'Box', props: { var: 'txtBox1', left: 90, top: 306, width: 250 } },
      { type: 'Box', props: { var: 'txtBox2', left: 90, top: 340, width: 250 } },
      look('subpkg/GameUI/battle_bt_sneak1.png', { left: 500 }),
      { type: 'Image', props: { skin: 'subpkg/GameUI/ui_jiantou.png', left: 662, top: 96 } },
      { type: 'Image', props: { skin: 'subpkg/GameUI/ui_jiantou.png', scaleX: -1, left: 662, top: 150 } },
      look('subpkg/GameUI/battle_bt_sneak2.png', { left: 762 }),
      {
        type: 'Label',
        props: {
          text: '点击屏幕右下角按钮切换前进模式\n潜行状态下可防止坠落',
          ...TEXT,
          fontSize: 26,
          leading: 10,
          color: '#ff871b',
          align: 'center',
          left: 460,
          width: 470,
          top: 268,
        },
      },
    ]),
  ],
});
