import { closeButton } from '../../../windows/ui/closeButton';
import { LIGHT, WHOLE } from '../../../windows/ui/marks';

/** A panel about a page; `state` says whether it was read. */
export const collectionTip = <const State extends object, const Child extends readonly object[]>(
  height: number,
  state: State,
  child: Child,
) =>
  ({
    type: 'View',
    props: { width: 500, height, anchorX: 0.5, anchorY: 0.5, mouseEnabled: true },
    child: [
      { type: 'Image', props: { skin: 'subpkg/GameUI/ui_kuang_1.png', sizeGrid: '40,40,40,40', ...WHOLE } },
      {
        type: 'Image',
        props: {
          skin: 'subpkg/GameUI/backpack_ui_9.png',
          sizeGrid: '24,24,24,24',
          width: 90,
          height: 90,
          left: 20,
          top: 20,
        },
        child: [{ type: 'Image', props: { var: 'itemImg', width: 66, height: 66, centerX: 0, centerY: 0 } }],
      },
      { type: 'Label', props: { var: 'itemName', fontSize: 26, ...LIGHT, left: 130, top: 20 } },
      { type: 'Label', props: { var: 'itemEffect', fontSize: 22, bold: true, left: 130, top: 58, ...state } },
      { type: 'Label', props: { var: 'itemTime', fontSize: 20, color: '#b3bfd6', left: 130, top: 88 } },
      ...child,
      closeButton('backBtn'),
    ],
  }) as const;
