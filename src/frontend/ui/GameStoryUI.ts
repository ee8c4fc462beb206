import { defineLayout, jumps, keys } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';

const BUBBLE = { skin: 'subpkg/FourCartoon/bg_lab.png', sizeGrid: '34,40,40,100', height: 96, alpha: 0 } as const;
const WORDS = { fontSize: 26, bold: true, color: '#000000', align: 'center', left: 0, right: 0, top: 22 } as const;

export const GameStoryUI = defineLayout('GameStoryUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE, mouseEnabled: true },
  child: [
    { type: 'Box', props: { var: 'boxbj', ...WHOLE, bgColor: '#000000' } },
    {
      type: 'Image',
      props: {
        var: 'upperLid',
        skin: 'subpkg/story/eyes.png',
        sizeGrid: '0,0,150,0',
        left: 0,
        right: 0,
        top: 0,
        height: 570,
      },
    },
    {
      type: 'Image',
      props: {
        var: 'lowerLid',
        skin: 'subpkg/story/eyes1.png',
        sizeGrid: '150,0,0,0',
        left: 0,
        right: 0,
        bottom: 0,
        height: 570,
      },
    },
    {
      type: 'Panel',
      props: { var: 'cartonBox', width: 1334, height: 750, visible: false },
      child: [
        { type: 'Image', props: { skin: 'subpkg/FourCartoon/bg.png', sizeGrid: '8,8,8,8', ...WHOLE } },
        {
          type: 'Image',
          props: { var: 's1', skin: 'subpkg/FourCartoon/bg1.png', x: -400, alpha: 0 },
          child: [
            {
              type: 'Image',
              props: { var: 'words1', ...BUBBLE, width: 222, x: 14, y: 8 },
              child: [{ type: 'Label', props: { ...WORDS, text: '再睡五分钟……' } }],
            },
          ],
        },
        {
          type: 'Image',
          props: { var: 's2', skin: 'subpkg/FourCartoon/bg2.png', x: 1334, alpha: 0 },
          child: [
            {
              type: 'Image',
              props: { var: 'story2', skin: 'subpkg/FourCartoon/story2.png', x: -110, y: -140, alpha: 0 },
            },
            {
              type: 'Image',
              props: { var: 'words2', ...BUBBLE, width: 290, x: 60, y: 262 },
              child: [{ type: 'Label', props: { ...WORDS, text: '咦，窗外那是什么？' } }],
            },
          ],
        },
        {
          type: 'Image',
          props: { var: 's3', skin: 'subpkg/FourCartoon/bg3.png', x: 1334, alpha: 0 },
          child: [
            {
              type: 'Image',
              props: { var: 'story3', skin: 'subpkg/FourCartoon/story3.png', x: -150, y: -570, alpha: 0 },
            },
            {
              type: 'Image',
              props: { var: 'words3', ...BUBBLE, width: 270, x: 40, y: 16 },
              child: [{ type: 'Label', props: { ...WORDS, text: '不好，要撞上了！' } }],
            },
          ],
        },
        {
          type: 'Image',
          props: { var: 's4', skin: 'subpkg/FourCartoon/bg4.png', x: -870, y: 375, alpha: 0 },
          child: [{ type: 'Image', props: { var: 'story4', skin: 'subpkg/FourCartoon/story4.png', x: 407, y: 20 } }],
        },
        {
          type: 'Image',
          props: { var: 's5', skin: 'subpkg/FourCartoon/bg5.png', x: 1334, alpha: 0 },
          child: [
            {
              type: 'Image',
              props: { var: 'story5', skin: 'subpkg/FourCartoon/story5.png', x: 235, y: 110, visible: false },
            },
            {
              type: 'Image',
              props: { var: 'words5', ...BUBBLE, width: 430, x: 880, y: 200 },
              child: [{ type: 'Label', props: { ...WORDS, fontSize: 34, top: 16, text: '还好，前面有块落脚地！' } }],
            },
          ],
        },
        { type: 'Image', props: { var: 's6', skin: 'subpkg/FourCartoon/bg6.png', y: -750, alpha: 0 } },
        { type: 'Image', props: { var: 's6_2', skin: 'subpkg/FourCartoon/story6.png', alpha: 0 } },
      ],
    },
    {
      type: 'Image',
      props: { var: 'baozha', skin: 'subpkg/FourCartoon/bg.png', sizeGrid: '8,8,8,8', ...WHOLE, alpha: 0 },
    },
  ],
  animations: [
    {
      name: 'ani2',
      frameRate: 30,
      nodes: [
        { target: 's1', keyframes: { x: keys([0, -400], [25, 0]), alpha: keys([0, 0], [25, 1]) } },
        { target: 'words1', keyframes: { alpha: keys([25, 0], [35, 1]) } },
        { target: 's2', keyframes: { x: keys([35, 1334], [55, 343]), alpha: keys([35, 0], [55, 1]) } },
        {
          target: 'story2',
          keyframes: {
            x: keys([60, -110], [85, 153]),
            y: keys([60, -140], [85, 113]),
            scaleX: keys([60, 1], [85, 0.6]),
            scaleY: keys([60, 1], [85, 0.6]),
            alpha: keys([60, 0], [85, 1]),
          },
        },
        { target: 'words2', keyframes: { alpha: keys([85, 0], [95, 1]) } },
        { target: 's3', keyframes: { x: keys([95, 1334], [115, 808]), alpha: keys([95, 0], [115, 1]) } },
        {
          target: 'story3',
          keyframes: {
            x: keys([115, -150], [135, 150]),
            y: keys([115, -570], [135, 100]),
            alpha: keys([115, 0], [135, 1]),
          },
        },
        { target: 'words3', keyframes: { alpha: keys([135, 0], [145, 1]) } },
        { target: 's4', keyframes: { x: keys([145, -870], [165, 0]), alpha: keys([145, 0], [165, 1]) } },
        {
          target: 'story4',
          keyframes: {
            skin: jumps(
              [0, 'subpkg/FourCartoon/story4.png'],
              [170, 'subpkg/FourCartoon/story4_2.png'],
              [175, 'subpkg/FourCartoon/story4_3.png'],
              [180, 'subpkg/FourCartoon/story4_4.png'],
            ),
          },
        },
        {
          target: 's5',
          keyframes: { x: keys([190, 1334], [215, 0]), alpha: keys([190, 0], [200, 0.7], [215, 1]) },
        },
        {
          target: 'story5',
          keyframes: {
            visible: jumps([0, false], [190, true]),
            x: keys([215, 235], [240, 818]),
            y: keys([215, 110], [240, 362]),
            scaleX: keys([215, 1], [240, 0.4]),
            scaleY: keys([215, 1], [240, 0.4]),
          },
        },
        { target: 'words5', keyframes: { alpha: keys([240, 0], [260, 1]) } },
        { target: 's6', keyframes: { y: keys([270, -750], [290, 0]), alpha: keys([270, 0], [290, 1]) } },
        { target: 's6_2', keyframes: { alpha: keys([290, 0], [310, 0.8], [315, 1], [330, 1]) } },
      ],
    },
    {
      name: 'aniStory',
      frameRate: 24,
      nodes: ['upperLid', 'lowerLid'].map((lid) => ({
        target: lid,
        keyframes: {
          height: keys([0, 570], [45, 280], [75, 570], [110, 440, 'backIn'], [140, 150, 'expoOut'], [150, 0]),
          alpha: keys([0, 1], [140, 1], [150, 0]),
        },
      })),
    },
  ],
});
