/** The clips of the player's hands. */
export enum AnimationType {
  Stand = 'Stand',
  Run = 'Run',
  Eat = 'Eat',
  Attack1 = 'Attack1',
  Attack2 = 'Attack2',
  Attack3 = 'Attack3',
  Attack4 = 'Attack4',
  Attack5 = 'Attack5',
  Attack6 = 'Attack6',
}
