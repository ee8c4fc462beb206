import { ImageSource } from 'pixi.js';
import { pictureFiles } from '../space/pictures';
import { pictures } from '../stage/Pictures';
import { host } from './host';

const isPicture = (picture: object): picture is HTMLImageElement => 'src' in picture;

function open(src: string): Promise<HTMLImageElement> {
  return new Promise((done, fail) => {
    const picture = host.createImage();
    const refuse = () => fail(new Error(`Can't show ${src}`));
    picture.onload = () => (isPicture(picture) ? done(picture) : refuse());
    picture.onerror = refuse;
    picture.src = src;
  });
}

// The pictures lie on the device already: there is nothing to fetch ahead.
pictures.fetchAll = async () => {};
pictures.readPicture = async (url) =>
  new ImageSource({ resource: await open(url), alphaMode: 'premultiply-alpha-on-upload' });
pictureFiles.letGo = (picture) => {
  // Hosts keep the pixels of a picture until it shows another one.
  if (picture instanceof Object && isPicture(picture)) Object.assign(picture, { onload() {}, onerror() {}, src: '' });
};

let written = 0;

/** The host opens pictures by their path alone, so one that lies within another file becomes a file for a moment. */
pictureFiles.decode = async (bytes) => {
  const fs = host.getFileSystemManager();
  const filePath = `${host.env.USER_DATA_PATH}/picture${written++}`;
  const data = bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength);
  await new Promise<void>((success, fail) => fs.writeFile({ filePath, data, success, fail }));
  try {
    return await open(filePath);
  } finally {
    fs.unlink({ filePath });
  }
};
