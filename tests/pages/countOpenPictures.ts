/** Has the browser count the pictures that it opens from now on. Answers how much room those take that are open, in MB. */
export function countOpenPictures(): () => number {
  const { createImageBitmap } = window;
  const { close } = ImageBitmap.prototype;
  const open = new Map<ImageBitmap, number>();
  const counted = async (...given: unknown[]) => {
    const bitmap: ImageBitmap = await Reflect.apply(createImageBitmap, window, given);
    open.set(bitmap, (bitmap.width * bitmap.height * 4) / 1e6);
    return bitmap;
  };
  Object.assign(window, { createImageBitmap: counted });
  ImageBitmap.prototype.close = function () {
    open.delete(this);
    close.call(this);
  };
  return () => [...open.values()].reduce((sum, size) => sum + size, 0);
}
