/**
 * Types subset-font's function in two call shapes: with the letters to keep, or with null and
 * keepAllGlyphs set to true.
 */
declare module 'subset-font' {
  type Format = 'woff2' | 'woff' | 'truetype';
  export default function subsetFont(
    font: Buffer,
    text: string,
    options: { targetFormat: Format; noHinting?: boolean; keepAllGlyphs?: false },
  ): Promise<Buffer>;
  export default function subsetFont(
    font: Buffer,
    text: null,
    options: { targetFormat: Format; keepAllGlyphs: true },
  ): Promise<Buffer>;
}
