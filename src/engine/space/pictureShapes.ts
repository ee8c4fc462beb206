import {
  type BufferGeometry,
  ClampToEdgeWrapping,
  DoubleSide,
  MeshBasicMaterial,
  PlaneGeometry,
  RepeatWrapping,
  SphereGeometry,
  type Wrapping,
} from 'three';
import { MeshRenderer } from './MeshRenderer';
import { ModelFile } from './ModelFile';
import { Node3D } from './Node3D';
import { PictureTexture } from './PictureTexture';

/** A flat picture that faces +z, unlit. The path is one of the stage's pictures: a file or a part of an atlas. */
export function picturePlane(path: string, width: number, height = width): Node3D {
  return pictureNode(path, new PlaneGeometry(width, height), ClampToEdgeWrapping);
}

/** A sphere with a picture laid around it, unlit, to be seen from inside too. */
export function pictureSphere(path: string, radius: number): Node3D {
  return pictureNode(path, new SphereGeometry(radius, 32, 32), RepeatWrapping);
}

function pictureNode(path: string, geometry: BufferGeometry, wrapping: Wrapping): Node3D {
  const texture = new PictureTexture(path, wrapping);
  const material = new MeshBasicMaterial({
    map: texture,
    transparent: true,
    depthWrite: false,
    side: DoubleSide,
    forceSinglePass: true,
    toneMapped: false,
  });
  // The node and its copies are the only ones to hold these.
  const file = new ModelFile();
  file.geometries.push(geometry);
  file.materials.push(material);
  file.textures.push(texture);
  const node = new Node3D('Picture');
  const renderer = node.addPart(new MeshRenderer(node, geometry, material, null, file));
  renderer.castShadow = false;
  file.release();
  return node;
}
