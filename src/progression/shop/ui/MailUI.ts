import { defineLayout } from '../../../engine';
import { closeButton } from '../../../windows/ui/closeButton';
import { BLUE_BUTTON, DARK_PANEL, INK, ON_BUTTON, ORANGE_BUTTON } from '../../../windows/ui/marks';
import { popup } from '../../../windows/ui/popup';
import { thingCell } from '../../../windows/ui/thingsList';
import { ON_EDGE } from '../../../windows/ui/titlePlace';

const RIGHT = { width: 470, height: 372, left: 440, top: 66 } as const;

export const MailUI = defineLayout(
  'MailUI',
  popup({ width: 950, height: 580, centerY: 0 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_mail.png', ...ON_EDGE } },
    { type: 'Image', props: { var: 'imgListBg', ...DARK_PANEL, width: 384, height: 372, left: 40, top: 66 } },
    {
      type: 'List',
      props: {
        var: 'mailList',
        width: 364,
        height: 352,
        left: 50,
        top: 76,
        spaceY: 8,
        repeatX: 1,
        elasticEnabled: true,
      },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 364, height: 82 },
          child: [
            {
              type: 'Image',
              props: {
                name: 'imgBg',
                skin: 'subpkg/GameUI/ui_youjian_1.png',
                sizeGrid: '24,24,24,24',
                width: 364,
                height: 82,
              },
            },
            {
              type: 'Image',
              props: {
                name: 'imgSelect',
                skin: 'subpkg/GameUI/kuang2.png',
                sizeGrid: '24,24,24,24',
                width: 364,
                height: 82,
              },
            },
            { type: 'Image', props: { name: 'icon', skin: 'subpkg/GameUI/ui_youjian_3.png', left: 14, centerY: 0 } },
            { type: 'Label', props: { name: 'lab_title', fontSize: 25, ...INK, left: 92, top: 12 } },
            { type: 'Label', props: { name: 'lab_time', fontSize: 20, color: '#68788c', left: 92, bottom: 10 } },
          ],
        },
      ],
    },
    {
      type: 'Button',
      props: {
        var: 'btn_onceGet',
        ...BLUE_BUTTON,
        label: '一键领取',
        ...ON_BUTTON,
        left: 132,
        bottom: 44,
      },
    },
    {
      type: 'Image',
      props: {
        var: 'items',
        skin: 'subpkg/GameUI/panel_light.png',
        sizeGrid: '26,26,26,26',
        ...RIGHT,
        visible: false,
      },
      child: [
        {
          type: 'Label',
          props: { var: 'lab_title', fontSize: 30, bold: true, color: '#e07810', centerX: 0, top: 20 },
        },
        {
          type: 'List',
          props: {
            var: 'ItemList',
            width: 420,
            height: 270,
            centerX: 0,
            top: 78,
            spaceX: 5,
            spaceY: 8,
            repeatX: 5,
            elasticEnabled: true,
          },
          child: [thingCell(80)],
        },
      ],
    },
    {
      type: 'Box',
      props: { var: 'notMailBox', ...RIGHT },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/ui_youjian_4.png', centerX: 0, centerY: -30 } },
        { type: 'Label', props: { text: '暂时没有邮件哟', fontSize: 26, ...INK, centerX: 0, bottom: 40 } },
      ],
    },
    {
      type: 'Button',
      props: {
        var: 'btn_get',
        ...ORANGE_BUTTON,
        label: '领取',
        ...ON_BUTTON,
        left: 575,
        bottom: 44,
      },
    },
    closeButton('backBtn'),
  ]),
);
