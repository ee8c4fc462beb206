import { declineLink } from './declineLink';
import { BLUE_BUTTON, ON_BUTTON, ON_FACE, ORANGE_BUTTON } from './marks';

const BUTTON = { width: 236, height: 76, bottom: 70 } as const;

/** What some offers have of their own. */
interface Differences {
  icon?: string;
  /** Words of the full-size way to decline, and where its middle stands. */
  decline?: string;
  declineX?: number;
  /** Words of the small one. */
  small?: string;
}

/** For offers whose full-size way to decline stands to the right of the claim. */
export const DECLINE_RIGHT = { decline: '不了,谢谢', declineX: 136 } as const;

/** Three ways out of an offer: its claim, and a full-size or a small way to decline. `arrangeClaim` shows what the host wants. */
export const claimButtons = <
  const Claim extends string,
  const Decline extends string,
  const Small extends string,
  const Text extends string,
>(
  names: { claim: Claim; decline: Decline; small: Small },
  text: Text,
  { icon = 'subpkg/GameUI/mode_icon_01.png', decline = '不了谢谢', declineX = -136, small }: Differences = {},
) =>
  [
    {
      type: 'Button',
      props: { var: names.claim, ...ORANGE_BUTTON, ...BUTTON, centerX: 0 },
      child: [
        { type: 'Image', props: { skin: icon, width: 42, height: 42, left: 22, centerY: -3 } },
        {
          type: 'Label',
          props: { text, fontSize: 28, ...ON_FACE, left: 64, right: 14, align: 'center' },
        },
      ],
    },
    {
      type: 'Button',
      props: {
        var: names.decline,
        ...BLUE_BUTTON,
        label: decline,
        ...ON_BUTTON,
        ...BUTTON,
        centerX: declineX,
      },
    },
    declineLink(names.small, small),
  ] as const;
