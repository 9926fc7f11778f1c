/*
 * Draws a QRIS picture over a background frame, both fitted whole into a box whose height follows
 * the screen up to a limit.
 */
import { Image, View } from 'react-native';
import { ImageBgQRIS } from '../../foundation/images';
import { makeStyles, normalize } from '../../foundation/theme';
import { FileImage } from '../base/FileImage';

/** The code that a buyer pays by at the counter; `qris` is the address of its picture. */
export function CoverQris({ qris }: { qris?: string }) {
  const styles = useStyles();
  // The frame comes first and is positioned absolutely, so it takes no room in the layout and the
  // code is painted over it.
  return (
    <View style={styles.cover}>
      <Image source={ImageBgQRIS} style={styles.frame} resizeMode="contain" />
      <FileImage
        source={{ uri: qris }}
        style={styles.code}
        resizeMode="contain"
        aria-label="Kode QRIS"
      />
    </View>
  );
}

const useStyles = makeStyles(() => {
  // 185 is the upper limit: a normalized 160 stays 160, while 210 becomes 185. One value serves as
  // width and height, which keeps the code's box square.
  const side = Math.min(normalize(185, 'height'), 185);
  return {
    cover: {
      alignItems: 'center',
      justifyContent: 'flex-end',
      width: '100%',
      height: Math.min(normalize(300, 'height'), 300),
    },
    frame: { position: 'absolute', width: '100%', height: '100%' },
    code: { width: side, height: side, marginBottom: normalize(20, 'height') },
  };
});
