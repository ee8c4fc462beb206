/*
 * Lays out the choice of rooms within the frame that `roomWindow` also gives to the chat of a
 * room. The list repeats a single cell, `render`, in three columns, with a button below it for
 * changing the channel.
 */
import { defineLayout } from '../../engine';
import { ON_BUTTON, ORANGE_BUTTON, WHITE_BUTTON } from '../../windows/ui/marks';
import { HEAD_BUTTON, roomWindow } from './chatWindow';

/**
 * Three cells and two gaps fill the list exactly: 3 * 320 + 2 * 20 = 1000. Change one of these
 * numbers and the others have to follow.
 */
export const ChatChannelUI = defineLayout(
  'ChatChannelUI',
  roomWindow([
    { type: 'Button', props: { var: 'backoutBtn', label: '返回聊天', ...HEAD_BUTTON, right: 72 } },
    {
      type: 'List',
      props: {
        var: 'channelList',
        width: 1000,
        centerX: 0,
        top: 112,
        bottom: 116,
        repeatX: 3,
        spaceX: 20,
        spaceY: 14,
        elasticEnabled: true,
      },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 320, height: 60 },
          child: [
            {
              type: 'Image',
              props: {
                var: 'face',
                ...WHITE_BUTTON,
                width: 320,
                height: 60,
              },
            },
            { type: 'Label', props: { var: 'channelName', fontSize: 24, bold: true, centerX: 0, centerY: -2 } },
          ],
        },
      ],
    },
    {
      type: 'Button',
      props: {
        var: 'refreshBtn',
        ...ORANGE_BUTTON,
        label: '更换频道',
        ...ON_BUTTON,
        width: 240,
        centerX: 0,
        bottom: 30,
      },
    },
  ]),
);
