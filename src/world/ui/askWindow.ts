import { BLUE_BUTTON, INK, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';

const WORDS = { fontSize: 32, ...INK, centerX: 0 } as const;
const BUTTON = { ...ON_BUTTON, bottom: 54 } as const;

/** Asks whether to leave: what for, and two answers. */
export const askWindow = <const Title extends string, const Yes extends string, const No extends string>(
  title: Title,
  question: string,
  yes: Yes,
  no: No,
) =>
  popup({ width: 720, height: 380, centerY: -66 }, [
    { type: 'Label', props: { ...WORDS, var: title, top: 70 } },
    { type: 'Label', props: { ...WORDS, var: 'questionLabel', text: question, top: 150 } },
    {
      type: 'Button',
      props: { var: no, ...BLUE_BUTTON, label: '取消', ...BUTTON, centerX: -140 },
    },
    {
      type: 'Button',
      props: { var: yes, ...ORANGE_BUTTON, label: '确认', ...BUTTON, centerX: 140 },
    },
  ]);
