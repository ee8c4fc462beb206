/*
 * Lays out the achievement window: the shared task window with its 成就 tab open, a list whose rows
 * also carry a strip of rewards, and a notice for when there is nothing to list.
 */
import { defineLayout } from '../../../engine';
import { INK } from '../../../windows/ui/marks';
import { thingsList } from '../../../windows/ui/thingsList';
import { taskList, taskWindow } from './taskWindow';

/**
 * `nobodyBox` comes after the list and lies across its middle, so it has to be hidden while there
 * are rows.
 */
export const AchievementUI = defineLayout(
  'AchievementUI',
  taskWindow('成就', [
    taskList({ top: 60, height: 530 }, [
      { type: 'Label', props: { name: 'lab_award', text: '奖励', fontSize: 22, ...INK, left: 398, centerY: 0 } },
      thingsList('list_Awards', 70, { spaceX: 8, left: 456, centerY: 0 }),
    ]),
    {
      type: 'Box',
      props: { var: 'nobodyBox', left: 0, right: 0, height: 300, centerY: 0 },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/ui_youjian_4.png', centerX: 0, bottom: 50 } },
        { type: 'Label', props: { text: '暂时没有成就', fontSize: 26, ...INK, centerX: 0, bottom: 0 } },
      ],
    },
  ]),
);
