/*
 * Describes the everyday people as looks and hands each to figure under the same name as its key.
 * A look names colours, hair, helmet and clothes, and its list called more carries ready shapes.
 * Those for the head either pass through onHead or, like the antenna, place themselves.
 */
import { ball, type ModelNode, palette, pillow } from '../kit';
import { antlers, deerEars, goggles, moustache, scarf } from './accessories';
import { type FigureLook, figure } from './figure';
import { antenna, onHead } from './head';

/** The girl who was saved from drifting, with antlers like a deer. */
export const deerGirl: FigureLook = {
  suit: ['#9a6a4a', '#c9986c', '#f3dcb8', '#fff0d6', '#ffffff'],
  trim: palette.green,
  hair: 'braids',
  hairPaint: '#a8623a',
  helmet: 'none',
  lashes: true,
  eyes: '#4a2c1e',
  back: 'pack',
  skirt: true,
  more: [antlers('#8a5a3a', '#f3dcb8'), deerEars('#b87446', '#ffc9b0'), scarf(palette.red)],
};

/**
 * Functions, not models, so nothing is built before it is asked for.
 */
export const prefabs: Record<string, () => ModelNode> = {
  Man: () =>
    figure('Man', {
      trim: palette.orange,
      hairPaint: '#6b4026',
      more: [antenna(1, palette.orange[1], '#ff6b5a')],
    }),
  // The clear helmet leaves skull, face and buns in view; a visor would drop them.
  Woman: () =>
    figure('Woman', {
      trim: palette.pink,
      hair: 'buns',
      hairPaint: '#9a4a78',
      helmet: 'bubble',
      lashes: true,
      light: '#ffd98a',
    }),
  // The friend who looks after the station's machines.
  Npc_02: () =>
    figure('Npc_02', {
      suit: palette.blue,
      trim: palette.yellow,
      gloves: palette.white[3],
      hair: 'spiky',
      hairPaint: '#3c4f8f',
      helmet: 'none',
      eyes: '#1f3d5c',
      back: 'pack',
      more: [goggles(0.175, 0.235, palette.steel[1], palette.cyan[2])],
    }),
  // An old hand from the shipyard.
  Npc_03: () =>
    figure('Npc_03', {
      suit: palette.orange,
      trim: palette.steel,
      boots: palette.black,
      hair: 'bald',
      hairPaint: '#e9edf5',
      helmet: 'none',
      more: [
        moustache('#f3f6fb'),
        onHead(
          pillow(0.64, 0.3, 0.6, 0.15, 2).at(0, 0.235, -0.05).fade(palette.yellow[1], palette.yellow[2]),
          pillow(0.5, 0.035, 0.3, 0.016, 1).turn(10, 0, 0).at(0, 0.125, 0.22).paint(palette.yellow[2]),
          pillow(0.1, 0.05, 0.56, 0.02, 1).at(0, 0.385, -0.05).paint(palette.yellow[3]),
          ball(0.05, 0.05, 0.03).at(0, 0.245, 0.26).glow('#fff3c4'),
        ),
      ],
    }),
  Npc_04: () => figure('Npc_04', deerGirl),
};
