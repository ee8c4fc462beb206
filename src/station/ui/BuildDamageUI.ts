/*
 * Lays out the popup for a damaged building: a title that may wrap, the building's portrait under
 * a swinging hammer, a time, and the buttons to mend or leave. Both blue buttons take the same
 * place, so whoever opens the popup has to show one and hide the other. The hammer turns about a
 * point near its lower right corner, from 18 degrees to -24 and back to 18 at frame 40, so a
 * repeat joins without a jump.
 */
import { defineLayout, keys } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { declineLink } from '../../windows/ui/declineLink';
import { BLUE_BUTTON, HEADING, ORANGE_BUTTON } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';
import { ACTION, portrait } from './levelUps';

/**
 * Spread after the shared button styles, so its size and its distance from the bottom win over
 * theirs. The width of 220 goes with the centre of 120 below: that button reaches from 10 to 230
 * right of the middle, and a partner centred at -120 leaves a gap of 20.
 */
const BUTTON = { ...ACTION, height: 80, width: 220, bottom: 74 } as const;
/** Beside the other button. */
const SECOND = { ...BLUE_BUTTON, ...BUTTON, centerX: 120 } as const;

/** A building that raiders have damaged, and the ways to mend it. */
export const BuildDamageUI = defineLayout('BuildDamageUI', {
  ...popup({ width: 720, height: 440, centerY: -20 }, [
    {
      type: 'Label',
      props: {
        var: 'titleLabel',
        ...HEADING,
        fontSize: 32,
        wordWrap: true,
        align: 'center',
        valign: 'middle',
        width: 640,
        height: 84,
        centerX: 0,
        top: 36,
      },
    },
    portrait('buildImg', { centerX: -78, top: 138 }),
    {
      type: 'Image',
      props: {
        var: 'hammerImg',
        skin: 'subpkg/GameUI/hammer.png',
        anchorX: 0.8,
        anchorY: 0.9,
        centerX: -6,
        top: 126,
      },
    },
    {
      type: 'Label',
      props: {
        var: 'timeLabel',
        fontSize: 40,
        bold: true,
        color: '#e07810',
        centerX: 92,
        top: 172,
      },
    },
    {
      type: 'Button',
      props: { var: 'bingoBtn', ...ORANGE_BUTTON, ...BUTTON, label: '立即修复', labelPadding: '0,0,0,44' },
      child: [
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 40, height: 40, left: 22, centerY: -3 },
        },
      ],
    },
    { type: 'Button', props: { var: 'repairBtn1', ...SECOND, label: '普通修理' } },
    { type: 'Button', props: { var: 'thanksBtn1', ...SECOND, label: '不了,谢谢' } },
    declineLink('repairBtn', '普通修理'),
    declineLink('back1Btn', '不了谢谢'),
    closeButton('back2Btn'),
  ]),
  animations: [
    {
      name: 'aniHammer',
      nodes: [
        { target: 'hammerImg', keyframes: { rotation: keys([0, 18, 'quadIn'], [14, -24], [18, -18], [40, 18]) } },
      ],
      action: 2,
    },
  ],
});
