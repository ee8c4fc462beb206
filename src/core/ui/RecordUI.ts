import { defineLayout } from '../../engine';
import { LIGHT } from '../../windows/ui/marks';

/** A button that records the screen. */
export const RecordUI = defineLayout('RecordUI', {
  type: 'View',
  props: { width: 76, height: 76, top: 130, left: 40 },
  child: [
    {
      type: 'Button',
      props: { var: 'btnRecord', skin: 'subpkg/GameUI/bt_lp_1.png', stateNum: 1, visible: false },
      child: [
        {
          type: 'Label',
          props: {
            var: 'txtRecordText',
            text: '录屏',
            fontSize: 20,
            ...LIGHT,
            stroke: 1.5,
            strokeColor: '#000000',
            align: 'center',
            width: 84,
            centerX: 0,
            bottom: -24,
          },
        },
      ],
    },
  ],
});
