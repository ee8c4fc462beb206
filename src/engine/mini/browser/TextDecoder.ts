/** Letters that are put together at a time. */
const BATCH = 4096;

/** Reads UTF-8. */
export class TextDecoder {
  decode(bytes: ArrayBuffer | ArrayBufferView = new ArrayBuffer(0)): string {
    const view = ArrayBuffer.isView(bytes)
      ? new Uint8Array(bytes.buffer, bytes.byteOffset, bytes.byteLength)
      : new Uint8Array(bytes);
    let text = '';
    let codes: number[] = [];
    for (let i = 0; i < view.length; ) {
      const first = view[i++];
      const more = first < 0x80 ? 0 : first < 0xe0 ? 1 : first < 0xf0 ? 2 : 3;
      let code = more === 0 ? first : first & (0x3f >> more);
      for (let left = more; left > 0; left--) code = (code << 6) | (view[i++] & 0x3f);
      // Others may send anything.
      codes.push(code > 0x10ffff ? 0xfffd : code);
      if (codes.length === BATCH) {
        text += String.fromCodePoint(...codes);
        codes = [];
      }
    }
    return text + String.fromCodePoint(...codes);
  }
}
