import { type Accessor, Document, Logger, NodeIO } from '@gltf-transform/core';
import { EXTMeshoptCompression, KHRONOS_EXTENSIONS } from '@gltf-transform/extensions';
import { dedup, mergeDocuments, reorder, resample, unpartition } from '@gltf-transform/functions';
import { MeshoptEncoder } from 'meshoptimizer';
import { addShadowShapes } from './shadowShapes';

/** Places are exact to half a thousandth of a cell, colours to a four thousandth part. */
const STEPS_OF_PLACES = 2048;
const STEPS_OF_COLORS = 16;

/** Puts model files into one small file, each as a scene of its name. What several of them hold is in it once. */
export async function packModels(files: Record<string, string>): Promise<Uint8Array> {
  await MeshoptEncoder.ready;
  const io = new NodeIO()
    .registerExtensions([EXTMeshoptCompression, ...KHRONOS_EXTENSIONS])
    .registerDependencies({ 'meshopt.encoder': MeshoptEncoder });
  const pack = new Document().setLogger(new Logger(Logger.Verbosity.WARN));
  for (const [name, file] of Object.entries(files)) {
    const model = await io.read(file);
    model.getRoot().listScenes()[0].setName(name);
    mergeDocuments(pack, model);
  }
  coarsen(pack);
  await pack.transform(unpartition(), dedup(), resample(), reorder({ encoder: MeshoptEncoder, target: 'size' }));
  await addShadowShapes(pack);
  pack
    .createExtension(EXTMeshoptCompression)
    .setRequired(true)
    .setEncoderOptions({ method: EXTMeshoptCompression.EncoderMethod.FILTER });
  return io.writeBinary(pack);
}

/** Numbers that end in zeros take less room. */
function coarsen(pack: Document) {
  const change = (accessor: Accessor | null, shorten: (value: number) => number) => {
    const numbers = accessor?.getArray() ?? [];
    for (let i = 0; i < numbers.length; i++) numbers[i] = shorten(numbers[i]);
  };
  for (const primitive of pack
    .getRoot()
    .listMeshes()
    .flatMap((mesh) => mesh.listPrimitives())) {
    change(primitive.getAttribute('POSITION'), (value) => Math.round(value * STEPS_OF_PLACES) / STEPS_OF_PLACES);
    change(primitive.getAttribute('COLOR_0'), (value) => (value === 65535 ? value : value - (value % STEPS_OF_COLORS)));
  }
}
