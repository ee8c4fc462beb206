import { BLUE_BUTTON, DARK, INK, LIGHT, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';

const WARNING = { fontSize: 32, ...INK, align: 'center', centerX: 0 } as const;
const BUTTON = { ...ON_BUTTON, bottom: 36 } as const;
const LETTER = 28;
const REQUEST = { fontSize: LETTER, bold: true, top: 4 } as const;
const LINE = 560;

/** Where the word begins, so that both together stand in the middle. */
const middleOf = ({ text, word }: { text: string; word: string }) =>
  (LINE + (text.length - word.length - 1) * LETTER) / 2;

/** Asks for a word before something is wiped. Each line of the warning has a colour of its own. */
export const wipeWindow = <const Word extends string>(
  warning: readonly { text: string; color?: string }[],
  request: { text: string; word: Word },
) =>
  popup({ width: 775, height: 446, centerY: -40 }, [
    ...warning.map(
      ({ text, color = WARNING.color }, line) =>
        ({ type: 'Label', props: { text, ...WARNING, color, top: 58 + line * 48 } }) as const,
    ),
    {
      type: 'Box',
      props: { width: LINE, height: 40, centerX: 0, top: 176 },
      child: [
        {
          type: 'Label',
          props: { text: request.text, ...REQUEST, color: DARK, align: 'right', right: LINE - middleOf(request) },
        },
        { type: 'Label', props: { text: request.word, ...REQUEST, color: '#f07a10', left: middleOf(request) + 8 } },
      ],
    },
    {
      type: 'TextInput',
      props: {
        var: 'realInput',
        skin: 'subpkg/GameUI/field.png',
        sizeGrid: '22,22,22,22',
        prompt: request.word,
        promptColor: '#9aa6b4',
        width: 365,
        height: 65,
        fontSize: 32,
        ...LIGHT,
        align: 'center',
        centerX: 0,
        top: 234,
      },
    },
    {
      type: 'Button',
      props: { var: 'backBtn', ...BLUE_BUTTON, label: '取消', ...BUTTON, left: 130 },
    },
    {
      type: 'Button',
      props: { var: 'bingoBtn', ...ORANGE_BUTTON, label: '确认', ...BUTTON, right: 130 },
    },
  ]);
