/*
 * Checks the ways found on small grids drawn as text, and that a grid notices when its cells
 * change. Each case goes through draw and find, which turn pictures into a grid and a path into a
 * short string.
 */
import { expect, test } from 'vitest';
import type { AStarCfg } from '../tables/TranscriptTable';
import { AStarGrid } from './AStarGrid';
import { AStarPathfinder } from './AStarPathfinder';

/** Drawn with a row of the grid in each line; # is blocked. */
function draw(...lines: string[]): AStarGrid {
  const [Cols, Rows] = [lines[0].length, lines.length];
  // WalkMap counts down the columns, so i % Rows is the row and the quotient the column. In '..'
  // over '.#' the blocked cell has column 1 and row 1, thus 1 * 2 + 1 = 3.
  const WalkMap = [...Array(Cols * Rows).keys()].filter((i) => lines[i % Rows][Math.floor(i / Rows)] === '#');
  const cfg: AStarCfg = { Cols, Rows, CellSize: 1, OffsetX: 0, OffsetZ: 0, WalkMap };
  return new AStarGrid(cfg);
}

/**
 * Gives null both for an end where nobody can stand and for a missing way. Cells are written as
 * two digits, so grids must stay below 11 cells a side.
 */
function find(grid: AStarGrid, from: [number, number], to: [number, number]): string | null {
  if (!grid.setStartNode(...from) || !grid.setEndNode(...to)) return null;
  const finder = new AStarPathfinder();
  return finder.findPath(grid) ? finder.path.map(({ x, z }) => `${x}${z}`).join(' ') : null;
}

// Grazing a corner costs 3 and two straight steps cost 2, so the way around wins; between two
// blocked corners the 3 is the only choice.
test.each<[string, string[], [number, number], [number, number], string | null]>([
  ['straight on', ['....'], [0, 0], [3, 0], '00 10 20 30'],
  ['across', ['...', '...', '...'], [0, 0], [2, 2], '00 11 22'],
  ['around a corner without grazing it', ['..', '.#'], [1, 0], [0, 1], '10 00 01'],
  ['between two corners where there is no other way', ['.#', '#.'], [0, 0], [1, 1], '00 11'],
  ['around a wall', ['.#.', '.#.', '...'], [0, 0], [2, 0], '00 01 02 12 22 21 20'],
  ['nowhere to go', ['..'], [1, 0], [1, 0], '10'],
  ['through a wall', ['.#.', '.#.'], [0, 0], [2, 1], null],
  ['from a blocked cell', ['#.'], [0, 0], [1, 0], null],
  ['out of the grid', ['..'], [0, 0], [2, 0], null],
])('%s', (_way, lines, from, to, path) => {
  expect(find(draw(...lines), from, to)).toBe(path);
});

test('a wall that falls opens a way, and one that rises closes it', () => {
  const grid = draw('.#.');
  expect(find(grid, [0, 0], [2, 0])).toBe(null);
  // The grid stays the same one, so this fails if setWalkable doesn't have the areas numbered
  // again.
  grid.setWalkable(1, 0, true);
  expect(find(grid, [0, 0], [2, 0])).toBe('00 10 20');
  grid.setWalkable(1, 0, false);
  expect(find(grid, [0, 0], [2, 0])).toBe(null);
});
