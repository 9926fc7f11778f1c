/*
 * Lists the reviews of one product below a summary and a row of star filters. useFilteredList owns
 * the chosen filter and the rows: a chip calls filter, the hook loads with the resulting query,
 * and onAnswer picks the count out of the reply. The summary is loaded separately by useSummary,
 * so either can fail while the other has arrived.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { BadgeStar } from '../../components/badges/BadgeStar';
import { FoldingText } from '../../components/base/FoldingText';
import { HeaderComponent } from '../../components/headers/HeaderComponent';
import { Bone } from '../../components/list/Bone';
import { EmptyList } from '../../components/list/EmptyList';
import { NoneFound } from '../../components/list/NoneFound';
import { ListPage } from '../../components/page/ListPage';
import { useChosenInView } from '../../components/tabs/useChosenInView';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { setFullDate } from '../../foundation/dates';
import { lineAbove, lineBelow, makeStyles } from '../../foundation/theme';
import { REVIEWS } from '../../services/reviews';
import type { ProductReview } from '../../services/types/review';
import { Chip } from './Chip';
import { Summary, useSummary } from './detail/Summary';
import { useFilteredList } from './useFilteredList';

/**
 * An undefined rating stands for reviews with any number of stars.
 */
type Search = { rating: number | undefined };

/** What buyers say of one product. */
export function DetailReview({ route }: ScreenProps<'detailReview'>) {
  // The route may come without parameters. Then there is no product to load, and the title falls
  // back to 'Detail Ulasan'.
  const { productId, productName } = route.params ?? {};
  const nav = useNav();
  const styles = useStyles();
  const { summary, loadSummary } = useSummary(productId);
  // Taken from the reply's paginator and not from the rows, which may be only the pages loaded so
  // far.
  const [count, setCount] = useState(0);
  const { filters, filter, list } = useFilteredList<Search, ProductReview>({
    load: productId ? (query) => REVIEWS.getDetailReviews(productId, query) : undefined,
    // A reply without a paginator sets 0, so the count of an earlier filter doesn't linger.
    onAnswer: ({ paginator }) => setCount(paginator?.itemCount ?? 0),
  });
  // The chips for 5 to 1 stars are the ones that get a place. 0 stands for 'Semua Ulasan' and
  // matches none of them.
  const { row, place } = useChosenInView(filters.rating ?? 0);
  // The count line is hidden while there are no rows, whether they are still to come or none were
  // found.
  const hasRows = Boolean(list.data?.length);
  // The props after the spread win over those from the hook: pulling to refresh is switched off,
  // and the retry is replaced by one that does more. Moving the spread below them would undo both.
  return (
    <ListPage
      {...list}
      testID="reviews"
      header={
        <HeaderComponent nav={nav} title={productName || 'Detail Ulasan'} numberOfLines={1} />
      }
      onRefresh={undefined}
      onRetry={() => {
        // While the list has failed and the summary has no data, the summary isn't drawn and can't
        // offer a retry, so this one has to reload it as well.
        list.onRetry();
        loadSummary();
      }}
      style={styles.list}
      contentContainerStyle={styles.page}
      ListHeaderComponent={
        <>
          {/* The list's own "Coba Lagi" asks for both. */}
          {(list.failure === undefined || summary.data) && <Summary {...summary} />}
          <ScrollView
            {...row}
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.bar}
            contentContainerStyle={styles.chips}
          >
            <Chip
              label="Semua Ulasan"
              isActive={!filters.rating}
              onPress={() => filter({ rating: undefined })}
            />
            {[5, 4, 3, 2, 1].map((stars) => (
              <Chip
                key={stars}
                {...place(stars)}
                label={` ${stars}`}
                hasStar
                isActive={filters.rating === stars}
                onPress={() => filter({ rating: stars })}
              />
            ))}
          </ScrollView>
          {hasRows && (
            <Text style={styles.count}>
              Menampilkan <Text style={styles.bold}>{count}</Text> ulasan dari pembeli
            </Text>
          )}
        </>
      }
      renderItem={({ item }) => <Entry review={item} />}
      skeleton={<EntryBones />}
      empty={filters.rating ? <NoneFound what="Ulasan" /> : <EmptyList title="Belum ada ulasan." />}
    />
  );
}

/** One buyer's review. */
function Entry({ review }: { review: ProductReview }) {
  const styles = useStyles();
  // An empty string means that there is no date to show; the bullet is then dropped along with it,
  // and the line ends with the buyer's name.
  const date = setFullDate(review.updatedAt);
  return (
    <View style={styles.entry}>
      <BadgeStar rate={review.rating} size="md" />
      <FoldingText more="Selengkapnya" less="Sembunyikan">
        {review.review}
      </FoldingText>
      <Text style={styles.small}>
        Oleh <Text style={styles.name}>{review.buyer_name}</Text>
        {date !== '' && ` • ${date}`}
      </Text>
    </View>
  );
}

/** The shape of a review. */
function EntryBones() {
  // The bones sit in the same box style as a real entry, so margins and padding match when the
  // reviews replace them. The short ones stand for the stars and the buyer's line, the full one
  // for the text.
  const styles = useStyles();
  return (
    <View style={styles.entry}>
      <Bone style={styles.short} />
      <Bone />
      <Bone style={styles.short} />
    </View>
  );
}

/**
 * The page itself has no padding, so the chip row can scroll from edge to edge. The chips, the
 * count and the entries each bring their own 16 at the sides, which have to stay equal to line up.
 */
const useStyles = makeStyles((c, text) => ({
  list: { flex: 1, backgroundColor: c.container },
  page: { gap: 0, padding: 0 },
  bar: lineAbove(c),
  chips: { gap: 8, padding: 16 },
  count: { ...text.regular12, paddingHorizontal: 16, paddingBottom: 4 },
  bold: text.bold12,
  entry: { ...lineBelow(c), gap: 8, marginHorizontal: 16, paddingVertical: 12 },
  small: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  name: text.semiBold12,
  short: { width: 120 },
}));
