/** How far the exploration of an area has come. */
export enum ProbeState {
  Lock = 0,
  Unlock = 1,
  Probeing = 2,
  ProbeComplete = 3,
}
