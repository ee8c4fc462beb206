import { defineLayout } from '../../engine';

const button = <const Name extends string>(name: Name, text: string, centerX: number) =>
  ({
    type: 'Box',
    props: { var: name, width: 160, height: 50, centerX, bottom: 35, bgColor: '#000000', mouseEnabled: true },
    child: [
      { type: 'Box', props: { left: 3, right: 3, top: 3, bottom: 3, bgColor: '#ffe012' } },
      { type: 'Label', props: { text, fontSize: 30, bold: true, color: '#000000', centerX: 0, centerY: 0 } },
    ],
  }) as const;

/** Says that the game can't go on. It is drawn without pictures, since those may be what is missing. */
export const ErrModalUI = defineLayout('ErrModalUI', {
  type: 'View',
  props: { width: 1334, height: 750, left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true },
  child: [
    { type: 'Box', props: { left: -10, right: -10, top: -10, bottom: -10, bgColor: '#242d38' } },
    {
      type: 'Box',
      props: { width: 560, height: 350, centerX: 0, centerY: 0, bgColor: '#373631' },
      child: [
        {
          type: 'Label',
          props: {
            var: 'title',
            text: '资源下载失败！',
            top: 20,
            centerX: 0,
            fontSize: 30,
            bold: true,
            color: '#ff871b',
          },
        },
        { type: 'Box', props: { left: 0, right: 0, top: 70, bottom: 0, bgColor: '#ffffff' } },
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
        button('Ent', '确定', -100),
        button('Clo', '退出', 100),
      ],
    },
  ],
});
