/*
 * Lays out the popup of a gift box that is there for a limited time: its gifts, the time left and
 * the buttons to claim or decline.
 */
import { defineLayout } from '../../engine';
import { popup } from '../../hud/ui/popup';
import { claimButtons } from './claimButtons';
import { giftCell } from './giftCell';

/**
 * Shared by the time and the words after it, so that both stand on one line.
 */
const TIME = { fontSize: 24, bold: true, color: '#d06a10', bottom: 142 } as const;

/**
 * The time is held by its right edge, at 620 - 330 = 290, and the words start at 298, so a longer
 * time grows to the left and the gap of 8 stays. Three gifts of 92 with two gaps of 12 take 300 of
 * the list's 316.
 */
export const SuperChestUI = defineLayout(
  'SuperChestUI',
  popup({ width: 620, height: 570, centerY: -30 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_czlhe_1.png', centerX: 0, top: -20 } },
    {
      type: 'List',
      props: {
        var: 'itemList',
        width: 316,
        height: 92,
        centerX: 0,
        top: 300,
        spaceX: 12,
        repeatY: 1,
        selectEnable: false,
      },
      child: [giftCell(92, 'numLabel')],
    },
    { type: 'Label', props: { var: 'leaveTimeLabel', ...TIME, right: 330 } },
    { type: 'Label', props: { text: '后礼盒消失', ...TIME, left: 298 } },
    ...claimButtons({ claim: 'openBtn', decline: 'backBtn', small: 'thanksBtn' }, '2-10倍领取'),
  ]),
);
