/*
 * Measures and cuts pictures with the phone's image manipulator. Both methods first draw the
 * picture within `ROOM`, so the sides that `size` gives are those of this drawing and may be
 * smaller than the file's own.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { pointsOf, type PictureEditor } from './pictureEditor.types';
import { LONGEST_SIDE } from './pictureSize';

const FORMATS: Record<string, SaveFormat | undefined> = {
  'image/png': SaveFormat.PNG,
  'image/webp': SaveFormat.WEBP,
};

const ROOM = { maxWidth: LONGEST_SIDE, maxHeight: LONGEST_SIDE };

export const pictureEditor: PictureEditor = {
  async size(uri) {
    const { width, height } = await ImageManipulator.manipulate(uri, ROOM).renderAsync();
    return { width, height };
  },
  async cut(uri, cut) {
    // Quarter turns become degrees: 3 gives 270.
    const angle = cut.turns * 90;
    const turned = await ImageManipulator.manipulate(uri, ROOM).rotate(angle).renderAsync();
    // The turned picture is rendered before this because the crop is worked out from its sides,
    // which a quarter turn swaps.
    const part = ImageManipulator.manipulate(turned).crop(pointsOf(cut, turned));
    // A type other than PNG or WebP, or none, is saved as JPEG.
    const format = FORMATS[cut.type ?? ''] ?? SaveFormat.JPEG;
    const { width, height, ...saved } = await (
      await part.renderAsync()
    ).saveAsync({ format, compress: cut.quality });
    return { uri: saved.uri, width, height };
  },
};
