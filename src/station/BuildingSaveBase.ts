import type { BuildingInfo } from './BuildingInfo';

/** Holds the records of one base. */
export abstract class BuildingSaveBase {
  abstract BuildingInfos: BuildingInfo[];

  PushInfo(info: BuildingInfo) {
    this.BuildingInfos.push(info);
  }

  /** Keeps what has changed in a record. */
  ChangeInfo(_info: BuildingInfo) {}

  /** Removes this very record, not one that is equal to it. */
  RemoveInfo(info: BuildingInfo) {
    const index = this.BuildingInfos.indexOf(info);
    if (index < 0) console.error('No such building record', info);
    else this.BuildingInfos.splice(index, 1);
  }
}
