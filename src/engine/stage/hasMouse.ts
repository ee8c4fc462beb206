/** Whether the player has a mouse and keys, beside a touch screen perhaps, and so a screen that can't be turned. */
export const hasMouse = (): boolean => globalThis.matchMedia?.('(pointer: fine)').matches ?? false;
