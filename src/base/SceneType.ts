export enum SceneType {
  Null = 0,
  SpaceArea = 1,
  Create = 2,
  Transcript = 3,
  Challenge = 4,
}
