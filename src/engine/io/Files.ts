import { connection } from './connection';
import { fileNames } from './fileNames';

/** ms without a single byte after which a download counts as failed. */
const PATIENCE = 30_000;
const OUTSIDE = /^https?:/;

/** One download, from its first byte on. */
async function download(url: string, arrived?: (bytes: number) => void): Promise<ArrayBuffer> {
  const stop = new AbortController();
  const giveUp = () => stop.abort(new Error(`${url}: no more comes`));
  let limit = setTimeout(giveUp, PATIENCE);
  const waitOn = () => {
    clearTimeout(limit);
    limit = setTimeout(giveUp, PATIENCE);
  };
  try {
    const reply = await fetch(fileNames[url] ?? url, { signal: stop.signal });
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

/** Where the bytes of a file come from; hosts with a file system of their own replace `read`. */
export const files = {
  /** `arrived` hears how many bytes are there so far. */
  read(url: string, arrived?: (bytes: number) => void): Promise<ArrayBuffer> {
    // Another site, as a player's picture may come from, can be gone for good.
    return OUTSIDE.test(url) ? download(url, arrived) : connection.outlast(() => download(url, arrived));
  },

  async readText(url: string): Promise<string> {
    return new TextDecoder().decode(await files.read(url));
  },
};
