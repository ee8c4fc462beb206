import { OVER_WORLD } from './marks';

/** A `portrait` whose level has a name of its own, for windows that hold another `levelLabel`. */
export const portraitWith = <const Level extends string>(size: number, level: Level) =>
  [
    { type: 'Image', props: { skin: 'subpkg/tx/txk_2.png', width: size, height: size } },
    { type: 'Image', props: { var: 'txImg', width: size - 10, height: size - 10, x: 5, y: 5 } },
    { type: 'Image', props: { skin: 'subpkg/tx/txk_1.png', width: size, height: size } },
    {
      type: 'Image',
      props: { var: 'levelBox', skin: 'subpkg/GameUI/levelImg.png', width: 40, height: 40, right: -8, bottom: -8 },
      child: [{ type: 'Label', props: { var: level, text: '1', fontSize: 20, ...OVER_WORLD, centerX: 0, centerY: 0 } }],
    },
  ] as const;

/** A framed face with the player's level at its corner. */
export const portrait = (size: number) => portraitWith(size, 'levelLabel');
