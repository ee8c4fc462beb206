/** What a ruin is built from. */
export interface TranscriptSceneInfo {
  Id: number;
  /** The scene file. */
  Url: string;
}

const ruins = (n: number) => `Resources/Conventional/Ruins${n}`;

// biome-ignore format: a row a line
export const TranscriptSceneTable: TranscriptSceneInfo[] = [
  { Id: 100011, Url: ruins(5) },
  { Id: 10001, Url: ruins(5) },
  { Id: 10011, Url: ruins(1) },
  { Id: 10012, Url: ruins(4) },
  { Id: 10021, Url: ruins(3) },
  { Id: 10022, Url: ruins(2) },
  { Id: 10031, Url: ruins(5) },
  { Id: 10032, Url: ruins(6) },
  { Id: 10033, Url: ruins(1) },
  { Id: 10041, Url: ruins(3) },
  { Id: 10042, Url: ruins(2) },
  { Id: 10043, Url: ruins(6) },
  { Id: 20001, Url: ruins(7) },
];
