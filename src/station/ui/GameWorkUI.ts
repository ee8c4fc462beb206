import { defineLayout } from '../../engine';
import { BLUE_BUTTON, DARK_PANEL, HEADING, LIGHT, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';
import { ON_EDGE } from '../../windows/ui/titlePlace';

const BUTTON = { height: 80, bottom: 48, ...ON_BUTTON } as const;

/** How many buildings can work at once, and one more for a video. */
export const GameWorkUI = defineLayout(
  'GameWorkUI',
  popup({ width: 760, height: 380, centerY: -30 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_work.png', ...ON_EDGE } },
    { type: 'Label', props: { var: 'titleLabel', ...HEADING, fontSize: 28, align: 'center', centerX: 0, top: 62 } },
    {
      type: 'Image',
      props: { ...DARK_PANEL, width: 260, height: 92, centerX: 0, top: 118 },
      child: [
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/hud_worker.png', width: 68, height: 68, left: 34, centerY: 0 },
        },
        { type: 'Label', props: { var: 'workLabel', fontSize: 42, ...LIGHT, left: 126, centerY: 0 } },
      ],
    },
    { type: 'Button', props: { var: 'backBtn', ...BLUE_BUTTON, ...BUTTON, width: 200, centerX: -180, label: '取消' } },
    {
      type: 'Button',
      props: {
        var: 'bingoBtn',
        ...ORANGE_BUTTON,
        ...BUTTON,
        width: 300,
        centerX: 110,
        label: '开启新队列',
        labelPadding: '0,0,0,46',
      },
      child: [
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 44, height: 44, left: 34, centerY: -3 },
        },
      ],
    },
  ]),
);
