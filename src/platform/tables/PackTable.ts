import { BuildConfig } from '../../base/BuildConfig';

export interface Pack {
  /** What it unpacks to. */
  folder: string;
  /** With its number: another version's is another pack. */
  name: string;
  zips: string[];
}

const pack = (folder: string, version: number, zips: number): Pack => ({
  folder,
  name: `${folder}${version}`,
  zips: Array.from({ length: zips }, (_, i) => `${folder}${version}-${i + 1}`),
});

/** The two packs with all pictures, sounds and models. A zip has a minute to arrive on some hosts, so none is large. */
export const PackTable = {
  subpkg: pack('subpkg', BuildConfig.subpkgVersion, 4),
  Resources: pack('Resources', BuildConfig.ResourcesVersion, 3),
};
