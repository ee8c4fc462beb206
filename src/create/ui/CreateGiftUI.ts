import { defineLayout, keys } from '../../engine';
import { claimButtons, DECLINE_RIGHT } from '../../windows/ui/claimButtons';
import { closeButton } from '../../windows/ui/closeButton';
import { DARK_PANEL } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';
import { ON_EDGE } from '../../windows/ui/titlePlace';

const STARS = [
  { x: 170, y: 70 },
  { x: 500, y: 60 },
  { x: 150, y: 200 },
  { x: 530, y: 210 },
];

const star = (compId: number) =>
  ({
    type: 'Image',
    compId,
    props: { skin: 'subpkg/GameUI/yellow_par.png', ...STARS[compId - 1], anchorX: 0.5, anchorY: 0.5 },
  }) as const;

/** One after the other they come to light and go out. */
const twinkle = (compId: number) => {
  const start = (compId - 1) * 10;
  const frames: [number, number][] = [0, 10, 20, 30, 40].map((frame) => [
    frame,
    Math.abs(((frame + start) % 40) - 20) / 20,
  ]);
  return {
    target: compId,
    keyframes: { scaleX: keys(...frames), scaleY: keys(...frames), alpha: keys(...frames) },
  } as const;
};

/** Something for the catalogue that is there for half an hour. */
export const CreateGiftUI = defineLayout('CreateGiftUI', {
  ...popup({ width: 760, height: 520, centerY: -30 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_gift.png', ...ON_EDGE } },
    {
      type: 'Image',
      props: { ...DARK_PANEL, width: 660, height: 280, centerX: 0, top: 66 },
      child: [
        star(1),
        star(2),
        star(3),
        star(4),
        { type: 'Image', props: { var: 'giftImg', width: 190, height: 190, centerX: 0, top: 14 } },
        {
          type: 'Label',
          props: {
            var: 'nameLabel',
            fontSize: 32,
            bold: true,
            color: '#e8452f',
            stroke: 4,
            strokeColor: '#ffffff',
            centerX: 0,
            bottom: 16,
          },
        },
      ],
    },
    {
      type: 'Label',
      props: { var: 'timeLabel', fontSize: 24, bold: true, color: '#f07a10', align: 'center', left: 48, bottom: 58 },
    },
    closeButton('backBtn'),
    ...claimButtons({ claim: 'bingoBtn', decline: 'thanksBtn1', small: 'thanksBtn' }, '领取', DECLINE_RIGHT),
  ]),
  animations: [{ name: 'ani1', action: 2, nodes: [twinkle(1), twinkle(2), twinkle(3), twinkle(4)] }],
});
