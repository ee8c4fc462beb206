import { closeButton } from './closeButton';
import { redDot } from './marks';
import { dimmed } from './popup';
import { sideTab } from './sideTab';
import { IN_HEAD } from './titlePlace';

const TITLES = { 背包: 'backpack', 建造: 'build', 皮肤: 'skin', 珍藏: 'collection' } as const;
type Tab = keyof typeof TITLES;

const tab = (label: Tab, place: number, open: Tab) => sideTab(label, place, label === open);

/**
 * The window of the screens about what the player has and can have, whose face begins below a dark head of 86. Tabs at
 * its left edge lead from one to the others: `bindTabs` gives them their work.
 */
export const tabbedWindow = <const Inside extends readonly object[], const Beside extends readonly object[]>(
  open: Tab,
  inside: Inside,
  beside: Beside,
) =>
  dimmed([
    {
      type: 'Image',
      props: {
        var: 'panel',
        skin: 'subpkg/GameUI/make_frame_1.png',
        sizeGrid: '120,60,60,60',
        width: 1060,
        height: 608,
        centerX: 0,
        centerY: -63,
      },
      child: [
        { type: 'Image', props: { skin: `subpkg/GameUI/title_${TITLES[open]}.png`, ...IN_HEAD } },
        { type: 'Button', props: { var: 'packageBtn', ...tab('背包', 0, open) } },
        { type: 'Button', props: { var: 'buildBtn', ...tab('建造', 1, open) } },
        { type: 'Button', props: { var: 'skinBtn', ...tab('皮肤', 2, open) }, child: [redDot('redSkin')] },
        { type: 'Button', props: { var: 'collectionBtn', ...tab('珍藏', 3, open) }, child: [redDot('redImg')] },
        closeButton('backBtn'),
        ...inside,
      ],
    },
    ...beside,
  ]);
