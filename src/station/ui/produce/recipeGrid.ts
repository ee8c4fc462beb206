import { CHOSEN, EMPTY_CELL, LIGHT, NOTE } from '../../../windows/ui/marks';

const PART = { centerX: 0, centerY: 0 } as const;

/** All that the building can make, and what of it can be made now. */
export const recipeGrid = [
  {
    type: 'Label',
    props: { var: 'lab_choose', text: '选择想要制作的产品：', fontSize: 26, ...LIGHT, left: 360, top: 30 },
  },
  {
    type: 'List',
    props: { var: 'outputList', x: 36, y: 104, width: 558, height: 464, repeatX: 6, spaceX: 6, spaceY: 6 },
    child: [
      {
        type: 'Box',
        props: { name: 'render', width: 88, height: 88 },
        child: [
          { type: 'Image', props: { ...EMPTY_CELL, width: 88, height: 88 } },
          { type: 'Image', props: { name: 'pIcon', width: 68, height: 68, ...PART } },
          {
            type: 'Image',
            props: { name: 'pLock', skin: 'subpkg/GameUI/mode_ui_06.png', width: 40, height: 40, right: 4, bottom: 4 },
          },
          {
            type: 'Image',
            props: { name: 'ready', skin: 'subpkg/GameUI/bingo.png', width: 32, height: 26, right: 4, top: 4 },
          },
          { type: 'Image', props: { name: 'select', ...CHOSEN } },
        ],
      },
    ],
  },
  {
    type: 'Label',
    props: { text: '温馨提示:资源不足时,可使用塞子获取太空中的漂浮物', ...NOTE, x: 38, y: 582 },
  },
] as const;
