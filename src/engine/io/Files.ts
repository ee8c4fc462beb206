import { connection } from './connection';
import { siteFiles } from './siteFiles';

/** ms without a single byte after which a download counts as failed. */
const PATIENCE = 30_000;
const OUTSIDE = /^https?:/;

type Hear = (bytes: number) => void;

/** The line stands, but nothing comes through it. */
class Silence extends Error {}

/** One download, from its first byte on. */
async function fetchFile(url: string, cache: RequestCache, arrived?: Hear): Promise<ArrayBuffer> {
  const stop = new AbortController();
  const giveUp = () => stop.abort(new Silence(`${url}: no more comes`));
  let limit = setTimeout(giveUp, PATIENCE);
  const waitOn = () => {
    clearTimeout(limit);
    limit = setTimeout(giveUp, PATIENCE);
  };
  try {
    const reply = await fetch(url, { cache, signal: stop.signal });
    connection.isLost = false;
    if (!reply.ok) throw new Error(`${url}: ${reply.status}`);
    const parts: BlobPart[] = [];
    let size = 0;
    const reader = reply.body?.getReader();
    for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
      parts.push(part.value);
      size += part.value.length;
      arrived?.(size);
      waitOn();
    }
    return await new Blob(parts).arrayBuffer();
  } finally {
    clearTimeout(limit);
  }
}

/**
 * Browsers keep a file for as long as a year, and so they keep one that was missing or cut off while a version was being
 * uploaded. What can't be right is fetched once more, past what they have kept.
 */
async function download(path: string, arrived?: Hear, length?: number): Promise<ArrayBuffer> {
  const { name = path, size = length } = siteFiles[path] ?? {};
  try {
    const file = await fetchFile(name, 'default', arrived);
    if (size === undefined || file.byteLength === size) return file;
  } catch (fault) {
    if (fault instanceof Silence) throw fault;
  }
  return fetchFile(name, 'reload', arrived);
}

/** Where the bytes of a file come from; hosts with a file system of their own replace `read`. */
export const files = {
  /** `arrived` hears how many bytes are there so far. The length is for files that the build doesn't name. */
  read(url: string, arrived?: Hear, length?: number): Promise<ArrayBuffer> {
    const load = () => download(url, arrived, length);
    // Another site, as a player's picture may come from, can be gone for good.
    return OUTSIDE.test(url) ? load() : connection.outlast(load);
  },

  async readText(url: string): Promise<string> {
    return new TextDecoder().decode(await files.read(url));
  },
};
