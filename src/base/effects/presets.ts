import { EmitterType } from './EmitterType';
import { type Curve, UIParticleData } from './UIParticleData';

const YELLOW = 'subpkg/GameUI/yellow_par.png';

const curve = (...entries: [key: number, value: number][]): Curve => entries.map(([key, value]) => ({ key, value }));

/** Glitter that rises from a circle. */
export const buttonSparkles = (size: number) =>
  new UIParticleData({
    texturePath: YELLOW,
    emitterType: EmitterType.Circle,
    emitterRangeX: size,
    emitterRangeY: size,
    alongCenter: false,
    angle: 30,
    damp: 0.5,
    gravity: -100,
    parLife: 0.5,
    parLifeMax: 1,
    parMoveSpeed: 10,
    parMoveSpeedMax: 200,
    parRotationMax: 360,
    parRotationSpeed: -30,
    parRotationSpeedMax: 30,
    parScaleOffsetRange: 0.3,
    scaleArray: curve([0, 0.1], [0.3, 1], [1, 0.1]),
  });

/** A glowing dot, and where it has been. */
export const trailHead = () =>
  new UIParticleData({
    texturePath: YELLOW,
    rate: 50,
    parLife: 0.4,
    parMoveSpeed: 0,
    scaleArray: curve([0, 1], [0.2, 0.5], [1, 0.3]),
    alphaArray: curve([0.2, 1], [1, 0]),
  });

export const trailSparks = () =>
  new UIParticleData({
    texturePath: YELLOW,
    emitterRangeX: 30,
    emitterRangeY: 30,
    rate: 20,
    parLife: 0.3,
    parLifeMax: 0.5,
    parMoveSpeed: 30,
    parMoveSpeedMax: 60,
    parScaleOffsetRange: 0.4,
    scaleArray: curve([0, 0.6], [1, 0.2]),
  });

interface Burst {
  picture: string;
  /** Seconds after the first. */
  time: number;
  count: number;
  /** The diameter of the ring. */
  size: number;
  speed: number;
  life: number;
  scale: number;
}

// biome-ignore format: a burst a line
const VICTORY: Burst[] = [
  { picture: 'p_point1', time: 0, count: 1, size: 0, speed: 0, life: 0.35, scale: 9 },
  { picture: 'p_star1', time: 0, count: 12, size: 60, speed: 520, life: 0.9, scale: 0.9 },
  { picture: 'p_point1', time: 0, count: 24, size: 40, speed: 640, life: 0.7, scale: 0.6 },
  { picture: 'p_peach1', time: 0.04, count: 18, size: 80, speed: 420, life: 0.9, scale: 0.7 },
  { picture: 'p_point2', time: 0.08, count: 18, size: 100, speed: 320, life: 1, scale: 0.6 },
  { picture: 'p_point1', time: 0.16, count: 14, size: 160, speed: 240, life: 1.1, scale: 0.4 },
  { picture: 'p_star1', time: 0.2, count: 8, size: 140, speed: 300, life: 1.2, scale: 0.6 },
  { picture: 'p_peach1', time: 0.28, count: 12, size: 260, speed: 120, life: 1, scale: 0.4 },
  { picture: 'p_point2', time: 0.34, count: 12, size: 320, speed: 100, life: 1, scale: 0.4 },
  { picture: 'p_star1', time: 0.42, count: 6, size: 380, speed: 60, life: 1, scale: 0.5 },
  { picture: 'p_point1', time: 0.5, count: 16, size: 440, speed: 40, life: 0.9, scale: 0.3 },
];

/** Rings of sparks and stars, one after the other. */
export const victoryBursts = () =>
  VICTORY.map(
    ({ picture, time, count, size, speed, life, scale }) =>
      new UIParticleData({
        texturePath: `UI/${picture}.png`,
        blendMode: picture === 'p_star1' ? 0 : 1,
        emitterType: EmitterType.Circle,
        emitterRangeX: size,
        emitterRangeY: size,
        borderEmission: true,
        angle: 100,
        looping: false,
        rate: 0,
        bursts: count,
        burstsTime: time,
        damp: 2.5,
        gravity: 120,
        parLife: life * 0.7,
        parLifeMax: life,
        parMoveSpeed: speed * 0.6,
        parMoveSpeedMax: speed,
        parRotationMax: 360,
        parRotationSpeed: -180,
        parRotationSpeedMax: 180,
        parScaleOffsetRange: 0.3,
        scaleArray: curve([0, scale * 0.4], [0.15, scale], [1, scale * 0.2]),
        alphaArray: curve([0.6, 1], [1, 0]),
      }),
  );
