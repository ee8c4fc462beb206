import { files } from '../io/Files';
import { Glb } from './Glb';
import type { ModelFile } from './ModelFile';
import { readModel } from './readModel';

/** ms for which models may be read until the screen gets its turn. */
const BREATH = 8;
let breathUntil = 0;

async function breathe() {
  if (performance.now() < breathUntil) return;
  await new Promise((next) => setTimeout(next));
  breathUntil = performance.now() + BREATH;
}

/** A file with many models. It is kept, since scenes come and go: the next one needs no network. */
class ModelPack {
  /** How much of it is here, from 0 to 1. */
  arrived = 0;
  private readonly glb: Promise<Glb>;
  private readers = 0;

  constructor(url: string, size: number) {
    const hear = (bytes: number) => {
      this.arrived = bytes / size;
    };
    this.glb = files.read(url, hear).then((bytes) => new Glb(bytes));
  }

  async read(name: string): Promise<ModelFile> {
    const glb = await this.glb;
    this.readers++;
    await breathe();
    try {
      return await readModel(glb, name);
    } finally {
      this.readers--;
      if (this.readers === 0) glb.rest();
    }
  }
}

/** A folder of models, which lie together in packs; `packs.json` tells where. */
export class ModelFolder {
  private contents: Promise<Record<string, { size: number; models: string[] }>> | undefined;
  private readonly packs = new Map<string, ModelPack>();
  /** By the names of their models. */
  private readonly packsOf = new Map<string, ModelPack>();

  constructor(private readonly url: string) {}

  async read(name: string): Promise<ModelFile> {
    const pack = await this.open(name);
    try {
      return await pack.read(name);
    } catch (fault) {
      // A pack that failed is asked for again the next time. The others stay, as they may be needed without a network.
      for (const [file, one] of this.packs) if (one === pack) this.packs.delete(file);
      throw fault;
    }
  }

  /** How much of a model is here, from 0 to 1. */
  arrived(name: string): number {
    return this.packsOf.get(name)?.arrived ?? 0;
  }

  private async open(name: string): Promise<ModelPack> {
    this.contents ??= files.readText(`${this.url}packs.json`).then(JSON.parse);
    const contents = await this.contents.catch((fault) => {
      this.contents = undefined;
      throw fault;
    });
    const entry = Object.entries(contents).find(([, { models }]) => models.includes(name));
    if (!entry) throw new Error(`No pack holds ${name}`);
    const [file, { size }] = entry;
    const pack = this.packs.get(file) ?? new ModelPack(`${this.url}${file}.glb`, size);
    this.packs.set(file, pack);
    this.packsOf.set(name, pack);
    return pack;
  }
}
