/** The shape within which an emitter's particles begin. */
export enum EmitterType {
  Rect = 0,
  Circle = 1,
}
