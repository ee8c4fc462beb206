import { defineLayout } from '../../engine';
import { claimButtons } from '../../windows/ui/claimButtons';
import { INK } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';
import { thingsList } from '../../windows/ui/thingsList';

export const GetEquipUI = defineLayout(
  'GetEquipUI',
  popup({ width: 775, height: 446, centerY: -66 }, [
    {
      type: 'Label',
      props: { text: '你需要更精良的装备！', fontSize: 36, ...INK, centerX: 0, top: 56 },
    },
    thingsList('equipList', 130, { spaceX: 15, centerX: 0, centerY: -16 }),
    ...claimButtons({ claim: 'shareBtn', decline: 'thanksBtn', small: 'thanksBtn1' }, '免费获得'),
  ]),
);
