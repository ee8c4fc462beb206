import { Euler, MathUtils, Quaternion } from 'three';

export type Triple = readonly [x: number, y: number, z: number];

/** How joints are turned, in degrees. */
export type Joints = Readonly<Record<string, Triple>>;

export const turned = (...angles: Triple): Quaternion => {
  const [x, y, z] = angles.map(MathUtils.degToRad);
  return new Quaternion().setFromEuler(new Euler(x, y, z));
};

/** A model and how it stands in a diorama. */
export class Actor {
  readonly rotation: Quaternion;
  /** What is in its right hand, by the name of the weapon's model. */
  held: string | null = null;
  asleep = false;

  constructor(
    readonly name: string,
    readonly place: Triple,
    turn: number,
    readonly size: number,
    readonly joints: Joints,
  ) {
    this.rotation = turned(0, turn, 0);
  }

  hold(weapon: string): this {
    this.held = weapon;
    return this;
  }

  sleep(): this {
    this.asleep = true;
    return this;
  }

  /** Leans over, on top of how it is turned. */
  lean(...angles: Triple): this {
    this.rotation.multiply(turned(...angles));
    return this;
  }
}
