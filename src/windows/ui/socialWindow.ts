import { closeButton } from './closeButton';
import { overDimmed } from './popup';
import { IN_HEAD } from './titlePlace';

/** The window of friends and chat. Its light face begins below a dark head of 86. */
export const socialWindow = <const Inside extends readonly object[]>(
  title: string,
  width: number,
  height: number,
  inside: Inside,
) =>
  overDimmed({ skin: 'subpkg/GameUI/make_frame_1.png', sizeGrid: '120,60,60,60', width, height, centerY: 0 }, [
    { type: 'Image', props: { skin: `subpkg/GameUI/${title}.png`, ...IN_HEAD } },
    ...inside,
    closeButton('backBtn'),
  ]);
