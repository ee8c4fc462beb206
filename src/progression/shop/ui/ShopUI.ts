import { defineLayout } from '../../../engine';
import { closeButton } from '../../../windows/ui/closeButton';
import { DARK_PANEL } from '../../../windows/ui/marks';
import { popup } from '../../../windows/ui/popup';
import { ON_EDGE } from '../../../windows/ui/titlePlace';
import { goodList, goodTypes } from './shopLists';

export const ShopUI = defineLayout(
  'ShopUI',
  popup({ width: 1180, height: 640, centerY: 0 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_shop.png', ...ON_EDGE } },
    {
      type: 'Image',
      props: { ...DARK_PANEL, width: 196, height: 64, left: 36, top: 56 },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/battle_icon_03.png', left: 10, centerY: 0 } },
        {
          type: 'Label',
          props: { var: 'lab_gooldNum', fontSize: 24, bold: true, color: '#ffe9a8', left: 58, centerY: 0 },
        },
        { type: 'Button', props: { var: 'btn_gold', skin: 'subpkg/GameUI/plus.png', right: 8, centerY: 0 } },
      ],
    },
    { type: 'Image', props: { var: 'imgListBg', ...DARK_PANEL, width: 196, height: 456, left: 36, top: 134 } },
    goodTypes({ width: 176, height: 436, left: 46, top: 146 }, true),
    goodList({ height: 534, left: 250, top: 56 }),
    closeButton('backBtn'),
  ]),
);
