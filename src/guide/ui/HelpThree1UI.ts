import { defineLayout } from '../../engine';
import { chain, panel, TEXT } from './helpParts';

/** Where food comes from. */
export const HelpThree1UI = defineLayout('HelpThree1UI', {
  type: 'View',
  props: { width: 1028, height: 434 },
  child: [
    panel(0, 400, [
      { type: 'Image', props: { skin: 'subpkg/GameUI/help_food.png', left: 36, top: 46, width: 328, height: 240 } },
      {
        type: 'Label',
        props: {
          text: '饱食度为0时，移动会变慢\n吃饱了才有力气干活！',
          ...TEXT,
          align: 'center',
          centerX: 0,
          top: 316,
        },
      },
    ]),
    panel(414, 614, [
      chain(20, 'subpkg/icon/2029.png', 'subpkg/icon/6.png', 'subpkg/icon/31.png'),
      { type: 'Box', props: { var: 'txtBox1', left: 18, top: 124, width: 582 } },
      chain(222, 'subpkg/icon/31.png', 'subpkg/icon/62.png', 'subpkg/icon/38.png'),
      { type: 'Box', props: { var: 'txtBox2', left: 18, top: 326, width: 582 } },
    ]),
  ],
});
