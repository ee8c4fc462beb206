// Lets phones run a library's program whose browsers are older than its compiler expects.
import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { promisify } from 'node:util';
import { root } from './prepare.mjs';

const TOOL = resolve(root, 'node_modules/binaryen/bin/wasm-opt');
const CHANGES = [
  '--enable-bulk-memory',
  '--enable-nontrapping-float-to-int',
  '--enable-sign-ext',
  '--enable-mutable-globals',
  // iPhones before iOS 15 know none of these.
  '--llvm-memory-copy-fill-lowering',
  '--llvm-nontrapping-fptoint-lowering',
  '--signext-lowering',
  // Nobody uses them, and WeChat's iPhones refuse a program that has them.
  '--remove-exports=__abort_handler',
  '--remove-exports=__instance_terminated',
];

/** The program of a file with what all phones know alone. It is made once, and kept until the library changes. */
export async function forPhones(file) {
  const hash = createHash('sha1').update(readFileSync(file)).update(CHANGES.join()).digest('hex');
  const kept = resolve(root, `build/cache/programs/${hash}.wasm`);
  if (!existsSync(kept)) {
    mkdirSync(dirname(kept), { recursive: true });
    const made = `${kept}.${process.pid}`;
    await promisify(execFile)(process.execPath, [TOOL, file, '-o', made, ...CHANGES]);
    renameSync(made, kept);
  }
  return readFileSync(kept);
}
