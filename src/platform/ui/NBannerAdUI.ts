import { defineLayout } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';
import { adButton } from './adButton';

const TEXT = { left: 150, right: 140, bold: true, color: '#000000', align: 'center', valign: 'middle' } as const;

/** A strip with an ad at the bottom of the screen. */
export const NBannerAdUI = defineLayout('NBannerAdUI', {
  type: 'View',
  props: { width: 560, height: 100, centerX: 0, bottom: 0 },
  child: [
    {
      type: 'Box',
      props: { var: 'AD', ...WHOLE, bgColor: '#000000' },
      child: [
        { type: 'Box', props: { var: 'BJ', ...WHOLE, bgColor: '#ffffff', mouseEnabled: true } },
        {
          type: 'Label',
          props: {
            ...TEXT,
            var: 'Title',
            text: '标题标题',
            height: 25,
            centerY: -20,
            fontSize: 25,
            overflow: 'ellipsis',
          },
        },
        {
          type: 'Label',
          props: {
            ...TEXT,
            var: 'Desc',
            text: '精彩内容，点击查看',
            height: 30,
            centerY: 20,
            fontSize: 20,
            wordWrap: true,
          },
        },
        { type: 'Image', props: { var: 'Icon', width: 90, height: 90, left: 50, centerY: 0 } },
        {
          type: 'Image',
          props: {
            var: 'Clo',
            skin: 'subpkg/more/ad-close.png',
            width: 25,
            height: 25,
            x: 3,
            y: 3,
            alpha: 0.7,
            mouseEnabled: true,
          },
        },
        { type: 'Image', props: { skin: 'subpkg/more/ad-text.png', width: 40, height: 25, right: 0, bottom: 0 } },
        adButton({ right: 20, centerY: 0 }),
      ],
    },
  ],
});
