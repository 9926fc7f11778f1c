/*
 * Makes the whole product page one scrolling list: the caller's sections and the review summary
 * form its header, and the reviews are its rows. The list state comes from useList, which is told
 * how to load a page, where the rows are in an answer and what counts as a refusal. The number of
 * reviews is taken from the same answers, while the average comes from the caller.
 */
import { useState, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { BadgeStar } from '../../../components/badges/BadgeStar';
import { FileImage } from '../../../components/base/FileImage';
import { FoldingText } from '../../../components/base/FoldingText';
import { Press } from '../../../components/base/Press';
import { AppList } from '../../../components/list/AppList';
import { EmptyList } from '../../../components/list/EmptyList';
import { useNav } from '../../../core/navigation/navigation';
import { lacksSuccess } from '../../../core/state/refusals';
import { useList } from '../../../core/state/useList';
import { fileUrl } from '../../../foundation/files';
import { lineAbove, makeStyles, row } from '../../../foundation/theme';
import { VideoPlayer } from '../../../platform/files/VideoPlayer';
import { REVIEWS } from '../../../services/reviews';
import type { ProductReview } from '../../../services/types/review';
import { Rating } from './ProductHead';

type ProductReviewsProps = {
  id?: string;
  name?: string;
  /** The average of them all. */
  rating: number;
  /** What is above the reviews. */
  children: ReactNode;
};

/** The page as one list, whose rows are the reviews: they load as the seller scrolls down. */
export function ProductReviews({ id, name, rating, children }: ProductReviewsProps) {
  const nav = useNav();
  const styles = useStyles();
  // Reads 0 until the first answer arrives.
  const [total, setTotal] = useState(0);
  // The list asks for ten reviews at a time. With 12 reviews, page 1 brings ten rows and page 2
  // the other two.
  const list = useList({
    load: (query) => REVIEWS.getDetailReviews(id, query),
    query: { limit: 10 },
    // In an answer the field `rating` holds the array of reviews. It hides the prop of the same
    // name, which is the average as a number.
    rows: ({ rating }) => rating,
    refused: lacksSuccess,
    // The paginator counts all reviews and not just those loaded, so the summary can say "12
    // Ulasan" while ten are in the list. Without a paginator it falls back to 0.
    onAnswer: ({ paginator }) => setTotal(paginator?.itemCount ?? 0),
  });
  // The route takes plain strings, so a missing id or name is passed as an empty one.
  const seeAll = () =>
    nav.navigate('detailReview', { productId: id ?? '', productName: name ?? '' });
  // The list's props are spread first, so that those written after them win. That is how
  // `onRefresh={undefined}` removes a refresh handler the list may bring; moving the spread down
  // would undo it. The children sit in the header because a second vertical scroller around the
  // list would defeat its loading on scroll.
  return (
    <AppList
      {...list}
      testID="product"
      onRefresh={undefined}
      renderItem={({ item }) => <Review review={item} />}
      contentContainerStyle={styles.page}
      ListHeaderComponent={
        <>
          {children}
          <View style={styles.head}>
            <View style={styles.row}>
              <Text style={styles.title}>Review</Text>
              <Press style={styles.button} onPress={seeAll}>
                <Text style={styles.link}>Lihat Semua</Text>
              </Press>
            </View>
            <View style={styles.summary}>
              <Rating average={rating} />
              <Text style={styles.count}>{total} Ulasan</Text>
            </View>
          </View>
        </>
      }
      empty={<EmptyList title="Belum ada ulasan." />}
    />
  );
}

/**
 * One row of the list. Media without the type 'video' are drawn as pictures, and a review without
 * media leaves out their box, so that no gap appears above the stars. The index is enough as a key
 * because the media of a review are not reordered here.
 */
function Review({ review: { assets = [], rating, review } }: { review: ProductReview }) {
  const styles = useStyles();
  return (
    <View style={styles.review}>
      {assets.length > 0 && (
        <View style={styles.media}>
          {assets.map(({ type, asset_ref = '' }, index) =>
            type === 'video' ? (
              <VideoPlayer key={index} uri={fileUrl(asset_ref)} style={styles.picture} />
            ) : (
              <FileImage key={index} source={{ uri: asset_ref }} style={styles.picture} />
            ),
          )}
        </View>
      )}
      <BadgeStar rate={rating} size="md" />
      <FoldingText more="Selengkapnya" less="Lebih sedikit">
        {review}
      </FoldingText>
    </View>
  );
}

/**
 * The page itself has no padding or gap, since its sections and the reviews bring their own. The
 * link's button is at least 44 high to be easy to touch, though its text is small.
 */
const useStyles = makeStyles((c, text) => ({
  page: { gap: 0, padding: 0 },
  head: { gap: 4, paddingHorizontal: 16, paddingVertical: 8 },
  row: { ...row, justifyContent: 'space-between' },
  title: text.bold16,
  button: { justifyContent: 'center', minHeight: 44 },
  link: { ...text.bold12, color: c.secondary },
  summary: { ...row, gap: 8 },
  count: text.regular12,
  review: { ...lineAbove(c), gap: 8, marginHorizontal: 16, paddingVertical: 12 },
  media: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  picture: { width: 54, height: 54, borderRadius: 8, overflow: 'hidden' },
}));
