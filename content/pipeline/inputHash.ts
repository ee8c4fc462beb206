/*
 * Boils a list of input paths down to one SHA-1 that changes with the path or the bytes of any
 * file reached. Folders are opened up into files, then imports are followed from a stack until
 * nothing new turns up; a package counts only through its manifest. What was read stays in memory
 * and isn't checked again, so edits made during an instance's life go unnoticed.
 */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

const IMPORT = /\b(?:import|export)\s([\w\s{},*$]*)\bfrom\s*['"]([^'"]+)['"]|\bimport\s*\(?\s*['"]([^'"]+)['"]/g;
/** 'type A' or '{ type A, type B }': nothing of it is left when the program runs. */
const ONLY_TYPES = /^\s*(?:type\s|\{\s*(?:type\s+[\w$]+(?:\s+as\s+[\w$]+)?\s*,?\s*)+\}\s*$)/;

/** Hashes source files and everything that they import. One instance serves a whole build: each file is read once. */
export class InputHasher {
  private readonly files = new Map<string, { hash: string; imports: string[] }>();

  constructor(private readonly root: string) {}

  hash(inputs: string[]): string {
    const reached = new Set<string>();
    const open = inputs.flatMap((input) => this.filesAt(join(this.root, input)));
    for (let file = open.pop(); file !== undefined; file = open.pop()) {
      // Files that import each other would keep the loop going forever without this.
      if (reached.has(file)) continue;
      reached.add(file);
      open.push(...this.read(file).imports);
    }
    const sum = createHash('sha1');
    // Sorting and relative paths keep the sum independent of the order of inputs and of where the
    // project lies.
    for (const file of [...reached].sort()) sum.update(`${relative(this.root, file)} ${this.read(file).hash}\n`);
    return sum.digest('hex');
  }

  private filesAt(path: string): string[] {
    if (!existsSync(path)) throw new Error(`Build input ${relative(this.root, path)} does not exist`);
    if (statSync(path).isFile()) return [path];
    return readdirSync(path).flatMap((name) => this.filesAt(join(path, name)));
  }

  private read(file: string): { hash: string; imports: string[] } {
    let known = this.files.get(file);
    if (!known) {
      const bytes = readFileSync(file);
      const imports = file.endsWith('.ts') ? this.importsOf(file, bytes.toString()) : [];
      known = { hash: createHash('sha1').update(bytes).digest('hex'), imports };
      this.files.set(file, known);
    }
    return known;
  }

  private importsOf(file: string, text: string): string[] {
    return [...text.matchAll(IMPORT)].flatMap(([, things = '', from, alone]) => {
      const name = from ?? alone;
      if (name.startsWith('node:') || ONLY_TYPES.test(things)) return [];
      if (name.startsWith('.')) {
        const path = resolve(dirname(file), name);
        // './save' may mean save.ts or save/index.ts; a bare folder of that name is no file and
        // drops out.
        return [path, `${path}.ts`, `${path}/index.ts`].filter((at) => existsSync(at) && statSync(at).isFile());
      }
      const parts = name.split('/').slice(0, name.startsWith('@') ? 2 : 1);
      const manifest = join(this.root, 'node_modules', ...parts, 'package.json');
      return existsSync(manifest) ? [manifest] : [];
    });
  }
}
