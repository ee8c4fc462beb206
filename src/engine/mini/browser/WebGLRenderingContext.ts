/** No context is one of these: the game draws with WebGL 2 alone. */
export class WebGLRenderingContext {}
