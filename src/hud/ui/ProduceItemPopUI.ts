import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { itemTexts } from '../../windows/ui/itemTexts';
import { LIGHT, ON_BUTTON, ORANGE_BUTTON, WHOLE } from '../../windows/ui/marks';

/** At the window's lower edge. */
export const LOWER_BUTTON = { ...ORANGE_BUTTON, height: 50, bottom: 20 } as const;

/** What an item is, what it is good for and where it comes from, with room for a button below. */
export const itemWindow = <const Place extends object, const Buttons extends readonly object[]>(
  place: Place,
  buttons: Buttons,
) =>
  ({
    type: 'View',
    props: { width: 500, height: 520, centerY: 0, mouseEnabled: true, ...place },
    child: [
      { type: 'Image', props: { skin: 'subpkg/GameUI/ui_kuang_1.png', sizeGrid: '40,40,40,40', ...WHOLE } },
      {
        type: 'Image',
        props: { skin: 'subpkg/GameUI/backpack_ui_9.png', left: 20, top: 18 },
        child: [{ type: 'Image', props: { var: 'pIcon', width: 60, height: 60, centerX: 0, centerY: 0 } }],
      },
      { type: 'Label', props: { var: 'lab_pname', fontSize: 25, ...LIGHT, top: 20, left: 130 } },
      { type: 'Label', props: { var: 'itemEffect', fontSize: 22, bold: true, color: '#ffe45c', top: 70, left: 130 } },
      closeButton('btn_close'),
      itemTexts,
      {
        type: 'Button',
        props: { var: 'btn_ok', ...LOWER_BUTTON, width: 130, centerX: 0, label: '确 定', ...ON_BUTTON, labelSize: 24 },
      },
      ...buttons,
    ],
  }) as const;

export const ProduceItemPopUI = defineLayout('ProduceItemPopUI', itemWindow({ centerX: 0 }, []));
