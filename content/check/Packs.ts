import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Glb } from '../../src/engine/space/Glb';
import { ModelOutline } from './ModelOutline';

/** All that the built packs hold, by the paths that the game asks for. */
export class Packs {
  private readonly files = new Set<string>();
  private readonly models = new Map<string, ModelOutline>();

  constructor(private readonly folder: string) {
    if (!existsSync(folder)) throw new Error('The content is not built: npm run content');
    // Read from the disk's lists, which keep upper and lower case apart on every machine.
    for (const entry of readdirSync(folder, { withFileTypes: true, recursive: true })) {
      const path = join(entry.parentPath, entry.name)
        .slice(folder.length + 1)
        .replaceAll('\\', '/');
      if (path.startsWith('.')) continue;
      this.files.add(entry.isDirectory() ? `${path}/` : path);
      if (path.endsWith('.glb')) this.outlineModels(path);
    }
    const atlases = JSON.parse(readFileSync(join(folder, 'subpkg/atlases.json'), 'utf8')) as { frames: object }[];
    for (const { frames } of atlases) for (const frame of Object.keys(frames)) this.files.add(frame);
    for (const path of [...this.files]) {
      for (let end = path.indexOf('/'); end >= 0; end = path.indexOf('/', end + 1))
        this.files.add(path.slice(0, end + 1));
    }
  }

  has(path: string): boolean {
    return this.files.has(path) || this.models.has(path);
  }

  model(path: string): ModelOutline | undefined {
    return this.models.get(path);
  }

  /** Each scene of a file is a model by its own name. */
  private outlineModels(path: string) {
    const glb = new Glb(new Uint8Array(readFileSync(join(this.folder, path))).buffer);
    for (const scene of glb.json.scenes ?? []) {
      this.models.set(path.replace(/[^/]+$/, scene.name ?? ''), new ModelOutline(glb, scene));
    }
  }
}
