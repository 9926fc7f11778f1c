/*
 * Lays out a picture of fixed size with whatever children the caller passes to its right, as the
 * sale card and the sale's detail lines do.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { SafeImage } from '../base/SafeImage';

type ProductLineProps = { picture?: string | null; children?: ReactNode };

/** A product's picture with its texts beside it. */
export function ProductLine({ picture, children }: ProductLineProps) {
  const styles = useStyles();
  // A null picture becomes undefined, so `uri` is a text or absent.
  return (
    <View style={styles.line}>
      <SafeImage source={{ uri: picture ?? undefined }} style={styles.picture} />
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width left over after 60 for the picture and 12 for the gap, so
 * long names wrap.
 */
const useStyles = makeStyles((c) => ({
  line: { flexDirection: 'row', gap: 12 },
  picture: { width: 60, height: 60, borderRadius: 4, backgroundColor: c.containerInactive },
  texts: { flex: 1, gap: 2 },
}));
