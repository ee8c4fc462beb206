/** Where the button "前往" of a skin leads. */
export enum SkinFunctionType {
  Task = 0,
  Turn = 1,
  Activity = 2,
  Sign = 3,
  Businessman = 4,
}
