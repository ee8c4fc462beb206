import { type Accessor, Document, Logger, NodeIO } from '@gltf-transform/core';
import { EXTMeshoptCompression, KHRONOS_EXTENSIONS } from '@gltf-transform/extensions';
import { dedup, mergeDocuments, reorder, resample, unpartition } from '@gltf-transform/functions';
import { MeshoptEncoder } from 'meshoptimizer';
import { addShadowShapes } from './shadowShapes';

/** Parts of a cell and of a colour that can be told apart. */
export interface Exactness {
  places: number;
  colors: number;
}

const EXACT: Exactness = { places: 2048, colors: 4096 };

/** Puts model files into one small file, each as a scene of its name. What several of them hold is in it once. */
export async function packModels(files: Record<string, string>, exactness = EXACT): Promise<Uint8Array> {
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
  coarsen(pack, exactness);
  await pack.transform(unpartition(), dedup(), resample(), reorder({ encoder: MeshoptEncoder, target: 'size' }));
  await addShadowShapes(pack);
  pack
    .createExtension(EXTMeshoptCompression)
    .setRequired(true)
    .setEncoderOptions({ method: EXTMeshoptCompression.EncoderMethod.FILTER });
  return io.writeBinary(pack);
}

/** Numbers that end in zeros take less room. */
function coarsen(pack: Document, { places, colors }: Exactness) {
  const change = (accessor: Accessor | null, shorten: (value: number) => number) => {
    const numbers = accessor?.getArray() ?? [];
    for (let i = 0; i < numbers.length; i++) numbers[i] = shorten(numbers[i]);
  };
  for (const primitive of pack
    .getRoot()
    .listMeshes()
    .flatMap((mesh) => mesh.listPrimitives())) {
    change(primitive.getAttribute('POSITION'), (value) => Math.round(value * places) / places);
    change(primitive.getAttribute('COLOR_0'), (value) =>
      value === 65535 ? value : value - (value % (65536 / colors)),
    );
  }
}
