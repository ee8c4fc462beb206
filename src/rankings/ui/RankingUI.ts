import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { emptyBox } from '../../windows/ui/emptyBox';
import { INK } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';
import { portrait } from '../../windows/ui/portrait';
import { ON_EDGE } from '../../windows/ui/titlePlace';

const ORANGE = { bold: true, color: '#f07a10' } as const;

/** The best players, and the player's own card. */
export const RankingUI = defineLayout(
  'RankingUI',
  popup({ width: 980, height: 640, centerY: 0 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_rank.png', ...ON_EDGE } },
    closeButton('backBtn'),
    {
      type: 'Image',
      props: {
        skin: 'subpkg/GameUI/panel_light.png',
        sizeGrid: '26,26,26,26',
        left: 40,
        top: 70,
        width: 280,
        bottom: 44,
      },
      child: [
        { type: 'Box', props: { var: 'txBox', width: 110, height: 110, centerX: 0, top: 24 }, child: portrait(110) },
        { type: 'Label', props: { var: 'nameLabel', fontSize: 26, ...INK, centerX: 0, top: 150 } },
        { type: 'Label', props: { var: 'idLabel', fontSize: 20, color: '#68788c', centerX: 0, top: 188 } },
        { type: 'Label', props: { var: 'rankLabel', text: '未上榜', fontSize: 28, ...ORANGE, centerX: 0, top: 222 } },
        { type: 'Label', props: { var: 'prosperityLabel', fontSize: 24, ...ORANGE, centerX: 0, top: 264 } },
        {
          type: 'Label',
          props: {
            var: 'desLabel',
            fontSize: 20,
            color: '#68788c',
            wordWrap: true,
            leading: 6,
            left: 22,
            right: 22,
            top: 316,
          },
        },
      ],
    },
    {
      type: 'List',
      props: {
        var: 'rankList',
        width: 570,
        right: 56,
        top: 70,
        bottom: 44,
        repeatX: 1,
        spaceY: 10,
        elasticEnabled: true,
      },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 570, height: 130 },
          child: [
            {
              type: 'Image',
              props: { skin: 'subpkg/GameUI/ui_youjian_1.png', sizeGrid: '24,24,24,24', width: 570, height: 130 },
            },
            { type: 'Box', props: { name: 'txBox', width: 96, height: 96, left: 16, top: 14 }, child: portrait(96) },
            {
              type: 'Label',
              props: { name: 'nameLabel', fontSize: 26, ...INK, left: 134, top: 18 },
            },
            { type: 'Label', props: { name: 'idLabel', fontSize: 20, color: '#68788c', left: 134, top: 54 } },
            { type: 'Label', props: { name: 'prosperityLabel', fontSize: 22, ...ORANGE, left: 134, top: 86 } },
            { type: 'Label', props: { name: 'rankLabel', fontSize: 32, ...ORANGE, right: 20, centerY: 0 } },
          ],
        },
      ],
    },
    emptyBox('emptyBox', { width: 570, right: 56, top: 70, bottom: 44 }, '暂时没有排行'),
  ]),
);
