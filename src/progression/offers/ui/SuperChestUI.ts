import { defineLayout } from '../../../engine';
import { claimButtons } from '../../../windows/ui/claimButtons';
import { popup } from '../../../windows/ui/popup';
import { thingsList } from '../../../windows/ui/thingsList';

const TIME = { fontSize: 24, bold: true, color: '#d06a10', bottom: 154 } as const;

export const SuperChestUI = defineLayout(
  'SuperChestUI',
  popup({ width: 620, height: 570, centerY: -30 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_czlhe_1.png', centerX: 0, top: -20 } },
    thingsList('itemList', 92, { spaceX: 12, centerX: 0, top: 278 }),
    { type: 'Label', props: { var: 'leaveTimeLabel', ...TIME, right: 330 } },
    { type: 'Label', props: { text: '后礼盒消失', ...TIME, left: 298 } },
    ...claimButtons({ claim: 'openBtn', decline: 'backBtn', small: 'thanksBtn' }, '2-10倍领取'),
  ]),
);
