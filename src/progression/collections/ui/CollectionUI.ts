/*
 * Describes a window with a list of sets, where each row holds a second list for its pages. What
 * has a `var` is a field of the window, while what has a `name` inside a cell is reached through
 * that cell's `parts`; `CollectionView` uses both. The inner list has no `repeatX`, as the view
 * sets it to the number of pages before filling it. `pointPos` is an empty box in the middle,
 * handed to the tips as the place to stand at.
 */
import { defineLayout } from '../../../engine';
import { EMPTY_CELL, INK, ON_FACE, ORANGE_BUTTON, redDot } from '../../../windows/ui/marks';
import { tabbedWindow } from '../../../windows/ui/tabbedWindow';

/**
 * Shared by the cell and its background, which must stay the same size. Three rows with two gaps
 * take 470 of the list's 484. In a row, seven pages of 88 with gaps of 8 take 664 and end at 684,
 * short of the reward's text at 742; an eighth would end at 780 and run into it.
 */
const ROW = { width: 1000, height: 150 } as const;

/** Sets of found pages, each with what it brings when it is complete. */
export const CollectionUI = defineLayout(
  'CollectionUI',
  tabbedWindow(
    '珍藏',
    [
      {
        type: 'List',
        props: {
          var: 'collectionList',
          width: ROW.width,
          height: 484,
          left: 30,
          top: 100,
          spaceY: 10,
          repeatX: 1,
          elasticEnabled: true,
        },
        child: [
          {
            type: 'Box',
            props: { name: 'render', ...ROW },
            child: [
              { type: 'Image', props: { skin: 'subpkg/GameUI/panel_light.png', sizeGrid: '26,26,26,26', ...ROW } },
              { type: 'Label', props: { name: 'nameLabel', fontSize: 26, ...INK, left: 22, top: 10 } },
              {
                type: 'List',
                props: { name: 'itemList', left: 20, top: 48, spaceX: 8, repeatY: 1, horizontal: true },
                child: [
                  {
                    type: 'Box',
                    props: { name: 'render', width: 88, height: 88 },
                    child: [
                      { type: 'Image', props: { ...EMPTY_CELL, width: 88, height: 88 } },
                      { type: 'Image', props: { name: 'itemImg', width: 64, height: 64, centerX: 0, centerY: 0 } },
                    ],
                  },
                ],
              },
              { type: 'Label', props: { text: '集齐奖励:', fontSize: 22, ...INK, left: 742, top: 24 } },
              { type: 'Image', props: { name: 'rewardImg', width: 44, height: 44, left: 846, top: 14 } },
              {
                type: 'Label',
                props: { name: 'rewardLabel', fontSize: 28, bold: true, color: '#e07810', left: 896, top: 19 },
              },
              {
                type: 'Button',
                props: { name: 'receiveBtn', ...ORANGE_BUTTON, width: 200, height: 68, left: 760, top: 68 },
                child: [
                  {
                    type: 'Label',
                    props: { name: 'receiveLabel', text: '领取', fontSize: 28, ...ON_FACE, centerX: 0 },
                  },
                  redDot('redImg'),
                ],
              },
            ],
          },
        ],
      },
      { type: 'Box', props: { var: 'pointPos', centerX: 0, centerY: 0 } },
    ],
    [],
  ),
);
