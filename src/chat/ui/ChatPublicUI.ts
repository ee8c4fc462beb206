/*
 * Lays out the chat of a single room: its lines, the input and a horn button that carries a small
 * ad picture. The note for an empty room covers the same area as the chat panel.
 */
import { defineLayout } from '../../engine';
import { emptyBox } from '../../windows/ui/emptyBox';
import { INK } from '../../windows/ui/marks';
import { chatPanel, HEAD_BUTTON, roomWindow, SHARE, typing } from './chatWindow';

/**
 * The bottom row is tuned to a width of 1100: the input ends at 28 + 800 = 828, the horn spans 840
 * to 902, and the send button begins at 1100 - 178 = 922.
 */
export const ChatPublicUI = defineLayout(
  'ChatPublicUI',
  roomWindow([
    { type: 'Button', props: { ...SHARE, right: 262 } },
    {
      type: 'Button',
      props: { var: 'refreshBtn', ...HEAD_BUTTON, right: 72 },
      child: [
        {
          type: 'Label',
          props: { var: 'refreshLabel', text: '更换频道', fontSize: 24, ...INK, centerX: 0, centerY: 0 },
        },
      ],
    },
    emptyBox('emptyBox', { left: 18, right: 18, top: 90, bottom: 100 }, '暂时没有消息'),
    chatPanel({ left: 18 }),
    ...typing({ left: 28, width: 800 }),
    {
      type: 'Button',
      props: { var: 'hornBtn', skin: 'subpkg/GameUI/ui_xc_8.png', width: 62, height: 62, left: 840, bottom: 28 },
      child: [
        {
          type: 'Image',
          props: {
            var: 'hornAdImg',
            skin: 'subpkg/GameUI/mode_icon_01.png',
            width: 30,
            height: 26,
            right: -6,
            bottom: -4,
          },
        },
      ],
    },
  ]),
);
