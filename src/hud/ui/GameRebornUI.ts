import { defineLayout, keys } from '../../engine';
import { LIGHT, ON_FACE, ORANGE_BUTTON } from '../../windows/ui/marks';
import { dimmed } from '../../windows/ui/popup';

/** The player has died: why, and the ways on. */
export const GameRebornUI = defineLayout('GameRebornUI', {
  ...dimmed([
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_fuhuo.png', centerX: 0, centerY: -190 } },
    {
      type: 'Label',
      props: { var: 'desLabel', fontSize: 28, ...LIGHT, align: 'center', centerX: 0, centerY: -30 },
    },
    {
      type: 'Button',
      props: { var: 'useBtn', ...ORANGE_BUTTON, width: 226, height: 88, centerX: 0, centerY: 110 },
      child: [
        {
          type: 'Image',
          props: {
            var: 'video_img',
            skin: 'subpkg/GameUI/mode_icon_01.png',
            width: 52,
            height: 44,
            left: 26,
            centerY: -3,
          },
        },
        {
          type: 'Label',
          props: { var: 'rebornLabel', text: '继续探索', fontSize: 26, ...ON_FACE },
        },
      ],
    },
    {
      type: 'Label',
      props: {
        var: 'backBtn',
        text: '返回基地,将遗失背包中的物品和装备',
        fontSize: 28,
        ...LIGHT,
        underline: true,
        underlineColor: '#ffffff',
        padding: '12,24,12,24',
        centerX: 0,
        centerY: 190,
        mouseEnabled: true,
      },
    },
    {
      type: 'Image',
      props: { var: 'pointer', skin: 'subpkg/GameUI/ui_fuhuo1.png', centerX: 210, centerY: 110 },
    },
  ]),
  animations: [
    {
      name: 'ani1',
      frameRate: 24,
      nodes: [{ target: 'pointer', keyframes: { centerX: keys([0, 210], [1, 211], [10, 220], [20, 210]) } }],
    },
  ],
});
