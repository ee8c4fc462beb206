/** The claims that are paid for by a video, and each fifth time by sharing. */
export enum ReceiveKind {
  Task = 0,
  Clearance = 1,
  GoTranscript = 2,
  TurnTable = 3,
  Shop = 4,
}
