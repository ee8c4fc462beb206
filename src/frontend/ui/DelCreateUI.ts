import { defineLayout } from '../../engine';
import { wipeWindow } from './wipeWindow';

export const DelCreateUI = defineLayout(
  'DelCreateUI',
  wipeWindow([{ text: '清空地图将清空创造模式中' }, { text: '您摆放的所有建筑和方块' }], {
    text: '确定清空地图请输入:',
    word: '清空',
  }),
);
