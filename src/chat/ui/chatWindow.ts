/*
 * Builds the parts that the chat windows have in common, as plain layout data. `roomWindow` puts a
 * screen's own children into the frame with the tabs and the room's labels, while `chatPanel` and
 * `typing` return pieces for a caller to place among its children. The caller's place is spread
 * last, so it can also override a default.
 */
import { BLUE_BUTTON, INK, LIGHT, ON_BUTTON, redDot } from '../../windows/ui/marks';
import { sideTab } from '../../windows/ui/sideTab';
import { socialWindow } from '../../windows/ui/socialWindow';

/**
 * The count's `left` of 290 is only a start: `showRoom` moves it to 10 beyond the channel label,
 * so to 280 if that is 100 wide.
 */
const WHITE = { fontSize: 26, ...LIGHT } as const;

/**
 * Has no horizontal place, so a button that uses it must add its own `right`.
 */
export const HEAD_BUTTON = {
  skin: 'subpkg/GameUI/backpack_bt_40.png',
  width: 176,
  height: 54,
  top: 16,
  ...ON_BUTTON,
  labelSize: 24,
} as const;
/**
 * The private window places it 72 from the right, the public one 262, which clears the button that
 * stands there.
 */
export const SHARE = { var: 'shareBtn', label: '分享地图', ...HEAD_BUTTON } as const;

/** The window of the rooms' chat. */
export const roomWindow = <const Inside extends readonly object[]>(inside: Inside) =>
  socialWindow('title_chat', 1100, 600, [
    { type: 'Button', props: sideTab('公共', 0, true) },
    { type: 'Button', props: { var: 'privateBtn', ...sideTab('私信', 1, false) }, child: [redDot('redDot')] },
    { type: 'Label', props: { var: 'channelLabel', ...WHITE, left: 170, top: 28 } },
    { type: 'Label', props: { var: 'numLabel', ...WHITE, left: 290, top: 28 } },
    ...inside,
  ]);

/** A room's or a friend's lines. */
export const chatPanel = <const Place extends object>(place: Place) =>
  ({
    type: 'Panel',
    props: { var: 'chatPanel', scrollable: true, top: 90, bottom: 100, right: 18, ...place },
  }) as const;

/** Where lines are typed, and the button that sends them. */
export const typing = <const Place extends object>(place: Place) =>
  [
    {
      type: 'TextInput',
      props: {
        var: 'textInput',
        skin: 'subpkg/GameUI/battle_bt_common_03.png',
        sizeGrid: '18,18,18,18',
        prompt: '请输入聊天内容',
        promptColor: '#a9b9dc',
        color: '#ffffff',
        fontSize: 24,
        padding: '0,16,0,16',
        height: 62,
        bottom: 28,
        ...place,
      },
    },
    {
      type: 'Button',
      props: { var: 'sendBtn', ...BLUE_BUTTON, width: 150, height: 66, right: 28, bottom: 26 },
      child: [
        {
          type: 'Label',
          props: { var: 'sendLabel', text: '发送', fontSize: 26, ...INK, centerX: 0, centerY: -2 },
        },
      ],
    },
  ] as const;
