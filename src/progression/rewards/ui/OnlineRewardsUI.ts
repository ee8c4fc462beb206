import { defineLayout } from '../../../engine';
import { closeButton } from '../../../windows/ui/closeButton';
import { declineLink } from '../../../windows/ui/declineLink';
import { BLUE_BUTTON, DARK_PANEL, LIGHT, ON_FACE, ORANGE_BUTTON } from '../../../windows/ui/marks';
import { popup } from '../../../windows/ui/popup';
import { thingsList } from '../../../windows/ui/thingsList';
import { ON_EDGE } from '../../../windows/ui/titlePlace';

const BUTTON = { width: 270, height: 88, bottom: 70 } as const;
const video = (left: number) =>
  ({
    type: 'Image',
    props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 44, height: 44, left, centerY: -3 },
  }) as const;

export const OnlineRewardsUI = defineLayout(
  'OnlineRewardsUI',
  popup({ width: 800, height: 510, centerY: -20 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_online.png', ...ON_EDGE } },
    thingsList('rewardsList', 130, { spaceX: 18, centerX: 0, top: 62 }),
    {
      type: 'Image',
      props: { ...DARK_PANEL, width: 720, height: 100, centerX: 0, top: 214 },
      child: [
        {
          type: 'Box',
          props: { var: 'offlineTimeBox', left: 28, height: 40, centerY: 0 },
          child: [
            {
              type: 'Label',
              props: {
                var: 'lab_Time',
                text: '5:00',
                fontSize: 34,
                bold: true,
                color: '#ffd15c',
                height: 40,
                valign: 'middle',
              },
            },
            {
              type: 'Label',
              props: {
                var: 'rewardLabel',
                text: '可以领取补给品',
                fontSize: 26,
                ...LIGHT,
                height: 40,
                valign: 'middle',
              },
            },
          ],
        },
        {
          type: 'Button',
          props: { var: 'overBtn', ...ORANGE_BUTTON, width: 256, height: 70, right: 16, centerY: 0 },
          child: [video(16), { type: 'Label', props: { text: '跳过等待时间', fontSize: 26, ...ON_FACE, left: 70 } }],
        },
      ],
    },
    {
      type: 'Button',
      props: { var: 'btnDoubleGet', ...ORANGE_BUTTON, ...BUTTON, centerX: 0 },
      child: [video(22), { type: 'Label', props: { text: '2-10倍领取', fontSize: 30, ...ON_FACE, left: 78 } }],
    },
    {
      type: 'Button',
      props: { var: 'btnGet', ...BLUE_BUTTON, ...BUTTON, centerX: -150 },
      child: [{ type: 'Label', props: { text: '领取', fontSize: 30, ...ON_FACE, centerX: 0 } }],
    },
    declineLink('thanksBtn1', '普通领取'),
    closeButton('btnClose'),
  ]),
);
