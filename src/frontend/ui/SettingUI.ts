import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { BLUE_BUTTON, DARK, INK, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';
import { ON_EDGE } from '../../windows/ui/titlePlace';

const ROW = {
  skin: 'subpkg/GameUI/backpack_ui_10.png',
  sizeGrid: '24,24,24,24',
  left: 42,
  right: 42,
  height: 76,
} as const;
const NAME = { fontSize: 30, ...INK, left: 30, centerY: 0 } as const;
const SWITCH = { skin: 'subpkg/GameUI/check_box.png', stateNum: 2, right: 26, centerY: 0 } as const;
const BUTTON = { width: 200, height: 71, ...ON_BUTTON, labelSize: 24, centerX: 0 } as const;
const BLUE = { ...BUTTON, ...BLUE_BUTTON } as const;

export const SettingUI = defineLayout(
  'SettingUI',
  popup({ width: 600, height: 470, centerY: -20 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_settings.png', ...ON_EDGE } },
    closeButton('backBtn'),
    {
      type: 'Image',
      props: { ...ROW, top: 60 },
      child: [
        { type: 'Label', props: { text: '声音:', ...NAME } },
        { type: 'CheckBox', props: { var: 'musicCheck', ...SWITCH } },
      ],
    },
    {
      type: 'Image',
      props: { ...ROW, top: 148 },
      child: [
        { type: 'Label', props: { text: '震动:', ...NAME } },
        { type: 'CheckBox', props: { var: 'vibrateCheck', ...SWITCH } },
      ],
    },
    {
      type: 'Label',
      props: { var: 'QQQ', text: '官方QQ群:', fontSize: 22, color: DARK, centerX: 0, top: 234, visible: false },
    },
    {
      type: 'Button',
      props: { var: 'Opinion', label: '意见反馈', ...BLUE, centerX: -110, bottom: 118, visible: false },
    },
    { type: 'Button', props: { var: 'delDataBtn', label: '开启一个新游戏', ...BLUE, bottom: 118 } },
    { type: 'Button', props: { var: 'delCreateBtn', label: '清空地图', ...BLUE, bottom: 118 } },
    {
      type: 'Button',
      props: { var: 'Modle', label: '模式选择', ...BUTTON, ...ORANGE_BUTTON, bottom: 36 },
    },
    { type: 'Button', props: { var: 'mapBtn', label: '地图选择', ...BLUE, centerX: 110, bottom: 36 } },
  ]),
);
