import { defineLayout } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';
import { adButton } from './adButton';

/** A full-screen ad on a card. */
export const NInsertAdUI = defineLayout('NInsertAdUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE },
  child: [
    {
      type: 'Box',
      props: { left: -10, right: -10, top: -10, bottom: -10, bgColor: '#242d38', alpha: 0.5, mouseEnabled: true },
    },
    {
      type: 'Box',
      props: { var: 'AD', width: 560, height: 420, centerX: 0, centerY: 0 },
      child: [
        { type: 'Box', props: { var: 'BJ', ...WHOLE, bgColor: '#ffffff', mouseEnabled: true } },
        {
          type: 'Label',
          props: {
            var: 'Desc',
            text: '精彩内容，点击查看',
            top: 10,
            left: 10,
            right: 10,
            height: 26,
            fontSize: 20,
            bold: true,
            color: '#000000',
            align: 'center',
            overflow: 'ellipsis',
          },
        },
        {
          type: 'Image',
          props: {
            var: 'img',
            skin: 'subpkg/more/Board.png',
            top: 45,
            left: 5,
            right: 5,
            bottom: 90,
            mouseEnabled: true,
          },
          child: [
            { type: 'Image', props: { skin: 'subpkg/more/ad-text.png', width: 66, height: 40, right: 0, bottom: 0 } },
          ],
        },
        {
          type: 'Image',
          props: { var: 'Icon', width: 64, height: 64, left: 40, bottom: 10 },
          child: [
            {
              type: 'Label',
              props: {
                var: 'Title',
                text: '标题标题',
                left: 70,
                width: 280,
                height: 20,
                centerY: 0,
                fontSize: 20,
                bold: true,
                color: '#000000',
                overflow: 'ellipsis',
              },
            },
          ],
        },
        {
          type: 'Image',
          props: {
            var: 'Clo',
            skin: 'subpkg/more/ad-close.png',
            width: 40,
            height: 40,
            top: 3,
            right: 3,
            mouseEnabled: true,
          },
        },
        adButton({ right: 30, bottom: 25 }),
      ],
    },
  ],
});
