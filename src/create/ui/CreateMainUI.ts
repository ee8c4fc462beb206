import { defineLayout, keys } from '../../engine';
import { leftHand, rightHand, stick, useButton } from '../../hud/ui/level/actions';
import { atHand, BAR, chatLine } from '../../hud/ui/level/itemBar';
import { field, press } from '../../hud/ui/level/layers';
import { face } from '../../hud/ui/level/playerState';
import { rareButtons } from '../../hud/ui/level/sideBoxes';
import { hornAni, slide } from '../../hud/ui/level/timelines';
import { foldButton, goldBox, ROUND, shareButton } from '../../hud/ui/level/topBar';
import { OVER_WORLD, WHOLE } from '../../windows/ui/marks';

const PLACES = { settingBtn: 0, helpBtn: 80, rankBtn: 160, friendBtn: 240, backBtn: 320 };
const GIFT = { width: 90, height: 90, left: 265, top: 55, anchorX: 0.5, anchorY: 0.5 } as const;

/** Everything that lies over a map of create mode. */
export const CreateMainUI = defineLayout('CreateMainUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE, mouseThrough: true },
  child: [
    ...field,
    ...press,
    ...stick,
    ...rightHand,
    ...useButton,
    ...leftHand,
    {
      type: 'Box',
      props: { var: 'settingBox', width: 390, height: 63, right: 100, top: 18, mouseThrough: true },
      child: [
        {
          type: 'Button',
          props: { var: 'settingBtn', skin: 'subpkg/GameUI/hud_settings.png', ...ROUND, right: PLACES.settingBtn },
        },
        {
          type: 'Button',
          props: { var: 'helpBtn', skin: 'subpkg/GameUI/bt_bz_1.png', ...ROUND, right: PLACES.helpBtn },
        },
        {
          type: 'Button',
          props: { var: 'rankBtn', skin: 'subpkg/GameUI/hud_rank.png', ...ROUND, right: PLACES.rankBtn },
        },
        {
          type: 'Button',
          props: { var: 'friendBtn', skin: 'subpkg/GameUI/hud_friends.png', ...ROUND, right: PLACES.friendBtn },
        },
        {
          type: 'Button',
          props: { var: 'backBtn', skin: 'subpkg/GameUI/battle_bt_home.png', ...ROUND, right: PLACES.backBtn },
        },
      ],
    },
    { ...foldButton, props: { ...foldButton.props, top: 17 } },
    { type: 'Box', props: { var: 'txBox', width: 110, height: 110, left: 8, top: 8 }, child: face },
    {
      type: 'Box',
      props: { var: 'titleBox', left: 150, top: 20, width: 160, height: 38 },
      child: [goldBox({ x: 0, y: 0 })],
    },
    shareButton({ left: 8, top: 126 }),
    {
      type: 'Button',
      props: { var: 'giftBtn', ...GIFT, left: 340, visible: false },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/hud_round.png', width: 90, height: 90 } },
        {
          type: 'Image',
          compId: 1,
          props: { skin: 'subpkg/GameUI/hud_gift.png', x: 45, y: 45, anchorX: 0.5, anchorY: 0.5 },
        },
        {
          type: 'Label',
          props: { var: 'giftTime', fontSize: 20, ...OVER_WORLD, x: -10, width: 110, align: 'center', y: 76 },
        },
        {
          type: 'Label',
          props: { text: '限时奖励', fontSize: 20, ...OVER_WORLD, x: -10, width: 110, align: 'center', y: 99 },
        },
      ],
    },
    {
      type: 'Image',
      props: { var: 'itemBox', ...BAR },
      child: [
        atHand([]),
        {
          type: 'Button',
          props: { var: 'packageBtn', skin: 'subpkg/GameUI/hud_backpack.png', right: 12, centerY: -2 },
        },
      ],
    },
    ...rareButtons,
    ...chatLine,
  ],
  animations: [
    {
      name: 'giftAni',
      nodes: [{ target: 1, keyframes: { rotation: keys([0, 0], [20, -20], [60, 20], [80, 0], [160, 0]) } }],
    },
    hornAni,
    slide('hideSetting', PLACES, true),
    slide('showSetting', PLACES, false),
  ],
});
