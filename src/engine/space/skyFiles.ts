import { files } from '../io/Files';

const kept = new Map<string, Promise<ArrayBuffer>>();

/** Reads a file of a sky. They are small and kept, as packs of models are: the next scene needs no network. */
export function readSkyFile(url: string): Promise<ArrayBuffer> {
  let file = kept.get(url);
  if (!file) {
    file = files.read(url);
    kept.set(url, file);
    // A file that failed is asked for again the next time.
    file.catch(() => kept.delete(url));
  }
  return file;
}

export async function readSkyText<Content>(url: string): Promise<Content> {
  return JSON.parse(new TextDecoder().decode(await readSkyFile(url)));
}
