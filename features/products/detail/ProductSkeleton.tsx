import { View } from 'react-native';
import { Bone } from '../../../components/list/Bone';
import { makeStyles } from '../../../foundation/theme';

/** The shape of a product's page, while the product loads. */
export function ProductSkeleton() {
  const styles = useStyles();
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

const useStyles = makeStyles(() => ({
  picture: { width: '100%', height: undefined, aspectRatio: 1, borderRadius: 0 },
  texts: { gap: 12, padding: 16 },
  price: { width: 120, height: 20 },
  figures: { width: 200 },
}));
