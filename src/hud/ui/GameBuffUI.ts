import { defineLayout } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';

/** What heat or cold does to the player. */
export const GameBuffUI = defineLayout('GameBuffUI', {
  type: 'View',
  props: { width: 270, height: 105 },
  child: [
    { type: 'Image', props: { skin: 'subpkg/GameUI/battle_bt_common_03.png', sizeGrid: '20,20,20,20', ...WHOLE } },
    { type: 'Image', props: { var: 'buffImg', left: 13, centerY: 0 } },
    { type: 'Label', props: { var: 'buffName', fontSize: 28, color: '#5bff00', left: 70, top: 17 } },
    {
      type: 'Label',
      props: { var: 'buffDes', fontSize: 20, color: '#ffffff', wordWrap: true, width: 190, left: 65, top: 50 },
    },
  ],
});
