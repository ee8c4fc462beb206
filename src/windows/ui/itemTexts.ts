import { LIGHT } from './marks';

/** A heading with a list of short lines below it. */
const lines = <const Box extends string, const List extends string>(
  box: Box,
  list: List,
  heading: string,
  bottom: number | null,
) =>
  ({
    type: 'Box',
    props: { var: box, left: 15, right: 15, bottom },
    child: [
      { type: 'Box', props: { left: 0, right: 0, height: 2, bgColor: '#8fa6d2', alpha: 0.5 } },
      { type: 'Label', props: { text: heading, fontSize: 20, color: '#ff9a3c', bold: true, y: 12 } },
      {
        type: 'List',
        props: { var: list, repeatX: 1, spaceY: 4, y: 44 },
        child: [
          {
            type: 'Box',
            props: { name: 'render', width: 440, height: 20 },
            child: [{ type: 'Label', props: { name: 'desLabel', fontSize: 20, height: 20, valign: 'middle' } }],
          },
        ],
      },
    ],
  }) as const;

/** The story of an item, what it is good for and where it comes from; `showItemTexts` fills it. */
export const itemTexts = {
  type: 'Image',
  props: {
    skin: 'subpkg/GameUI/ui_kuang_2.png',
    sizeGrid: '24,24,24,24',
    left: 10,
    right: 10,
    top: 130,
    bottom: 90,
  },
  child: [
    {
      type: 'Label',
      props: { var: 'itemDescribe', fontSize: 20, ...LIGHT, wordWrap: true, leading: 5, left: 15, right: 15, top: 15 },
    },
    lines('useBox', 'useList', '用途：', null),
    lines('getBox', 'getList', '获得途径：', 10),
  ],
} as const;
