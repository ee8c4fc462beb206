import { BLUE_BUTTON, ON_BUTTON } from '../../../windows/ui/marks';

export const upgradeButton = <const Name extends string>(name: Name) =>
  ({
    type: 'Button',
    props: { var: name, ...BLUE_BUTTON, width: 170, height: 64, right: 0, y: 2, label: '升级', ...ON_BUTTON },
  }) as const;

/** What all sides of the window's right half have in common. */
export const SIDE = { width: 544, height: 512, x: 620, y: 104 } as const;
