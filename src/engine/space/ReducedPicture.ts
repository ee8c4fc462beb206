import {
  Camera,
  Mesh,
  NoBlending,
  PlaneGeometry,
  ShaderMaterial,
  SRGBColorSpace,
  Vector2,
  type WebGLRenderer,
  WebGLRenderTarget,
} from 'three';

const vertexShader = `
varying vec2 place;
void main() {
  place = uv;
  gl_Position = vec4(position.xy, 0.0, 1.0);
}`;
const fragmentShader = `
uniform sampler2D picture;
varying vec2 place;
void main() {
  gl_FragColor = texture2D(picture, place);
}`;
const size = new Vector2();

/** A picture with fewer pixels than the canvas, which is then laid over all of it. */
export class ReducedPicture {
  private readonly target = new WebGLRenderTarget(1, 1, {
    samples: 4,
    internalFormat: 'RGBA8',
    colorSpace: SRGBColorSpace,
  });
  private readonly cover = new Mesh(
    new PlaneGeometry(2, 2),
    new ShaderMaterial({
      uniforms: { picture: { value: this.target.texture } },
      vertexShader,
      fragmentShader,
      blending: NoBlending,
      depthTest: false,
      depthWrite: false,
    }),
  );
  private readonly eye = new Camera();

  constructor() {
    this.cover.frustumCulled = false;
    // Else the library leaves out what it does to colours on the canvas.
    Object.assign(this.target, { isXRRenderTarget: true });
  }

  /** `share` of the canvas's pixels, along each edge. */
  draw(webgl: WebGLRenderer, share: number, draw: () => void) {
    const pixels = webgl.getDrawingBufferSize(size).multiplyScalar(share).round();
    this.target.setSize(pixels.width, pixels.height);
    webgl.setRenderTarget(this.target);
    webgl.clear();
    draw();
    webgl.setRenderTarget(null);
    const { width, height } = webgl.getSize(size);
    webgl.setViewport(0, 0, width, height);
    webgl.render(this.cover, this.eye);
  }
}
