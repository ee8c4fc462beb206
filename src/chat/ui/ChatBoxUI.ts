/*
 * Lays out one line of chat in two mirrored variants inside the same view, `heBox` with the face
 * at the left and `meBox` with it at the right. One function builds both and takes the side as a
 * function that turns a distance into a `left` or a `right`. The variants contain the same child
 * names, so a child has to be looked up within its own box.
 */
import { defineLayout } from '../../engine';
import { DARK, WHOLE } from '../../windows/ui/marks';

/** The words of a chat line. */
export const WORDS = { fontSize: 20, bold: true, leading: -3, wordWrap: true, color: DARK } as const;

/**
 * Time and name share this row but get no horizontal place here, so they overlap until one is set.
 */
const HEAD = { fontSize: 20, bold: true, top: 10 } as const;
/**
 * As `beside`, these pick the side: `beside(78)` keeps the plate 8 clear of the face, which is 70
 * wide and sits at `beside(0)`.
 */
const left = (x: number) => ({ left: x });
const right = (x: number) => ({ right: x });

/** A chat line with its sender's face at one side; `ChatBoxView` puts the rest beside it. */
const variant = <const Name extends string>(name: Name, plate: string, beside: typeof left | typeof right) =>
  ({
    type: 'Box',
    props: { var: name, ...WHOLE },
    child: [
      {
        type: 'Image',
        props: {
          name: 'plate',
          skin: `subpkg/GameUI/${plate}.png`,
          sizeGrid: '24,24,24,24',
          top: 0,
          bottom: 0,
          ...beside(78),
        },
      },
      { type: 'Label', props: { name: 'timeLabel', ...HEAD, color: '#ff871b' } },
      { type: 'Label', props: { name: 'nameLabel', ...HEAD, color: '#4f9900' } },
      { type: 'Image', props: { name: 'hornImg', skin: 'subpkg/GameUI/ui_xc_8.png', width: 28, height: 28, top: 6 } },
      { type: 'Label', props: { name: 'textLabel', ...WORDS, top: 38 } },
      {
        type: 'Image',
        props: {
          name: 'go',
          skin: 'subpkg/GameUI/battle_bt_common_03.png',
          sizeGrid: '18,18,18,18',
          width: 112,
          height: 36,
          top: 30,
        },
        child: [
          {
            type: 'Label',
            props: {
              name: 'goLabel',
              text: '点击前往',
              fontSize: 20,
              bold: true,
              color: '#ffb700',
              underline: true,
              centerX: 0,
              centerY: -1,
            },
          },
        ],
      },
      {
        type: 'Box',
        props: { name: 'txBox', width: 70, height: 70, ...beside(0) },
        child: [
          { type: 'Image', props: { skin: 'subpkg/tx/txk_2.png', width: 70, height: 70 } },
          { type: 'Image', props: { name: 'txImg', width: 62, height: 62, x: 4, y: 4 } },
          { type: 'Image', props: { skin: 'subpkg/tx/txk_1.png', width: 70, height: 70 } },
        ],
      },
    ],
  }) as const;

/**
 * The height of 70 is that of the face. Text starts at 38, which leaves 32 of it for the words.
 */
export const ChatBoxUI = defineLayout('ChatBoxUI', {
  type: 'View',
  props: { left: 20, right: 20, height: 70 },
  child: [variant('heBox', 'backpack_ui_10', left), variant('meBox', 'chat_own', right)],
});
