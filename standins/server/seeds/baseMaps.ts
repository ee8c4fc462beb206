/** A seeded player's station: what it adds to the one that everybody wakes up on. */
export interface BaseMap {
  // Levels
  household: number;
  altar: number;
  defence: number;
  /** The id of the blocks of its walls. */
  wall: number;
  /**
   * From above, x from -7 to 7, the last row at z -9, where the rift's pad ends. Each mark lies on a floor of its own:
   * `+` nothing, `#` a wall to hide behind, `w` whatever a household needs, and the defence:
   * `g` small gun, `a` artillery, `m` mine, `f` flame trap, `s` slow trap, `h` shield, `p` airplane.
   */
  map: string[];
}

/** For beginners: one gun greets them, two wait around the corner. */
const HUT: BaseMap = {
  household: 1,
  altar: 3,
  defence: 1,
  wall: 1101,
  map: [
    '.......++......', // z 7
    '.....+++++.....',
    '...++++w+++....',
    '...g+++++++g...',
    '...+++++++++...',
    '...##++++###...',
    '...++.++++w+...',
    '...+m++++++....', // z 0
    '..g+++++++w....',
    '..++w+++++++...',
    '...++++++++....',
    '......+++......',
    '......+++......',
    '......#++......',
    '......+++......',
    '......+++......',
    '......+++......', // z -9
  ],
};

/** Two walls, and a gate that burns on one side: a way around to the altar, which artillery watches. */
const HOUSE: BaseMap = {
  household: 2,
  altar: 7,
  defence: 1,
  wall: 1121,
  map: [
    '..++w++w++w++..', // z 7
    '..+a+++++++a+..',
    '..+++++++++++..',
    '..+++++++++++..',
    '..##+++++++#+..',
    '..w#+.+++++#w..',
    '..+#+.+++++++..',
    '..+########++..', // z 0
    '..gm+++++++++g.',
    '..####+++####..',
    '.g++f+++++w+++.',
    '.....++++......',
    '.....++++......',
    '.....#+++......',
    '.....++++......',
    '.....+++#......',
    '.....++++......', // z -9
  ],
};

/** The short way is a thick wall, the long one mined. Artillery stands under a shield, an airplane comes by. */
const FORTRESS: BaseMap = {
  household: 3,
  altar: 8,
  defence: 3,
  wall: 1131,
  map: [
    '.++w++w++w++++.', // z 7
    '.++++++++++p++.',
    '.+ah++++++++++.',
    '.+++++++++++a+.',
    '.++#++++++++++.',
    '.w+#+.++++++#w.',
    '.++#+.+++++++g.',
    '.g+##########g.', // z 0
    '.++++m+++++++s.',
    '.####+++++####.',
    '.gw+f+++++w+++.',
    '..++++++++.....',
    '.....#+++......',
    '.....++++......',
    '.....+++#......',
    '.....++++......',
    '.....++++......', // z -9
  ],
};

/** The weakest first. */
export const BASE_MAPS = [HUT, HOUSE, FORTRESS];
