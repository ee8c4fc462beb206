import { defineLayout } from '../../../engine';
import { DARK_PANEL, LIGHT, ON_FACE, ORANGE_BUTTON, redDot, WHOLE } from '../../../windows/ui/marks';
import { tabbedWindow } from '../../../windows/ui/tabbedWindow';

const CELL = { width: 186, height: 228 } as const;
const ACTION = { width: 240, height: 74, centerX: 0, bottom: 14, visible: false } as const;

export const SkinUI = defineLayout(
  'SkinUI',
  tabbedWindow(
    '皮肤',
    [
      {
        type: 'Image',
        props: { ...DARK_PANEL, left: 28, width: 388, top: 100, bottom: 26 },
        child: [
          { type: 'Image', props: { skin: 'subpkg/GameUI/shadow.png', centerX: 0, top: 300 } },
          {
            type: 'SceneView',
            props: { var: 'rotateBox', width: 360, height: 300, centerX: 0, top: 46, mouseEnabled: true },
          },
          {
            type: 'Label',
            props: { var: 'nameLabel', fontSize: 30, ...LIGHT, centerX: 0, top: 12 },
          },
          { type: 'Label', props: { var: 'sourceLabel', fontSize: 20, color: '#c9d6f2', centerX: 0, bottom: 118 } },
          {
            type: 'Label',
            props: { var: 'randomLabel', fontSize: 20, bold: true, color: '#ffd15c', centerX: 0, bottom: 92 },
          },
          {
            type: 'Button',
            props: { var: 'useBtn', ...ORANGE_BUTTON, ...ACTION },
            child: [{ type: 'Label', props: { var: 'useLabel', text: '使用', fontSize: 30, ...ON_FACE, centerX: 0 } }],
          },
          {
            type: 'Button',
            props: { var: 'goBtn', ...ORANGE_BUTTON, ...ACTION },
            child: [{ type: 'Label', props: { text: '前往', fontSize: 30, ...ON_FACE, centerX: 0 } }],
          },
          {
            type: 'Button',
            props: { var: 'goldBtn', ...ORANGE_BUTTON, ...ACTION },
            child: [
              {
                type: 'Image',
                props: { skin: 'subpkg/GameUI/dajinbi.png', width: 44, height: 44, left: 66, centerY: -3 },
              },
              { type: 'Label', props: { var: 'goldLabel', fontSize: 30, ...ON_FACE, left: 120 } },
            ],
          },
          {
            type: 'Button',
            props: { var: 'adBtn', ...ORANGE_BUTTON, ...ACTION },
            child: [
              {
                type: 'Image',
                props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 44, height: 44, left: 24, centerY: -3 },
              },
              { type: 'Label', props: { text: '获取碎片', fontSize: 30, ...ON_FACE, left: 82 } },
            ],
          },
          {
            type: 'Button',
            props: { var: 'unlockBtn', ...ORANGE_BUTTON, ...ACTION },
            child: [{ type: 'Label', props: { text: '解锁', fontSize: 30, ...ON_FACE, centerX: 0 } }],
          },
        ],
      },
      {
        type: 'List',
        props: {
          var: 'skinList',
          repeatX: 3,
          spaceX: 14,
          spaceY: 14,
          width: 586,
          right: 28,
          top: 102,
          bottom: 26,
          elasticEnabled: true,
        },
        child: [
          {
            type: 'Box',
            props: { name: 'render', ...CELL },
            child: [
              { type: 'Image', props: { ...DARK_PANEL, ...CELL } },
              { type: 'Image', props: { name: 'skinImg', width: 140, height: 140, centerX: 0, top: 10 } },
              {
                type: 'Box',
                props: { name: 'nameBox', left: 0, right: 0, height: 30, top: 152 },
                child: [
                  {
                    type: 'Label',
                    props: { name: 'nameLabel', fontSize: 22, ...LIGHT, centerX: 0, centerY: 0 },
                  },
                ],
              },
              { type: 'Image', props: { name: 'fragmentImg', width: 34, height: 34, left: 40, bottom: 8 } },
              { type: 'Label', props: { name: 'hasLabel', fontSize: 22, bold: true, left: 80, bottom: 11 } },
              {
                type: 'Label',
                props: { name: 'needLabel', fontSize: 22, ...LIGHT, x: 110, bottom: 11 },
              },
              {
                type: 'Label',
                props: { name: 'numLabel', fontSize: 22, ...LIGHT, left: 80, bottom: 11 },
              },
              {
                type: 'Image',
                props: { name: 'useImg', skin: 'subpkg/GameUI/bingo.png', width: 46, height: 46, left: 8, top: 8 },
              },
              {
                type: 'Image',
                props: {
                  name: 'selectImg',
                  skin: 'subpkg/GameUI/battle_ui_03.png',
                  sizeGrid: '15,15,15,15',
                  ...WHOLE,
                },
              },
              redDot('redImg', 4, 4),
            ],
          },
        ],
      },
    ],
    [],
  ),
);
