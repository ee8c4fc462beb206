import { INK } from './marks';

/** Stands in the place of a list that holds nothing, and says so. */
export const emptyBox = <const Name extends string, const Place extends object>(
  name: Name,
  place: Place,
  text: string,
) =>
  ({
    type: 'Box',
    props: { var: name, ...place, visible: false },
    child: [
      { type: 'Image', props: { skin: 'subpkg/GameUI/ui_youjian_4.png', centerX: 0, centerY: -30 } },
      { type: 'Label', props: { text, fontSize: 26, ...INK, centerX: 0, centerY: 110 } },
    ],
  }) as const;
