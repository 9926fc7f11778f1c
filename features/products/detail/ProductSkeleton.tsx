/*
 * Draws grey shapes where the picture, price and texts will be, and tells screen readers that the
 * page is loading.
 */
import { StyleSheet, View } from 'react-native';
import { Bone } from '../../../components/list/Bone';

/** The shape of a product's page, while the product loads. */
export function ProductSkeleton() {
  return (
    <View role="progressbar" aria-label="Memuat">
      <Bone style={styles.picture} />
      <View style={styles.texts}>
        <Bone style={styles.price} />
        <Bone />
        <Bone style={styles.figures} />
      </View>
    </View>
  );
}

/**
 * No height is set for the picture: the ratio of 1 makes it square, 360 high at a width of 360.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: undefined, aspectRatio: 1, borderRadius: 0 },
  texts: { gap: 12, padding: 16 },
  price: { width: 120, height: 20 },
  figures: { width: 200 },
});
