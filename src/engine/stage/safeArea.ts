const SIDES = ['top', 'right', 'bottom', 'left'] as const;

/** What notches and round corners take from each side of the screen, in its pixels. */
export type Insets = Record<(typeof SIDES)[number], number>;

/** How far the host's own menu reaches into the screen from its upper right corner. */
export interface HostMenu {
  width: number;
  height: number;
}

export const NO_INSETS: Insets = { top: 0, right: 0, bottom: 0, left: 0 };
export const NO_MENU: HostMenu = { width: 0, height: 0 };

/** What may lie over the screen; hosts without a page tell it themselves. */
export const screenEdges = { insets: styledInsets, menu: (): HostMenu | undefined => undefined };

/** Only a page's own styles are told of them. */
function styledInsets(): Insets {
  if (typeof document === 'undefined') return NO_INSETS;
  const probe = document.createElement('div');
  probe.style.padding = SIDES.map((side) => `env(safe-area-inset-${side})`).join(' ');
  document.body.append(probe);
  const { paddingTop, paddingRight, paddingBottom, paddingLeft } = getComputedStyle(probe);
  const [top, right, bottom, left] = [paddingTop, paddingRight, paddingBottom, paddingLeft].map(Number.parseFloat);
  probe.remove();
  return { top, right, bottom, left };
}
