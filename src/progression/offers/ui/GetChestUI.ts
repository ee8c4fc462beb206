import { defineLayout } from '../../../engine';
import { claimButtons } from '../../../windows/ui/claimButtons';
import { INK } from '../../../windows/ui/marks';
import { popup } from '../../../windows/ui/popup';
import { thingsList } from '../../../windows/ui/thingsList';

export const GetChestUI = defineLayout(
  'GetChestUI',
  popup({ width: 775, height: 446, centerY: -66 }, [
    { type: 'Image', props: { skin: 'subpkg/icon/1400.png', width: 110, height: 110, centerX: 0, top: -62 } },
    {
      type: 'Label',
      props: { var: 'chestLabel', fontSize: 34, ...INK, centerX: 0, top: 66 },
    },
    thingsList('itemList', 100, { spaceX: 12, elasticEnabled: true, centerX: 0, centerY: -18 }),
    ...claimButtons({ claim: 'openBtn', decline: 'backBtn', small: 'thanksBtn' }, '领取'),
  ]),
);
