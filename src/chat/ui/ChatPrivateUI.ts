/*
 * Lays out the window for private chats. Under the tabs lie two boxes: `hasBox`, with the people
 * at the left and the lines of a chat beside them, and `nobodyBox`, with a picture and a note that
 * there are no private messages. The layout hides neither of them, so the code behind the window
 * has to choose which one shows.
 */
import { defineLayout } from '../../engine';
import { INK, redDot, WHOLE } from '../../windows/ui/marks';
import { portrait } from '../../windows/ui/portrait';
import { sideTab } from '../../windows/ui/sideTab';
import { socialWindow } from '../../windows/ui/socialWindow';
import { chatPanel, SHARE, typing } from './chatWindow';

/**
 * The list's width and the cell's two pictures follow this size, but other numbers below do not.
 * The id label ends at 88 + 134 = 222, 8 short of the cell's edge, and the chat panel starts at
 * 266, 10 beyond the list's edge at 26 + 230 = 256.
 */
const CELL = { width: 230, height: 90 } as const;

/**
 * `publicBtn` has a `var` because it leads elsewhere; the private tab is the open one and needs
 * none. The input ends 190 from the right, 12 before the send button, whose left edge lies at 28 +
 * 150 = 178.
 */
export const ChatPrivateUI = defineLayout(
  'ChatPrivateUI',
  socialWindow('title_chat', 1100, 600, [
    { type: 'Button', props: { var: 'publicBtn', ...sideTab('公共', 0, false) } },
    { type: 'Button', props: sideTab('私信', 1, true) },
    {
      type: 'Box',
      props: { var: 'hasBox', ...WHOLE },
      child: [
        { type: 'Button', props: { ...SHARE, right: 72 } },
        {
          type: 'List',
          props: {
            var: 'chatList',
            width: CELL.width,
            left: 26,
            top: 100,
            bottom: 100,
            repeatX: 1,
            spaceY: 6,
            elasticEnabled: true,
          },
          child: [
            {
              type: 'Box',
              props: { name: 'render', ...CELL },
              child: [
                {
                  type: 'Image',
                  props: { skin: 'subpkg/GameUI/backpack_ui_10.png', sizeGrid: '24,24,24,24', ...CELL },
                },
                {
                  type: 'Image',
                  props: { var: 'selectImg', skin: 'subpkg/GameUI/kuang2.png', sizeGrid: '24,24,24,24', ...CELL },
                },
                { type: 'Box', props: { width: 62, height: 62, left: 12, top: 10 }, child: portrait(62) },
                {
                  type: 'Label',
                  props: { var: 'nameLabel', fontSize: 20, ...INK, left: 88, top: 18 },
                },
                {
                  type: 'Label',
                  props: {
                    var: 'idLabel',
                    fontSize: 20,
                    color: '#68788c',
                    left: 88,
                    width: 134,
                    overflow: 'ellipsis',
                    top: 50,
                  },
                },
                redDot('redDot', 146, 2),
                {
                  type: 'Button',
                  props: {
                    var: 'delBtn',
                    skin: 'subpkg/GameUI/ui_icon_X.png',
                    width: 24,
                    height: 24,
                    right: 8,
                    top: 8,
                  },
                },
              ],
            },
          ],
        },
        chatPanel({ left: 266 }),
        ...typing({ left: 28, right: 190 }),
      ],
    },
    {
      type: 'Box',
      props: { var: 'nobodyBox', left: 0, right: 0, top: 86, bottom: 0 },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/ui_youjian_4.png', centerX: 0, centerY: -30 } },
        { type: 'Label', props: { text: '您暂时没有私信', fontSize: 26, ...INK, centerX: 0, centerY: 110 } },
      ],
    },
  ]),
);
