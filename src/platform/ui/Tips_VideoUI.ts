import { defineLayout } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';

/** Covers the screen while a rewarded video is fetched. */
export const Tips_VideoUI = defineLayout('Tips_VideoUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE, mouseThrough: true },
  child: [
    {
      type: 'Image',
      props: {
        var: 'Im_tips',
        skin: 'subpkg/more/Board.png',
        left: -10,
        right: -10,
        top: -10,
        bottom: -10,
        alpha: 0.9,
        mouseEnabled: true,
      },
    },
    {
      type: 'Label',
      props: { var: 'TXT', text: '播放广告中...', fontSize: 50, color: '#ffffff', centerX: 0, centerY: 0 },
    },
    {
      type: 'Label',
      props: {
        var: 'tip',
        text: '长时间无反应点击任意地方即可返回',
        fontSize: 35,
        color: '#adadad',
        centerX: 0,
        centerY: 100,
        visible: false,
      },
    },
  ],
});
