import { defineLayout } from '../../engine';
import { wipeWindow } from './wipeWindow';

export const DelDataUI = defineLayout(
  'DelDataUI',
  wipeWindow([{ text: '开启一个新游戏将删除您原有的' }, { text: '角色、建筑、物品等游戏数据', color: '#f07a10' }], {
    text: '确定清除游戏数据请输入:',
    word: '清除',
  }),
);
