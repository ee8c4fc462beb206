import { defineLayout, keys } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { WHOLE } from '../../windows/ui/marks';
import { IN_HEAD } from '../../windows/ui/titlePlace';

const tab = <const Name extends string>(name: Name, label: string, index: number) =>
  ({
    type: 'Button',
    props: {
      var: name,
      skin: 'subpkg/GameUI/backpack_bt_tab2.png',
      label,
      labelSize: 24,
      labelBold: true,
      labelColors: '#8e8777',
      labelPadding: '6,0,0,0',
      left: -104,
      top: 112 + index * 90,
    },
  }) as const;

/** The window of the survival guide, with a tab for each page. */
export const HelpPageUI = defineLayout('HelpPageUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE, mouseEnabled: true },
  child: [
    {
      type: 'Image',
      props: { var: 'shade', skin: 'subpkg/GameUI/bj2.png', sizeGrid: '20,20,20,20', ...WHOLE },
    },
    {
      type: 'Image',
      props: {
        var: 'panel',
        skin: 'subpkg/GameUI/make_frame_1.png',
        sizeGrid: '120,60,60,60',
        width: 1100,
        height: 580,
        anchorX: 0.5,
        anchorY: 0.5,
        scaleX: 0.9,
        scaleY: 0.9,
        centerX: 44,
        centerY: 0,
      },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/title_help.png', ...IN_HEAD } },
        tab('help1Btn', '坠落', 0),
        tab('help2Btn', '氧气', 1),
        tab('help3Btn', '食物', 2),
        tab('help4Btn', '遗迹', 3),
        { type: 'Box', props: { var: 'content', left: 36, right: 36, top: 108, bottom: 38 } },
        closeButton('backBtn'),
      ],
    },
    {
      type: 'Image',
      props: { var: 'helpIcon', skin: 'subpkg/GameUI/bt_bz_1.png', right: 627, top: 362, alpha: 0 },
    },
  ],
  animations: [
    {
      // The guide folds up into its button and flies to where that stands.
      name: 'ani1',
      nodes: [
        {
          target: 'panel',
          keyframes: { scaleX: keys([0, 0.9], [20, 0]), scaleY: keys([0, 0.9], [20, 0]) },
        },
        { target: 'shade', keyframes: { alpha: keys([0, 1], [50, 1], [90, 0]) } },
        {
          target: 'helpIcon',
          keyframes: { alpha: keys([0, 0], [19, 0], [25, 1]), right: keys([0, 627], [50, 627], [90, 112]) },
        },
      ],
    },
  ],
});
