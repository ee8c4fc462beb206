/*
 * Makes prefabs of two figures that stand about like buildings. visitor builds a figure from a
 * look, then sets its facing and its collider; hat and wares are extras that only the first of the
 * two wears.
 */
import { beard, cape } from '../characters/accessories';
import { type FigureLook, figure } from '../characters/figure';
import { onHead } from '../characters/head';
import { deerGirl } from '../characters/people';
import { ball, box, cylinder, join, lathe, lights, type ModelNode, palette, torus } from '../kit';

const { purple, yellow, wood, red, cyan, green } = palette;

/** People who stand on the station as buildings do, looking to +z. */
function visitor(name: string, look: FigureLook): ModelNode {
  const root = figure(name, look);
  // This undoes the turn of the figure's first child, so it relies on figure putting the part that
  // sets the facing first.
  root.children[0].rotation.identity();
  // The box is 2 high with its centre at 1, so it stands on the ground.
  root.extras.colliders = [{ shape: 'box', size: [1, 2, 1], center: [0, 1, 0] }];
  return root;
}

/**
 * At the band's height of 0.24 the crown's radius is about 0.337, so the torus of radius 0.335
 * lies half sunk in it.
 */
const hat = () =>
  onHead(
    lathe(
      [
        [0.56, 0.12],
        [0.6, 0.15],
        [0.34, 0.22],
        [0.3, 0.46],
        [0.18, 0.62],
        [0.02, 0.7],
      ],
      14,
      50,
    ).fade(purple[0], purple[2]),
    torus(0.335, 0.04, 14, 5).paint(yellow[2]).at(0, 0.24, 0),
    ball(0.06, 0.06, 0.04, 2).glow(lights.cyan).at(0, 0.26, 0.36),
  );

/** All that he sells, tied up on his back. */
const wares = () =>
  join(
    box(0.62, 0.5, 0.34, 0.07).fade(wood[1], wood[3]).at(0, 0.72, -0.42),
    cylinder(0.12, 0.76, { sides: 9 }).turn(0, 0, 90).paint(red[2]).at(0, 1.06, -0.42),
    cylinder(0.09, 0.3, { sides: 8 }).paint(green[2]).at(-0.34, 0.82, -0.4),
    ball(0.1, 0.1, 0.1, 2).paint(cyan[2]).at(0.36, 0.62, -0.42),
    box(0.12, 0.16, 0.03, 0.01).paint(yellow[2]).at(0, 0.74, -0.6),
  ).bind('Chest');

/**
 * In Npc_05 the clips come after the spread, so they replace any that deerGirl brings; put before
 * it, they could be overwritten.
 */
export const prefabs: Record<string, () => ModelNode> = {
  // The merchant of space, who comes and goes.
  Npc_01: () =>
    visitor('Npc_01', {
      suit: purple,
      trim: yellow,
      hair: 'short',
      hairPaint: '#e9edf5',
      helmet: 'none',
      back: 'none',
      clips: ['Stand'],
      more: [hat(), beard('#f3f6fb'), cape([purple[0], purple[1], purple[2]], yellow[2]), wares()],
    }),
  // The one who shows a new player around.
  Npc_05: () => visitor('Npc_05', { ...deerGirl, clips: ['Stand', 'Hit', 'Happy'] }),
};
