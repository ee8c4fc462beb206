import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { itemCell } from '../../windows/ui/itemCell';
import { BLUE_BUTTON, DARK_PANEL, EMPTY_CELL, LIGHT, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { IN_HEAD } from '../../windows/ui/titlePlace';
import { buildingWindow } from './buildingWindow';

const BUTTON = { width: 200, height: 72, ...ON_BUTTON, bottom: 22 } as const;

/** What a broken building still wants: the player's things to the left, the building among its materials to the right. */
export const GameRepairUI = defineLayout(
  'GameRepairUI',
  buildingWindow(1110, 620, [
    { type: 'Image', props: { var: 'titleImg', ...IN_HEAD } },
    closeButton('backBtn'),
    {
      type: 'Image',
      props: { ...DARK_PANEL, width: 510, left: 28, top: 102, bottom: 28 },
      child: [
        { type: 'Label', props: { text: '物品栏', fontSize: 28, ...LIGHT, left: 22, top: 20 } },
        {
          type: 'List',
          props: {
            var: 'packageList',
            repeatX: 6,
            spaceX: 6,
            spaceY: 6,
            left: 18,
            top: 78,
            bottom: 20,
            elasticEnabled: true,
          },
          child: [
            itemCell(74, [
              {
                type: 'Image',
                props: {
                  name: 'lockImg',
                  skin: 'subpkg/map/map_icon_1.png',
                  width: 34,
                  height: 34,
                  centerX: 0,
                  centerY: 0,
                },
              },
            ]),
          ],
        },
      ],
    },
    {
      type: 'Image',
      props: { ...DARK_PANEL, width: 528, right: 28, top: 102, bottom: 28 },
      child: [
        { type: 'Label', props: { var: 'nameLabel', fontSize: 28, ...LIGHT, centerX: 0, top: 20 } },
        { type: 'Image', props: { var: 'buildingImg', width: 250, height: 250, centerX: 0, top: 76 } },
        {
          type: 'List',
          props: {
            var: 'rocketItem',
            repeatX: 2,
            repeatY: 2,
            horizontal: true,
            spaceX: 276,
            spaceY: 12,
            centerX: 0,
            top: 84,
          },
          child: [
            {
              type: 'Box',
              props: { name: 'render', width: 104, height: 128 },
              child: [
                { type: 'Image', props: { ...EMPTY_CELL, width: 104, height: 96 } },
                { type: 'Image', props: { name: 'itemImg', width: 80, height: 80, centerX: 0, top: 8 } },
                { type: 'Label', props: { name: 'nowLabel', fontSize: 22, ...LIGHT, right: 54, bottom: 0 } },
                { type: 'Label', props: { name: 'numLabel', fontSize: 22, ...LIGHT, left: 52, bottom: 0 } },
              ],
            },
          ],
        },
        {
          type: 'Label',
          props: { var: 'wishLabel', fontSize: 20, color: '#9fb4dc', centerX: 0, top: 326 },
        },
        {
          type: 'Label',
          props: {
            var: 'txtLabel',
            text: '随机获取部分材料',
            fontSize: 20,
            bold: true,
            color: '#ffd15c',
            centerX: 126,
            bottom: 98,
          },
        },
        { type: 'Button', props: { var: 'putBtn', ...BLUE_BUTTON, label: '置入材料', ...BUTTON, centerX: -126 } },
        {
          type: 'Button',
          props: {
            var: 'adBtn',
            ...ORANGE_BUTTON,
            label: '免费材料',
            labelPadding: '0,0,0,36',
            ...BUTTON,
            centerX: 126,
          },
          child: [
            {
              type: 'Image',
              props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 36, height: 36, left: 14, centerY: -2 },
            },
          ],
        },
        {
          type: 'Button',
          props: { var: 'repairBtn', ...ORANGE_BUTTON, label: '立即修理', ...BUTTON, width: 240, centerX: 0 },
        },
      ],
    },
    { type: 'Box', props: { var: 'pointPos', left: 546, centerY: 30 } },
  ]),
);
