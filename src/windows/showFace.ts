import { type Image, pictures } from '../engine';

const NO_FACE = 'subpkg/tx/tx_1.png';
/** Other players choose the address, so it leads nowhere else. */
const FACE = /^(https?:\/\/|subpkg\/tx\/\w+\.png$)/;

/** Whose face an image is to show; a cell may have gone over to another player when one comes. */
const wanted = new WeakMap<Image, string>();

/** Shows a player's picture. Until it comes, and if it can't be had, everybody has the same face. */
export function showFace(image: Image, address: string) {
  if (wanted.get(image) === address) return;
  wanted.set(image, address);
  image.skin = NO_FACE;
  if (!FACE.test(address)) return;
  pictures.whenLoaded(address, image, () => {
    if (!image.destroyed && wanted.get(image) === address) image.skin = address;
  });
}
