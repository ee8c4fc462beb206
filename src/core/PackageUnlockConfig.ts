export enum PackagePayKind {
  Gold = 1,
  Video = 2,
  Either = 3,
}

/** The price of growing the backpack once more. */
export interface PackageUnlockInfo {
  Id: number;
  Type: PackagePayKind;
  /** Gold; null where only a video pays. */
  Num: number | null;
}

export class PackageUnlockConfig {
  /** Cells that come at once: from the first number to less than the second. */
  static readonly PackageUnlockRandom = [2, 6] as const;
  static readonly FirstUnlock = 5;

  /** By the cells added so far: six for a video, then ever more gold, which a video spares no longer after the 18th. */
  static readonly PackageUnlockTable: PackageUnlockInfo[] = Array.from({ length: 48 }, (_, added) => {
    const Id = added + 1;
    if (Id <= 6) return { Id, Type: PackagePayKind.Video, Num: null };
    const Num = Math.min(100 + 20 * (Id - 7), 500);
    return { Id, Type: Id <= 18 ? PackagePayKind.Either : PackagePayKind.Gold, Num };
  });
}
