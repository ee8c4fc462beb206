/** The hosts' contexts have no class to ask for. */
export const WebGL2RenderingContext = {
  [Symbol.hasInstance]: (context: object) => 'texStorage2D' in context,
};
