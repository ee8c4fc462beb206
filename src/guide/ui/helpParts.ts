import { INK } from '../../windows/ui/marks';

export const TEXT = { fontSize: 23, ...INK, leading: 5 } as const;

/** A face on which pictures and words stand. */
export const panel = <const Child extends readonly object[]>(left: number, width: number, child: Child) =>
  ({
    type: 'Image',
    props: {
      skin: 'subpkg/GameUI/backpack_ui_10.png',
      sizeGrid: '24,24,24,24',
      left,
      width,
      top: 0,
      bottom: 0,
    },
    child,
  }) as const;

/** What becomes of what: icons in cells, with arrows between them. */
export const chain = (top: number, ...icons: string[]) =>
  ({
    type: 'Box',
    props: { top, centerX: 0, width: icons.length * 146 - 56, height: 90 },
    child: icons.flatMap((icon, index) => {
      const left = index * 146;
      return [
        ...(index > 0
          ? [{ type: 'Image', props: { skin: 'subpkg/GameUI/arrow_green.png', left: left - 56, top: 17 } } as const]
          : []),
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/backpack_ui_9.png', sizeGrid: '24,24,24,24', width: 90, height: 90, left },
        },
        { type: 'Image', props: { skin: icon, width: 76, height: 76, left: left + 7, top: 7 } },
      ] as const;
    }),
  }) as const;
