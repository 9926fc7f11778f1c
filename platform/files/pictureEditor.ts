/*
 * Measures and cuts pictures by decoding them into bitmaps. A cut is placed in the picture as
 * already turned, drawn, and held as a new file.
 */
import { files } from './files';
import { holdFile } from './heldFiles';
import { pointsOf, type PictureEditor } from './pictureEditor.types';
import { drawn } from './pictures';

const open = async (uri: string) => createImageBitmap(await files.read(uri));

export const pictureEditor: PictureEditor = {
  async size(uri) {
    const { width, height } = await open(uri);
    return { width, height };
  },
  async cut(uri, cut) {
    const picture = await open(uri);
    const isLying = cut.turns % 2 === 1;
    const turned = {
      width: isLying ? picture.height : picture.width,
      height: isLying ? picture.width : picture.height,
    };
    const { originX, originY, width, height } = pointsOf(cut, turned);
    const save = drawn(width, height, (on) => {
      // The turn goes about the picture's middle, so the origin moves there first: 300 by 400 once
      // turned, cut from 30, 40, puts it at 120, 160.
      on.translate(turned.width / 2 - originX, turned.height / 2 - originY);
      on.rotate((cut.turns * Math.PI) / 2);
      on.drawImage(picture, -picture.width / 2, -picture.height / 2);
    });
    return { uri: holdFile(await save(cut.type, cut.quality)), width, height };
  },
};
