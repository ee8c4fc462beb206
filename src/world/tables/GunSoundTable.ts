/** What guns are heard with, by their rows of the weapon table, whose own column gives them the sound of fists. */
export const GunSoundTable: Readonly<Record<number, string>> = {
  5014: 'hg_fire',
  5015: 'rf_fire',
  5016: 'mg_fire',
};
