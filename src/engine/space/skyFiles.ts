import { files } from '../io/Files';
import { KeptFiles } from '../io/KeptFiles';

/** Small, as packs of models are: the next scene needs no network. */
export const skyFiles = new KeptFiles((url) => files.read(url));

export async function readSkyText<Content>(url: string): Promise<Content> {
  return JSON.parse(new TextDecoder().decode(await skyFiles.get(url)));
}
