/*
 * Builds layout data for windows out of coloured boxes and labels alone; nothing here names a
 * `skin`. `legalWindow` gives a backdrop and a centred panel, and the other exports are pieces to
 * hand in as its `child`. Those come last in the panel, after the white area that starts 70 below
 * its top and leaves a dark strip above.
 */
import { WHOLE } from '../../windows/ui/marks';

/**
 * Spread before the caller's headline props, so that those win where both set the same one.
 */
const HEADLINE = { centerX: 0, bold: true, color: '#ff871b' } as const;

/** A window without pictures: it comes before any pack is there, or when one is missing. */
export const legalWindow = <const Head extends object, const Child extends readonly object[]>(
  size: { width: number; height: number },
  headline: Head,
  child: Child,
) =>
  ({
    type: 'View',
    props: { width: 1334, height: 750, ...WHOLE, mouseEnabled: true },
    child: [
      { type: 'Box', props: { left: -10, right: -10, top: -10, bottom: -10, bgColor: '#242d38' } },
      {
        type: 'Box',
        props: { ...size, centerX: 0, centerY: 0, bgColor: '#373631' },
        child: [
          { type: 'Box', props: { left: 0, right: 0, top: 70, bottom: 0, bgColor: '#ffffff' } },
          { type: 'Label', props: { ...HEADLINE, ...headline } },
          ...child,
        ],
      },
    ],
  }) as const;

/**
 * Spread last over a button's defaults. Leave out what should keep its default: an explicit
 * undefined would be copied over it. `centerX` has no default.
 */
interface Place {
  centerX: number;
  bottom?: number;
  width?: number;
  height?: number;
}

/**
 * The border is the black box showing around a face inset by 3 on each side: at the default 160 by
 * 50 the face is 154 by 44.
 */
export const legalButton = <const Name extends string>(
  name: Name,
  { text, bgColor = '#ffe012', fontSize = 30 }: { text: string; bgColor?: string; fontSize?: number },
  place: Place,
) =>
  ({
    type: 'Box',
    props: { var: name, width: 160, height: 50, bottom: 20, bgColor: '#000000', mouseEnabled: true, ...place },
    child: [
      { type: 'Box', props: { left: 3, right: 3, top: 3, bottom: 3, bgColor } },
      { type: 'Label', props: { text, fontSize, bold: true, color: '#000000', centerX: 0, centerY: 3 } },
    ],
  }) as const;

const LINK = { fontSize: 30, bold: true, underline: true, color: '#ff3d00', mouseEnabled: true } as const;

/** To the two texts that can be read, this far above the window's edge. */
export const legalLinks = (bottom: number) =>
  [
    { type: 'Label', props: { ...LINK, var: 'Clause', text: '《用户协议》', centerX: -100, bottom } },
    { type: 'Label', props: { ...LINK, var: 'Privacy', text: '《隐私政策》', centerX: 100, bottom } },
  ] as const;

/** Where a long text is read. */
export const textPanel = {
  type: 'Panel',
  props: { var: 'Panel', top: 80, left: 40, right: 40, bottom: 90, scrollable: true, mouseEnabled: true },
} as const;
