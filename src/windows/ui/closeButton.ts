/** The cross on the upper right corner of a window. */
export const closeButton = <const Name extends string>(name: Name) =>
  ({ type: 'Button', props: { var: name, skin: 'subpkg/map/map_bt_X.png', right: -10, top: -8 } }) as const;
