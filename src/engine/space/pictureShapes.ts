import { DOMAdapter, type ICanvas, type Texture as StageTexture } from 'pixi.js';
import {
  type BufferGeometry,
  ClampToEdgeWrapping,
  DoubleSide,
  MeshBasicMaterial,
  PlaneGeometry,
  RepeatWrapping,
  SphereGeometry,
  SRGBColorSpace,
  Texture,
  type Wrapping,
} from 'three';
import { pictures } from '../stage/Pictures';
import { MeshRenderer } from './MeshRenderer';
import { ModelFile } from './ModelFile';
import { Node3D } from './Node3D';

/** A flat picture that faces +z, unlit. The path is one of the stage's pictures: a file or a part of an atlas. */
export function picturePlane(path: string, width: number, height = width): Node3D {
  return pictureNode(path, new PlaneGeometry(width, height), ClampToEdgeWrapping);
}

/** A sphere with a picture laid around it, unlit, to be seen from inside too. */
export function pictureSphere(path: string, radius: number): Node3D {
  return pictureNode(path, new SphereGeometry(radius, 32, 32), RepeatWrapping);
}

function pictureNode(path: string, geometry: BufferGeometry, wrapping: Wrapping): Node3D {
  // Without an image it is see-through.
  const texture = new Texture<ICanvas | null>(null);
  texture.colorSpace = SRGBColorSpace;
  texture.wrapS = wrapping;
  texture.wrapT = wrapping;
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
  pictures.whenLoaded(path, texture, (picture) => {
    texture.image = cutOut(picture);
    texture.needsUpdate = true;
  });
  return node;
}

function cutOut({ source, frame }: StageTexture): ICanvas {
  const { x, y, width, height } = frame;
  const canvas = DOMAdapter.get().createCanvas(Math.ceil(width), Math.ceil(height));
  canvas.getContext('2d')?.drawImage(source.resource, x, y, width, height, 0, 0, width, height);
  return canvas;
}
