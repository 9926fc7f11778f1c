/*
 * Turns a product's media into square pages as wide as the window, with one press handler for all
 * of them.
 */
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';
import { Carousel } from './Carousel';

type MediaItem = { type?: string; asset_ref?: string };
type CarouselImageProductProps = { data?: readonly MediaItem[]; onPress?: () => void };

const NO_ITEMS: readonly MediaItem[] = [];

/** A product's pictures, one per page; its videos are left out. */
export function CarouselImageProduct({ data = NO_ITEMS, onPress }: CarouselImageProductProps) {
  // Filtering comes before `Carousel`, whose badge counts the items it receives: a video and two
  // images give "1/2". An item without a `type` is dropped too.
  return (
    <Carousel
      data={data.filter(({ type }) => type === 'image')}
      renderPage={({ asset_ref }, width) => (
        <Press onPress={onPress} aria-label="Foto produk" style={{ width }}>
          <FileImage
            source={{ uri: asset_ref }}
            resizeMode="contain"
            style={{ width, height: width }}
          />
        </Press>
      )}
    />
  );
}
