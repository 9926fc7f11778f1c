import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderAction } from '../../components/headers/HeaderAction';
import { Bone } from '../../components/list/Bone';
import { LoadFailure } from '../../components/list/LoadFailure';
import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { IconShare } from '../../foundation/icons';
import { ProductReviews } from './detail/ProductReviews';
import { ProductSections } from './detail/ProductSections';
import { ShareProduct } from './detail/ShareProduct';
import { useProductDetail } from './detail/useProductDetail';

/** One of the seller's products as buyers see it. */
export function DetailProduct({ route }: ScreenProps<'detail'>) {
  const id = route.params?.id;
  return <Detail key={id} id={id} />;
}

function Detail({ id }: { id?: string }) {
  const { product, failure, reload, rating, figures } = useProductDetail(id);
  const [isSharing, setSharing] = useState(false);
  return (
    <Page
      title="Detail Produk"
      white
      scrolls={false}
      actions={
        product && (
          <HeaderAction title="Bagikan" icon={<IconShare />} onPress={() => setSharing(true)} />
        )
      }
    >
      {product ? (
        <ProductReviews id={id} name={product.name} rating={rating}>
          <ProductSections product={product} rating={rating} figures={figures} />
        </ProductReviews>
      ) : failure === undefined ? (
        <ProductSkeleton />
      ) : (
        <LoadFailure message={failure} onRetry={reload} />
      )}
      {product && (
        <ShareProduct visible={isSharing} product={product} onClose={() => setSharing(false)} />
      )}
    </Page>
  );
}

/** The shape of a product's page, while the product loads. */
function ProductSkeleton() {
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

const styles = StyleSheet.create({
  picture: { width: '100%', height: undefined, aspectRatio: 1, borderRadius: 0 },
  texts: { gap: 12, padding: 16 },
  price: { width: 120, height: 20 },
  figures: { width: 200 },
});
