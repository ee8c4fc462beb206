import { defineLayout, keys } from '../../src/engine/stage';

/** One of every kind of control. */
export const SampleUI = defineLayout('SampleUI', {
  type: 'View',
  props: { width: 1334, height: 750, left: 0, right: 0, top: 0, bottom: 0 },
  child: [
    {
      type: 'Image',
      props: { skin: 'sample/window.png', sizeGrid: '40,40,40,40', left: 20, right: 20, top: 20, bottom: 20 },
    },
    {
      type: 'Label',
      props: {
        var: 'titleLabel',
        text: '舞台上的所有控件',
        centerX: 0,
        top: 34,
        fontSize: 36,
        bold: true,
        color: '#ffffff',
        stroke: 3,
        strokeColor: '#1b2a55',
      },
    },
    {
      type: 'Button',
      props: {
        var: 'closeBtn',
        skin: 'sample/button.png',
        right: 50,
        top: 44,
        width: 120,
        height: 56,
        label: '关闭',
        labelSize: 26,
        sizeGrid: '16,16,16,16',
      },
    },
    {
      type: 'Button',
      props: {
        var: 'twoStateBtn',
        skin: 'sample/states.png',
        stateNum: 2,
        x: 60,
        y: 110,
        label: '开始',
        labelSize: 28,
        labelColors: '#ffffff,#ffe27a',
      },
    },
    {
      type: 'Button',
      props: {
        var: 'grayBtn',
        skin: 'sample/button.png',
        x: 220,
        y: 110,
        width: 120,
        height: 56,
        label: '灰色',
        labelSize: 26,
        disabled: true,
      },
    },
    { type: 'CheckBox', props: { var: 'soundBox', skin: 'sample/states.png', stateNum: 2, x: 360, y: 110 } },
    {
      type: 'Tab',
      props: { var: 'pageTab', x: 520, y: 110, space: 8, selectedIndex: 0 },
      child: [
        {
          type: 'Button',
          props: { name: 'item0', skin: 'sample/states.png', stateNum: 2, label: '背包', labelSize: 24 },
        },
        {
          type: 'Button',
          props: { name: 'item1', skin: 'sample/states.png', stateNum: 2, label: '皮肤', labelSize: 24 },
        },
        {
          type: 'Button',
          props: { name: 'item2', skin: 'sample/states.png', stateNum: 2, label: '珍藏', labelSize: 24 },
        },
      ],
    },
    {
      type: 'List',
      props: { var: 'itemList', x: 60, y: 200, height: 290, repeatX: 4, spaceX: 10, spaceY: 10 },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 84, height: 84 },
          child: [
            { type: 'Image', props: { skin: 'sample/cell.png', width: 84, height: 84 } },
            {
              type: 'Image',
              props: { name: 'itemImg', skin: 'sample/gem.png', centerX: 0, centerY: 0, width: 60, height: 60 },
            },
            {
              type: 'Image',
              props: { name: 'selectImg', skin: 'sample/select.png', width: 84, height: 84, visible: false },
            },
            {
              type: 'Label',
              props: {
                name: 'numLabel',
                right: 6,
                bottom: 2,
                fontSize: 20,
                color: '#ffffff',
                stroke: 2,
                strokeColor: '#000000',
              },
            },
          ],
        },
      ],
    },
    {
      type: 'Label',
      props: {
        var: 'storyLabel',
        x: 480,
        y: 200,
        width: 330,
        wordWrap: true,
        fontSize: 22,
        leading: 6,
        color: '#dfe9ff',
        text: '欢迎来到空间站！这里的一切都漂浮在太空中（包括你的 Space Helmet 和午餐），抓住它们，建造你的家园。',
      },
    },
    {
      type: 'Label',
      props: {
        x: 480,
        y: 360,
        width: 330,
        height: 40,
        align: 'right',
        valign: 'middle',
        bgColor: '#33508f',
        text: 'right, middle',
        fontSize: 24,
        color: '#ffe27a',
        underline: true,
      },
    },
    {
      type: 'Label',
      props: {
        x: 480,
        y: 410,
        width: 200,
        height: 34,
        overflow: 'hidden',
        bgColor: '#22386b',
        text: '这一行字太长，所以在右边被裁掉了',
        fontSize: 24,
        color: '#ffffff',
      },
    },
    {
      type: 'ProgressBar',
      props: {
        var: 'lifePro',
        x: 480,
        y: 460,
        width: 330,
        height: 26,
        skin: 'sample/bar.png',
        sizeGrid: '0,12,0,12',
        value: 0.65,
      },
    },
    {
      type: 'ProgressBar',
      props: { x: 480, y: 500, width: 330, height: 26, skin: 'sample/bar.png', sizeGrid: '0,12,0,12', value: 0.02 },
    },
    {
      type: 'TextInput',
      props: {
        var: 'nameInput',
        x: 480,
        y: 545,
        width: 330,
        height: 50,
        skin: 'sample/cell.png',
        sizeGrid: '14,14,14,14',
        prompt: '请输入昵称',
        fontSize: 24,
        padding: '0,12,0,12',
        color: '#ffffff',
      },
    },
    {
      type: 'Panel',
      props: { var: 'textPanel', x: 860, y: 200, width: 400, height: 200, bgColor: '#142349', scrollable: true },
      child: [
        {
          type: 'Label',
          props: {
            x: 10,
            y: 10,
            width: 380,
            wordWrap: true,
            fontSize: 24,
            leading: 10,
            color: '#9fd0ff',
            text: '第一行\n第二行\n第三行\n第四行\n第五行\n第六行\n第七行\n第八行\n第九行\n第十行',
          },
        },
      ],
    },
    {
      type: 'Image',
      props: {
        var: 'spinner',
        skin: 'sample/gem.png',
        x: 920,
        y: 480,
        width: 80,
        height: 80,
        anchorX: 0.5,
        anchorY: 0.5,
      },
    },
    {
      type: 'Image',
      props: { skin: 'sample/gem.png', x: 1000, y: 430, width: 100, height: 100 },
      child: [{ type: 'Box', props: { var: 'pieMask', renderType: 'mask' } }],
    },
    { type: 'Image', props: { var: 'tinted', skin: 'sample/gem.png', x: 1120, y: 430, width: 100, height: 100 } },
    { type: 'RichText', props: { var: 'richText', x: 860, y: 560, width: 400, wordWrap: true, fontSize: 24 } },
    {
      type: 'Image',
      props: { skin: 'sample/gem.png', x: 1250, y: 600, width: 80, height: 60, scaleX: -1, rotation: 20 },
    },
  ],
  animations: [
    { name: 'spin', action: 2, nodes: [{ target: 'spinner', keyframes: { rotation: keys([0, 0], [120, 360]) } }] },
  ],
});
