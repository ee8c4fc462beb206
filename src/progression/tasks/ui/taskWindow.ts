/*
 * Builds the frame that the sign-in, achievement and daily windows share, and the list that the
 * latter two put in it. `taskWindow` picks the title picture by the open tab, adds the three side
 * tabs with their red dots, then the caller's own parts, and the close button last so that it is
 * drawn on top. `taskList` returns a node for those parts, with one row as the template for all
 * tasks.
 */
import { closeButton } from '../../../windows/ui/closeButton';
import { EMPTY_CELL, INK, ON_BUTTON, redDot, WHITE_BUTTON } from '../../../windows/ui/marks';
import { popup } from '../../../windows/ui/popup';
import { sideTab } from '../../../windows/ui/sideTab';
import { ON_EDGE } from '../../../windows/ui/titlePlace';

/**
 * The keys are both the labels of the tabs and the way to the title; the values are file names
 * without folder or ending, so `每日` loads `subpkg/GameUI/ui_renwu_6.png`.
 */
const TITLES = { 签到: 'title_sign', 成就: 'title_achievement', 每日: 'ui_renwu_6' } as const;
/**
 * Taken from the keys, so a misspelt tab fails to compile. A new key widens this type, but its
 * button must still be added in `taskWindow`.
 */
type Tab = keyof typeof TITLES;

/**
 * Compares the label with the open tab, so exactly one of the three buttons is told that it is the
 * current one. `place` counts from 0 and follows the order of the tabs.
 */
const tab = (label: Tab, place: number, open: Tab) => sideTab(label, place, label === open);

/** The window of the sign-in and of the tasks. Tabs at its left edge lead from one to the others, see `TaskTabs`. */
export const taskWindow = <const Inside extends readonly object[]>(open: Tab, inside: Inside) =>
  popup({ width: 880, height: 640, centerY: -10 }, [
    { type: 'Image', props: { skin: `subpkg/GameUI/${TITLES[open]}.png`, ...ON_EDGE } },
    { type: 'Button', props: { var: 'signBtn', ...tab('签到', 0, open) }, child: [redDot('redSign')] },
    { type: 'Button', props: { var: 'achievementBtn', ...tab('成就', 1, open) }, child: [redDot('redAchievement')] },
    { type: 'Button', props: { var: 'everydayBtn', ...tab('每日', 2, open) }, child: [redDot('redEveryday')] },
    ...inside,
    closeButton('backBtn'),
  ]);

/** The list of a task window. Its rows show what is asked and have a button; `more` lies between the two. */
export const taskList = <const More extends readonly object[]>(place: { top: number; height: number }, more: More) =>
  ({
    type: 'List',
    props: { var: 'taskList', width: 796, ...place, centerX: 0, spaceY: 6, repeatX: 1, elasticEnabled: true },
    child: [
      {
        type: 'Box',
        props: { name: 'render', width: 796, height: 112 },
        child: [
          {
            type: 'Image',
            props: {
              name: 'face',
              skin: 'subpkg/GameUI/backpack_ui_10.png',
              sizeGrid: '24,24,24,24',
              width: 796,
              height: 112,
            },
          },
          {
            type: 'Image',
            props: { name: 'slot', ...EMPTY_CELL, width: 84, height: 84, left: 14, centerY: 0 },
            child: [{ type: 'Image', props: { name: 'icon', width: 66, height: 66, centerX: 0, centerY: 0 } }],
          },
          { type: 'Label', props: { name: 'lab_ItemName', fontSize: 26, ...INK, left: 116, top: 14 } },
          { type: 'Label', props: { name: 'lab_des', fontSize: 20, color: '#68788c', left: 116, top: 50 } },
          {
            type: 'Label',
            props: { name: 'lab_reward', fontSize: 20, bold: true, color: '#e07810', left: 116, top: 78 },
          },
          ...more,
          {
            type: 'Button',
            props: {
              name: 'button',
              ...WHITE_BUTTON,
              label: '前往',
              ...ON_BUTTON,
              labelSize: 26,
              right: 18,
              centerY: 0,
            },
          },
        ],
      },
    ],
  }) as const;
