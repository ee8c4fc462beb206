import { defineLayout } from '../../engine';
import { declineLink } from '../../windows/ui/declineLink';
import { BLUE_BUTTON, ON_FACE, ORANGE_BUTTON } from '../../windows/ui/marks';
import { HEADLINE, popup } from '../../windows/ui/popup';
import { thingsList } from '../../windows/ui/thingsList';

const BUTTON = { width: 220, height: 84, bottom: 72 } as const;

/** A chest was caught: what is in it, and how to open it. */
export const ChestWindowUI = defineLayout(
  'ChestWindowUI',
  popup({ width: 780, height: 470, centerY: -40 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/rays.png', centerX: 0, top: -160 } },
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_shangcheng_3.png', centerX: 0, top: -92 } },
    {
      type: 'Label',
      props: {
        text: '获得宝箱！',
        fontSize: 54,
        ...HEADLINE,
        top: 62,
      },
    },
    thingsList('itemList', 120, { spaceX: 15, centerX: 0, centerY: -2 }),
    {
      type: 'Button',
      props: { var: 'openBtn', ...ORANGE_BUTTON, ...BUTTON, centerX: 0 },
      child: [
        { type: 'Image', props: { var: 'adImg', width: 44, height: 44, left: 40, centerY: -3 } },
        { type: 'Label', props: { var: 'adLabel', text: '领取', fontSize: 32, ...ON_FACE, centerX: 0 } },
      ],
    },
    {
      type: 'Button',
      props: { var: 'backBtn', ...BLUE_BUTTON, ...BUTTON, centerX: -136 },
      child: [{ type: 'Label', props: { text: '不了谢谢', fontSize: 32, ...ON_FACE, centerX: 0 } }],
    },
    declineLink('thanksBtn'),
  ]),
);
