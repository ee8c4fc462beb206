import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { INK, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';
import { ON_EDGE } from '../../windows/ui/titlePlace';

export const CreateAchievementUI = defineLayout(
  'CreateAchievementUI',
  popup({ width: 900, height: 600, centerY: 0 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_achievement.png', ...ON_EDGE } },
    closeButton('backBtn'),
    {
      type: 'List',
      props: {
        var: 'achievementList',
        left: 48,
        right: 48,
        top: 70,
        bottom: 46,
        repeatX: 1,
        spaceY: 10,
        elasticEnabled: true,
      },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 804, height: 117 },
          child: [
            {
              type: 'Image',
              props: { skin: 'subpkg/GameUI/ui_youjian_1.png', sizeGrid: '24,24,24,24', width: 804, height: 117 },
            },
            {
              type: 'Image',
              props: { name: 'iconImg', skin: 'subpkg/icon/2.png', width: 80, height: 80, left: 18, centerY: 0 },
            },
            { type: 'Label', props: { name: 'nameLabel', fontSize: 28, ...INK, left: 118, top: 14 } },
            { type: 'Label', props: { name: 'desLabel', fontSize: 20, color: '#68788c', left: 118, top: 52 } },
            {
              type: 'Label',
              props: { name: 'rewardLabel', fontSize: 20, bold: true, color: '#f07a10', left: 118, top: 82 },
            },
            {
              type: 'Button',
              props: {
                name: 'getImg',
                ...ORANGE_BUTTON,
                width: 160,
                height: 66,
                ...ON_BUTTON,
                labelSize: 26,
                right: 18,
                centerY: 0,
              },
            },
          ],
        },
      ],
    },
  ]),
);
