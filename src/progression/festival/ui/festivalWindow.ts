import { keys } from '../../../engine';
import { closeButton } from '../../../windows/ui/closeButton';
import { DARK, redDot } from '../../../windows/ui/marks';
import { overDimmed } from '../../../windows/ui/popup';

/** What lies in the window. */
export const CARD = 'subpkg/Activity/card.png';

type Tab = '签到' | '任务' | '年兽' | '商店';

const tab = (label: Tab, place: number, open: Tab) =>
  ({
    skin: label === open ? 'subpkg/GameUI/mode_bt_01.png' : 'subpkg/Activity/tab.png',
    sizeGrid: '26,30,28,30',
    label,
    width: 132,
    height: 72,
    labelSize: 26,
    labelBold: true,
    labelColors: label === open ? DARK : '#ffffff',
    left: label === open ? -116 : -104,
    top: 90 + 86 * place,
    mouseEnabled: label !== open,
  }) as const;

const LANTERNS = [501, 502];
const lantern = (compId: number, x: number) =>
  ({
    type: 'Image',
    compId,
    props: { skin: 'subpkg/Activity/lantern.png', x, y: -134, anchorX: 0.5, anchorY: 0 },
  }) as const;

/** Lanterns in a light wind. */
const sway = {
  name: 'swayAni',
  nodes: LANTERNS.map((target, index) => {
    const lean = index === 0 ? 5 : -4;
    return { target, keyframes: { rotation: keys([0, lean], [70, -lean], [140, lean]) } };
  }),
} as const;

/** The festival's window. Tabs at its left edge lead from one to the others, see `FestivalTabs`. */
export const festivalWindow = <const Inside extends readonly object[]>(open: Tab, inside: Inside) =>
  ({
    ...overDimmed(
      { skin: 'subpkg/Activity/frame.png', sizeGrid: '60,60,60,60', width: 1120, height: 620, centerX: 60, centerY: 0 },
      [
        lantern(LANTERNS[0], 300),
        lantern(LANTERNS[1], 820),
        { type: 'Image', props: { skin: 'subpkg/Activity/title.png', centerX: 0, top: -34 } },
        { type: 'Button', props: { var: 'signBtn', ...tab('签到', 0, open) } },
        { type: 'Button', props: { var: 'taskBtn', ...tab('任务', 1, open) }, child: [redDot('redTask')] },
        { type: 'Button', props: { var: 'transcriptBtn', ...tab('年兽', 2, open) }, child: [redDot('redEnemy')] },
        { type: 'Button', props: { var: 'shopBtn', ...tab('商店', 3, open) } },
        {
          type: 'Label',
          props: { var: 'dateLabel', fontSize: 22, bold: true, color: '#b8402c', centerX: 0, top: 42 },
        },
        ...inside,
        closeButton('backBtn'),
      ],
    ),
    animations: [sway],
  }) as const;
