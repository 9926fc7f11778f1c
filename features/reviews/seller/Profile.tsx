/*
 * Draws the banner that introduces a store: an invitation to raise the rating, the store's name
 * and founding month, and its score and label side by side, all laid over a picture. The rating
 * comes in through props, while the name and the creation date are read from the session, so one
 * can be there without the other. A press on the info button is only reported through `onExplain`;
 * the caller decides what opens.
 */
import type { ReactNode } from 'react';
import { Image, Text, View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { dateFormatter } from '../../../foundation/dates';
import { IconInfoWhite, IconStore, IconThumbsUp } from '../../../foundation/icons';
import { ImageRatingProduct } from '../../../foundation/images';
import { capitalizeFirstLetter } from '../../../foundation/text';
import { makeStyles, row, useColors, useRoom } from '../../../foundation/theme';
import type { SellerRating } from '../../../services/types/dashboard';

type ProfileProps = { rating: SellerRating; onExplain: () => void };

/** The store, and how the marketplace scores it. */
export function Profile({ rating, onExplain }: ProfileProps) {
  // A store without a rating can have null here, so the score falls back to 0 and the label to "-"
  // where they are drawn.
  const { total_rating, rating_code, rating_label } = rating;
  const styles = useStyles();
  const { container } = useColors();
  const { width } = useRoom();
  // Without a seller in the session this and the creation date are undefined: the name stays blank
  // and the founding line is left out.
  const name = useAppSelector((state) => selectSeller(state)?.name);
  const createdAt = useAppSelector((state) => selectSeller(state)?.createdAt);
  // Codes 1 and 2 add the thumb. With another code, or none, the label stands alone.
  const isLiked = rating_code === 1 || rating_code === 2;
  return (
    <View style={styles.banner}>
      <Image
        source={ImageRatingProduct}
        style={[styles.picture, { minHeight: width / PICTURE_RATIO }]}
        resizeMode="cover"
      />
      <View style={styles.lead}>
        <Text role="heading" style={styles.title}>
          Profil Seller
        </Text>
        <Text style={styles.text}>
          Tingkatkan rating toko Anda dan dapatkan pengajuan pinjaman yang lebih menguntungkan!
        </Text>
      </View>
      <View style={styles.row}>
        <IconStore color={container} />
        <View style={styles.store}>
          <Text style={styles.name}>{name}</Text>
          {Boolean(createdAt) && (
            <Text style={styles.text}>Berdiri sejak {dateFormatter(createdAt, 'MMM YYYY')}</Text>
          )}
        </View>
      </View>
      <View style={styles.row}>
        <Score title="Skor Rating">
          <Text style={styles.score}>{total_rating || 0}</Text>
          <ButtonIcon
            icon={<IconInfoWhite />}
            onPress={onExplain}
            label="Ringkasan Persentase Rating"
          />
        </Score>
        <Score title="Nilai Rating">
          {isLiked && <IconThumbsUp width={20} height={20} color={container} />}
          <Text style={styles.score}>{capitalizeFirstLetter(rating_label || '-')}</Text>
        </Score>
      </View>
    </View>
  );
}

/**
 * One half of the banner's last row. Both halves have flex 1 and so share the width evenly, and
 * both align to the top, which keeps their titles level when one value is taller than the other.
 */
function Score({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.half}>
      <Text style={styles.text}>{title}</Text>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

/**
 * Width over height of the picture. A width of 375 gives the image a least height of 210, the
 * banner's own minimum, and a width of 750 gives 420. What reaches beyond the banner is hidden by
 * its overflow.
 */
const PICTURE_RATIO = 375 / 210;

/**
 * Text over the picture takes the container colour, as do the icons that are given one. `score`
 * may shrink, so a long label wraps beside the thumb and stays within its half.
 */
const useStyles = makeStyles((c, text) => ({
  banner: {
    justifyContent: 'space-between',
    gap: 12,
    overflow: 'hidden',
    minHeight: 210,
    padding: 16,
  },
  // The cup is at its top right: a high banner cuts it at the left, a wide one at the bottom.
  picture: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 'auto',
    minWidth: '100%',
    height: '100%',
    aspectRatio: PICTURE_RATIO,
  },
  // Keeps clear of the picture's cup.
  lead: { gap: 4, paddingRight: '20%' },
  title: { ...text.bold16, color: c.container },
  text: { ...text.regular12, lineHeight: 18, color: c.container },
  row: { ...row, gap: 8 },
  store: { flex: 1 },
  name: { ...text.bold14, color: c.container },
  half: { flex: 1, alignSelf: 'flex-start', gap: 2 },
  score: { ...text.bold18, flexShrink: 1, color: c.container },
}));
