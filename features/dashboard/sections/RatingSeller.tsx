/*
 * Draws the dashboard card with the store's name, its rating label and two columns of figures, and
 * loads nothing itself. The label and the percentage come from `ratingSeller`, the product figure
 * from `summaryRating`; the two records settle apart, so a failure of one leaves the other's
 * column as it is. `Column` gives both halves the same frame and puts a link below the figure. The
 * links leave through `navigation`, while the info button beside the percentage calls `openModal`,
 * so the caller owns that sheet.
 */
import type { ReactNode } from 'react';
import { Image, Text, View } from 'react-native';
import type { NoticeNav } from '../../../components/badges/badgeAlertTexts';
import { Press } from '../../../components/base/Press';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import type { RequestRecord } from '../../../core/state/requestState';
import { IconArrowRight, IconInfoDisable, IconStar, IconStore } from '../../../foundation/icons';
import { ImageRatingSeller } from '../../../foundation/images';
import { oneDecimal } from '../../../foundation/numbers';
import { capitalizeFirstLetter } from '../../../foundation/text';
import { makeStyles, row, useColors } from '../../../foundation/theme';
import type { SellerRating, SummaryRating } from '../../../services/types/dashboard';
import type { UserData } from '../../../services/types/user';

type RatingSellerProps = {
  /**
   * Narrowed to `navigate`, so the caller needn't hand over a whole navigation object.
   */
  navigation: Pick<NoticeNav, 'navigate'>;
  /**
   * May be absent: without a seller, or without a name in it, the name's line is an empty text and
   * the card still shows.
   */
  seller?: UserData;
  /**
   * Read twice in the card, for the label under the store's name and for the percentage. Without a
   * label the line ends after "Rating Toko - ".
   */
  ratingSeller: RequestRecord<SellerRating>;
  /** Of the products. */
  summaryRating: RequestRecord<SummaryRating>;
  /** Explains the store's percentage. */
  openModal: () => void;
};

/** What couldn't be loaded is unknown. */
const none = ({ isError }: RequestRecord<object>) => (isError ? '-' : 0);

/** How buyers and the marketplace rate the store. */
export function RatingSeller(props: RatingSellerProps) {
  const { navigation, seller, ratingSeller, summaryRating, openModal } = props;
  const styles = useStyles();
  // A record may have no `data`; the empty object then makes these fields undefined instead of
  // letting the destructuring throw.
  const { total_rating, rating_label } = ratingSeller.data ?? {};
  const { seller_rating } = summaryRating.data ?? {};
  // A figure that is missing or 0 falls through to `none`. A `total_rating` of 87.6 shows as 88;
  // without one the card shows 0, or "-" if the request failed. A figure still held in `data` wins
  // over `isError`, so "-" appears just where there is no number to show.
  return (
    <View style={styles.card}>
      <Image source={ImageRatingSeller} style={styles.picture} />
      <View style={styles.row}>
        <IconStore width={32} height={32} />
        <View style={styles.names}>
          <Text style={styles.company}>{seller?.seller?.name ?? ''}</Text>
          <Text style={styles.text}>
            {`Rating Toko - ${capitalizeFirstLetter(rating_label ?? '')}`}
          </Text>
        </View>
      </View>
      <View style={styles.columns}>
        <Column
          title="Persentase Rating"
          link="Detail Rating Toko"
          onPress={() => navigation.navigate('detailRatingSeller')}
        >
          <Text style={styles.number}>
            {total_rating ? Math.round(total_rating) : none(ratingSeller)}
          </Text>
          <ButtonIcon
            icon={<IconInfoDisable />}
            onPress={openModal}
            label="Ringkasan Persentase Rating"
          />
        </Column>
        <View style={styles.line} />
        <Column
          title="Rating Produk & Ulasan"
          link="Detail Rating Produk"
          onPress={() => navigation.navigate('review', { headerTitle: 'Rating Produk' })}
        >
          <IconStar width={20} height={20} />
          <Text style={styles.number}>
            {seller_rating ? oneDecimal(seller_rating) : none(summaryRating)}
          </Text>
        </Column>
      </View>
    </View>
  );
}

type ColumnProps = { title: string; link: string; onPress: () => void; children: ReactNode };

/**
 * The children share one row, so the caller's order is the order on screen: the percentage comes
 * before its info button, the star before its number. Each column stretches to the height of the
 * taller one and spreads its content, which keeps both links level at the bottom when one title
 * wraps.
 */
function Column({ title, link, onPress, children }: ColumnProps) {
  const styles = useStyles();
  const { secondary } = useColors();
  return (
    <View style={styles.column}>
      <Text style={styles.text}>{title}</Text>
      <View style={styles.row}>{children}</View>
      <Press style={styles.link} onPress={onPress}>
        <Text style={styles.linkText}>{link}</Text>
        <IconArrowRight width={12} height={12} color={secondary} />
      </Press>
    </View>
  );
}

/**
 * The picture is taken out of the layout and comes first in the card, so the rows after it are
 * painted over it and set the card's height. `overflow: 'hidden'` cuts it to the rounded corners.
 */
const useStyles = makeStyles((c, text) => ({
  card: {
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: c.containerMilky,
  },
  // Drawn for a phone's width; stretched over a tablet's, its star would be none.
  picture: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: '100%',
    maxWidth: 400,
    height: '100%',
    resizeMode: 'stretch',
  },
  row: { ...row, gap: 8 },
  // A long name keeps clear of the picture's star.
  names: { flex: 1, gap: 2, paddingRight: '12%' },
  company: text.bold14,
  text: text.regular12,
  columns: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 10,
    paddingTop: 10,
    borderRadius: 8,
    backgroundColor: c.container,
  },
  column: { flex: 1, justifyContent: 'space-between', gap: 4 },
  line: { width: 1, marginBottom: 10, backgroundColor: c.border },
  number: text.bold20,
  link: { ...row, gap: 4, minHeight: 44 },
  linkText: { ...text.bold11, flexShrink: 1, color: c.secondary },
}));
