/** The short guides that follow the opening. */
export class SubGuideManager {
  /** State and step of each. */
  declare static GuideST: [state: number, step: number][];
}
