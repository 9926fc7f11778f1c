import { View } from 'react-native';
import { SafeImage } from '../../../components/base/SafeImage';
import { Carousel } from '../../../components/cards/Carousel';
import { VideoPreview } from '../../../components/media/VideoPreview';
import { useVideoFrame } from '../../../components/media/useVideoFrame';
import { centred, makeStyles } from '../../../foundation/theme';
import type { ProductAsset } from '../../../services/types/product';

/** A product's pictures and videos, one per page. A video plays while its page shows. */
export function ImageCarousel({ data }: { data: readonly ProductAsset[] }) {
  const styles = useStyles();
  // Without any the placeholder keeps their place.
  if (data.length === 0) return <SafeImage style={styles.none} />;
  return (
    <Carousel
      data={data}
      renderPage={({ type, asset_ref }, width, isShown) =>
        type === 'image' ? (
          <SafeImage
            source={{ uri: asset_ref }}
            resizeMode="contain"
            style={{ width, height: width }}
          />
        ) : (
          <View style={[styles.film, { width, height: width }]}>
            {isShown && <ProductVideo uri={asset_ref} />}
          </View>
        )
      }
    />
  );
}

/** With a picture of its own in place of the first, which often is black. */
export function ProductVideo({ uri }: { uri?: string }) {
  return <VideoPreview uri={uri} poster={useVideoFrame(uri)} />;
}

const useStyles = makeStyles((c) => ({
  none: { width: '100%', height: 'auto', aspectRatio: 1 },
  film: { ...centred, backgroundColor: c.containerInactive },
}));
