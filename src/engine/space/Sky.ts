import { CubeTexture, SRGBColorSpace } from 'three';
import { letGoOfPicture } from './pictures';

/** The six pictures of a sky. */
export class SkyCube extends CubeTexture {
  destroyed = false;

  constructor(pictures: TexImageSource[]) {
    super(pictures);
    this.colorSpace = SRGBColorSpace;
    this.needsUpdate = pictures.length > 0;
  }

  override dispose() {
    this.destroyed = true;
    this.images.forEach(letGoOfPicture);
    super.dispose();
  }
}

/** What is to be seen behind a scene. The pictures may be freed and put back while the scene stands. */
export class Sky {
  constructor(
    readonly url: string,
    public cube: SkyCube | null,
  ) {}
}
