/** Decodes a picture; without a screen there is none to decode for. */
export async function decodePicture(bytes: BlobPart): Promise<ImageBitmap | null> {
  if (typeof createImageBitmap === 'undefined') return null;
  return createImageBitmap(new Blob([bytes]), { premultiplyAlpha: 'none', colorSpaceConversion: 'none' });
}

/** Frees the memory of a decoded picture at once. */
export function letGoOfPicture(picture: unknown) {
  if (typeof ImageBitmap !== 'undefined' && picture instanceof ImageBitmap) picture.close();
}
