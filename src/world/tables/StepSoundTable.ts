/** What a floor sounds like underfoot, by the sound with which it is taken off. */
export const FloorStepTable: Readonly<Record<string, string>> = {
  done_stone: 'step_stone',
  done_wood: 'step_wood',
  done_sand: 'step_sand',
  done_glass: 'step_stone',
};

/** Ruins whose ground is not of stone, and what a step on it sounds like. */
export const RuinStepTable: Readonly<Record<number, string>> = {
  10012: 'step_grass',
  10022: 'step_snow',
  10032: 'step_grass',
  10041: 'step_grass',
  10042: 'step_snow',
  10043: 'step_sand',
};
