import { ItemTable } from '../../src/core/tables/ItemTable';
import { TranscriptTable } from '../../src/world/tables/TranscriptTable';

const named = (names: string, path: (name: string) => string) => names.split(' ').map(path);
const numbered = (from: number, to: number, path: (n: number) => string) =>
  Array.from({ length: to - from + 1 }, (_, i) => path(from + i));

/**
 * Paths that the code puts together while it runs, with all that can come out: the module, and the path with a `*` for
 * each part that is filled in. A choice between two names written on the spot needs no line here.
 */
export const templates: Record<string, string[]> = {
  'ChatBoxUI: subpkg/GameUI/*.png': named('backpack_ui_10 chat_own', (name) => `subpkg/GameUI/${name}.png`),
  'ChatSenders: subpkg/tx/tx_*.png': numbered(1, 2, (n) => `subpkg/tx/tx_${n}.png`),
  'MoveButtons: subpkg/GameUI/battle_bt_sneak*.png': numbered(1, 2, (n) => `subpkg/GameUI/battle_bt_sneak${n}.png`),
  'walk: GameLoading/*.png': numbered(1, 9, (n) => `GameLoading/${n}.png`),
  'CreateHelpView: subpkg/createhelp/createdot_*.png': numbered(1, 2, (n) => `subpkg/createhelp/createdot_${n}.png`),
  'CreateHelpView: subpkg/createhelp/createhelp_*.png': numbered(1, 3, (n) => `subpkg/createhelp/createhelp_${n}.png`),
  'CreateMainView: subpkg/tx/tx_*.png': numbered(1, 2, (n) => `subpkg/tx/tx_${n}.png`),
  'EverydayTaskView: subpkg/GameUI/backpack_bt_*.png': named('40 1', (n) => `subpkg/GameUI/backpack_bt_${n}.png`),
  'drawTask: subpkg/GameUI/backpack_bt_*.png': named('40 1', (n) => `subpkg/GameUI/backpack_bt_${n}.png`),
  'GameCountDownView: subpkg/GameUI/wfms_shuzi0*.png': numbered(1, 5, (n) => `subpkg/GameUI/wfms_shuzi0${n}.png`),
  'GameMapView: subpkg/map/map_ui_*.png': numbered(2, 3, (n) => `subpkg/map/map_ui_${n}.png`),
  'GameMapView: subpkg/tx/tx_*.png': numbered(1, 2, (n) => `subpkg/tx/tx_${n}.png`),
  'GamePackageView: subpkg/GameUI/role_*.png': numbered(1, 6, (n) => `subpkg/GameUI/role_${n}.png`),
  'InteractBuildView: subpkg/GameUI/title_*.png': numbered(1601, 1603, (n) => `subpkg/GameUI/title_${n}.png`),
  'PlayerBadge: subpkg/tx/tx_*.png': numbered(1, 2, (n) => `subpkg/tx/tx_${n}.png`),
  'showSelf: subpkg/tx/tx_*.png': numbered(1, 2, (n) => `subpkg/tx/tx_${n}.png`),
  'RecordButton: subpkg/GameUI/bt_lp_*.png': numbered(1, 2, (n) => `subpkg/GameUI/bt_lp_${n}.png`),
  'badgeOf: subpkg/pvp/score_*.png': numbered(1, 5, (n) => `subpkg/pvp/score_${n}.png`),
  'EndPVPView: subpkg/pvp/box*_*.png': [1, 2].flatMap((lid) => numbered(1, 5, (n) => `subpkg/pvp/box${n}_${lid}.png`)),
  'StateBars: subpkg/GameUI/*': named(
    'battle_icon_06.png battle_icon_07.png Oxygen_1.png Oxygen_2.png Oxygen_3.png',
    (name) => `subpkg/GameUI/${name}`,
  ),
  'TranscriptTable: Resources/Conventional/Ruins*': TranscriptTable.map(({ Url }) => Url),
  'itemKinds: subpkg/icon/*.png': ItemTable.map(({ Icon }) => Icon),
  'socialWindow: subpkg/GameUI/*.png': named(
    'title_chat ui_new_6 ui_new_7 ui_new_9 ui_new_10',
    (name) => `subpkg/GameUI/${name}.png`,
  ),
  'starTablet: subpkg/GameUI/ui_jiantou_*.png': numbered(1, 10, (n) => `subpkg/GameUI/ui_jiantou_${n}.png`),
  'starTablet: subpkg/icon/*.png': named('101 102 105', (n) => `subpkg/icon/${n}.png`),
  'showFriendState: subpkg/icon/*.png': named('1006 89 90 91', (name) => `subpkg/icon/${name}.png`),
  'sideTab: subpkg/GameUI/backpack_bt_tab*.png': numbered(1, 2, (n) => `subpkg/GameUI/backpack_bt_tab${n}.png`),
  'tabbedWindow: subpkg/GameUI/title_*.png': named(
    'backpack build skin collection',
    (name) => `subpkg/GameUI/title_${name}.png`,
  ),
  'taskWindow: subpkg/GameUI/*.png': named(
    'title_sign title_achievement ui_renwu_6',
    (name) => `subpkg/GameUI/${name}.png`,
  ),
  'timelines: subpkg/exp/tw_*.png': numbered(1, 16, (n) => `subpkg/exp/tw_${n}.png`),
};
