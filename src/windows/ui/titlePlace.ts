/** Where the golden name of a window stands: in its dark head, or on the edge of a light window. */
export const IN_HEAD = { left: 36, top: 14 } as const;
export const ON_EDGE = { centerX: 0, top: -24 } as const;
