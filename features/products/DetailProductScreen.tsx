/*
 * Shows a product with its reviews, and lets the seller share it. The product comes from the
 * store, which other screens use too, so useProductDetail first checks that what is held belongs
 * to this visit and this id, then keeps its own copy for display. The page shows that copy if
 * there is one, else the skeleton, else the failure with a retry. The rating and the dashboard
 * figures load beside it and never hold the page back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderAction } from '../../components/headers/HeaderAction';
import { Bone } from '../../components/list/Bone';
import { LoadFailure } from '../../components/list/LoadFailure';
import { useStaleNotice } from '../../components/notices/useStaleNotice';
import { Page } from '../../components/page/Page';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import type { ScreenProps } from '../../core/navigation/navigation';
import { useOnArrival, useOnLoss } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { tellFailure } from '../../core/state/makeSure';
import type { Outcome } from '../../core/state/outcome';
import { useGetService } from '../../core/state/useGetService';
import { IconShare } from '../../foundation/icons';
import { showClosable } from '../../foundation/notices';
import { COMPANY } from '../../services/company';
import { REVIEWS } from '../../services/reviews';
import { detailProduct, resetState } from './actions';
import { ProductReviews } from './detail/ProductReviews';
import { ProductSections } from './detail/ProductSections';
import { ShareProduct } from './detail/ShareProduct';

/** One of the seller's products as buyers see it. */
export function DetailProduct({ route }: ScreenProps<'detail'>) {
  const id = route.params?.id;
  const { product, failure, retry, rating, figures } = useProductDetail(id);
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
        <LoadFailure message={failure} onRetry={retry} />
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

const tell = (outcome: Outcome) => tellFailure(outcome, showClosable);

/** What the product's page shows, apart from the reviews. */
function useProductDetail(id: string | undefined) {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ detailReducer }) => detailReducer.data);
  const isLoading = useAppSelector(({ detailReducer }) => detailReducer.isLoading);
  // An error without a message becomes an empty string, so that undefined alone means that nothing
  // failed. The page compares with undefined for the same reason: a test for truth would leave the
  // skeleton up forever.
  const failure = useAppSelector(({ detailReducer: { isError, message } }) =>
    isError ? (message ?? '') : undefined,
  );
  const rating = useGetService(REVIEWS.getDetailReview);
  const dashboard = useGetService(COMPANY.getDashboard);

  const reload = () => void dispatch(detailProduct(id));
  const loadAll = () => {
    reload();
    // The page can do without these.
    void rating.load(id).then(tell);
    if (FEATURE_FLAG.API_GET_DASHBOARD) void dashboard.load().then(tell);
  };
  // The reset has to come before the loads, or it could wipe what they have started to record in
  // the store.
  useOnArrival(() => {
    dispatch(resetState());
    loadAll();
  });
  /** The store keeps the product of the last visit until this one is asked for. */
  const [former] = useState(held);
  // Compared by identity with what the store held on the first render, so nothing is found at
  // first: after a visit to A, opening B does not flash A. A product of another id is passed over
  // as well, while one without an _id is taken to be the right one.
  const found = held && held !== former && (held._id ?? id) === id ? held : undefined;
  // Gets reload and not loadAll, so that only the product is asked for again.
  useOnLoss(found !== undefined, isLoading, reload);
  /** What has shown stays while it loads again, and after a failure. */
  const [product, setProduct] = useState(found);
  // Sets state while rendering, which makes React render again at once with the new product. The
  // comparison ends that after one round, and an undefined found leaves the last product in place.
  if (found && found !== product) setProduct(found);
  // Without a product this is undefined, since the page then shows the failure itself.
  useStaleNotice(product && failure);

  return {
    product,
    failure,
    retry: loadAll,
    /** The average of its reviews. */
    rating: rating.state.data.average ?? 0,
    figures: dashboard.state.data.analysis_performance,
  };
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', aspectRatio: 1, borderRadius: 0 },
  texts: { gap: 12, padding: 16 },
  price: { width: 120, height: 20 },
  figures: { width: 200 },
});
