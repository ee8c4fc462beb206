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
  'ActionButtons: subpkg/GameUI/battle_bt_sneak*.png': numbered(1, 2, (n) => `subpkg/GameUI/battle_bt_sneak${n}.png`),
  'GamePackageView: subpkg/GameUI/role_*.png': numbered(1, 6, (n) => `subpkg/GameUI/role_${n}.png`),
  'PlayerBadge: subpkg/tx/tx_*.png': numbered(1, 2, (n) => `subpkg/tx/tx_${n}.png`),
  'StateBars: subpkg/GameUI/*': named(
    'battle_icon_06.png battle_icon_07.png Oxygen_1.png Oxygen_2.png Oxygen_3.png',
    (name) => `subpkg/GameUI/${name}`,
  ),
  'TranscriptTable: Resources/Conventional/Ruins*': TranscriptTable.map(({ Url }) => Url),
  'itemKinds: subpkg/icon/*.png': ItemTable.map(({ Icon }) => Icon),
  'tabbedWindow: subpkg/GameUI/backpack_bt_tab*.png': numbered(1, 2, (n) => `subpkg/GameUI/backpack_bt_tab${n}.png`),
  'tabbedWindow: subpkg/GameUI/title_*.png': named(
    'backpack build skin collection',
    (name) => `subpkg/GameUI/title_${name}.png`,
  ),
  'timelines: subpkg/exp/tw_*.png': numbered(1, 16, (n) => `subpkg/exp/tw_${n}.png`),
};
