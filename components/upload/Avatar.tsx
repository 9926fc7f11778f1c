/*
 * Shows a picture in a circle and remembers which address failed to load, so that the drawing
 * takes its place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefaultProfile } from '../../foundation/images';
import { FileImage } from '../base/FileImage';

const SIZE = 75;

/** A small picture, round; a drawing where there is none or it can't be loaded. */
export function Avatar({ uri }: { uri?: string }) {
  // Holds the failed address and not a flag, so a new `uri` gets its own try without a reset.
  const [failed, setFailed] = useState<string>();
  return (
    <View style={styles.circle}>
      {!uri || uri === failed ? (
        <DefaultProfile width={SIZE} height={SIZE} />
      ) : (
        <FileImage source={{ uri }} style={styles.picture} onError={() => setFailed(uri)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { flexShrink: 0, overflow: 'hidden', width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  picture: { width: SIZE, height: SIZE },
});
