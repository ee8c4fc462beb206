import { DOMAdapter, type ICanvas, type Texture as StageTexture } from 'pixi.js';
import { SRGBColorSpace, Texture, type Wrapping } from 'three';
import { pictures } from '../stage/Pictures';
import { cardPictures } from './cardPictures';

/** One of the stage's pictures, for the space. It is see-through until it has come. */
export class PictureTexture extends Texture<ICanvas | null> {
  constructor(
    private readonly path: string,
    wrapping: Wrapping,
  ) {
    super(null);
    this.colorSpace = SRGBColorSpace;
    this.wrapS = wrapping;
    this.wrapT = wrapping;
    this.onUpdate = () => {
      this.image = null;
    };
    cardPictures.add(this);
    this.fill();
  }

  fill() {
    const { path } = this;
    this.version = 0;
    pictures.whenLoaded(path, this, (picture) => {
      this.image = cutOut(picture);
      this.needsUpdate = true;
      // The stage has no use for a file that was made for the space.
      if (picture.noFrame) pictures.close([path]);
    });
  }

  override dispose() {
    cardPictures.delete(this);
    pictures.forget(this.path, this);
    super.dispose();
  }
}

function cutOut({ source, frame }: StageTexture): ICanvas {
  const { x, y, width, height } = frame;
  const canvas = DOMAdapter.get().createCanvas(Math.ceil(width), Math.ceil(height));
  canvas.getContext('2d')?.drawImage(source.resource, x, y, width, height, 0, 0, width, height);
  return canvas;
}
