export enum ChooseRoleAnimState {
  None = 0,
  Stand = 1,
  Run = 2,
}
