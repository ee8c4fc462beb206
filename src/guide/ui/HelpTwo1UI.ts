import { defineLayout } from '../../engine';
import { chain, panel } from './helpParts';

/** Where air comes from. */
export const HelpTwo1UI = defineLayout('HelpTwo1UI', {
  type: 'View',
  props: { width: 1028, height: 434 },
  child: [
    panel(0, 400, [
      { type: 'Image', props: { skin: 'subpkg/GameUI/help_oxygen.png', left: 36, top: 46, width: 328, height: 240 } },
      { type: 'Box', props: { var: 'txtBox1', left: 46, top: 310, width: 310 } },
    ]),
    panel(414, 614, [
      chain(20, 'subpkg/icon/2001.png', 'subpkg/icon/1003.png', 'subpkg/icon/1008.png'),
      { type: 'Box', props: { var: 'txtBox2', left: 18, top: 124, width: 582 } },
      chain(222, 'subpkg/icon/2007.png', 'subpkg/icon/64.png', 'subpkg/icon/69.png'),
      { type: 'Box', props: { var: 'txtBox3', left: 18, top: 326, width: 582 } },
    ]),
  ],
});
