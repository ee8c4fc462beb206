import { defineLayout } from '../../engine';
import { itemCell } from '../../hud/ui/itemCell';
import { priceCell, priceList } from '../../hud/ui/priceCell';
import { buildingWindow } from '../../station/ui/buildingWindow';
import { ACTION } from '../../station/ui/levelUps';
import { darkPanel, LIGHT } from '../../station/ui/produce/marks';

const PANEL = { ...darkPanel, width: 510, top: 102, bottom: 28 } as const;

/** What the player carries to the left, the broken cannon and what it needs to the right. */
export const FriendRepairUI = defineLayout(
  'FriendRepairUI',
  buildingWindow(1110, 620, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_1603.png', left: 40, top: 14 } },
    { type: 'Button', props: { var: 'backBtn', skin: 'subpkg/map/map_bt_X.png', right: -12, top: -8 } },
    {
      type: 'Image',
      props: { ...PANEL, left: 28 },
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
            selectEnable: false,
          },
          child: [itemCell(74, [])],
        },
      ],
    },
    {
      type: 'Image',
      props: { ...PANEL, right: 28 },
      child: [
        { type: 'Label', props: { text: '陆基引力炮', fontSize: 28, ...LIGHT, centerX: 0, top: 20 } },
        {
          type: 'Image',
          props: { skin: 'subpkg/icon/caijipao_posun.png', width: 170, height: 170, centerX: 0, top: 62 },
        },
        { type: 'List', props: { var: 'needList', ...priceList, centerX: 0, top: 244 }, child: [priceCell] },
        {
          type: 'Button',
          props: {
            var: 'putBtn',
            skin: 'subpkg/GameUI/mode_bt_01.png',
            ...ACTION,
            width: 210,
            left: 30,
            bottom: 24,
            label: '置入材料',
          },
        },
        {
          type: 'Button',
          props: {
            var: 'freeBtn',
            skin: 'subpkg/GameUI/mode_bt_02.png',
            ...ACTION,
            width: 210,
            right: 30,
            bottom: 24,
            label: '免费材料',
            labelPadding: '0,0,0,36',
          },
          child: [
            {
              type: 'Image',
              props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 34, height: 34, left: 20, centerY: -3 },
            },
          ],
        },
        {
          type: 'Label',
          props: { var: 'freeLabel', text: '随机获取部分材料', fontSize: 20, ...LIGHT, right: 55, bottom: 98 },
        },
        {
          type: 'Button',
          props: {
            var: 'repairBtn',
            skin: 'subpkg/GameUI/mode_bt_01.png',
            ...ACTION,
            width: 260,
            centerX: 0,
            bottom: 24,
            label: '立即修理',
          },
        },
      ],
    },
    // The item panel covers the cannon, not the grid that the item lies in.
    { type: 'Box', props: { var: 'pointPos', right: 60, centerY: 30 } },
  ]),
);
