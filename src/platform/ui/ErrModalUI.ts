import { defineLayout } from '../../engine';
import { legalButton, legalWindow } from './legalWindow';

/** Says that the game can't go on. It is drawn without pictures, since those may be what is missing. */
export const ErrModalUI = defineLayout(
  'ErrModalUI',
  legalWindow({ width: 560, height: 350 }, { var: 'title', text: '资源下载失败！', fontSize: 30, top: 20 }, [
    {
      type: 'Label',
      props: {
        var: 'content',
        text: '请退出重启！',
        centerX: 0,
        centerY: -60,
        fontSize: 30,
        bold: true,
        color: '#676767',
        leading: 5,
        align: 'center',
      },
    },
    {
      type: 'Label',
      props: {
        var: 'Lab',
        text: '若重启无效，请尝试右上角菜单重启！',
        centerX: 0,
        centerY: 40,
        fontSize: 25,
        bold: true,
        color: '#ff871b',
        stroke: 3,
        strokeColor: '#000000',
      },
    },
    legalButton('Ent', { text: '确定' }, { centerX: -100, bottom: 35 }),
    legalButton('Clo', { text: '退出' }, { centerX: 100, bottom: 35 }),
  ]),
);
