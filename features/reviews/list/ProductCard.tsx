/*
 * Draws a rated product as a card with its picture, name, rating and a button, and offers
 * `CardBones` as the placeholder while a list loads. `ProductCard` hands the whole product back
 * through `onPress`, so the caller decides where it leads. `Picture` chooses between two image
 * sources, and the bones reuse the card's styles to keep its outline.
 */
import { Text, View } from 'react-native';
import { FileImage } from '../../../components/base/FileImage';
import { SafeImage } from '../../../components/base/SafeImage';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Bone } from '../../../components/list/Bone';
import { IconDot, IconStar } from '../../../foundation/icons';
import { oneDecimal } from '../../../foundation/numbers';
import { makeStyles, row, tag } from '../../../foundation/theme';
import type { ProductRating } from '../../../services/types/review';
import { renderRatingText } from '../figures';

type ProductCardProps = { product: ProductRating; onPress: (product: ProductRating) => void };

/** How buyers rate one product. */
export function ProductCard({ product, onPress }: ProductCardProps) {
  // The label and the figure treat the same rating differently: 4.95 is "Puas", as the label
  // rounds down to 4, but its figure reads "5.0". A missing count shows as 0.
  const { name, rating, review_count = 0 } = product;
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Picture product={product} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
          <View style={styles.figures}>
            <Text style={styles.label}>{renderRatingText(rating)}</Text>
            <IconDot width={12} height={12} />
            <IconStar width={14} height={14} />
            <Text style={styles.rating}>
              {oneDecimal(rating)} <Text style={styles.count}>{`(${review_count} Ulasan)`}</Text>
            </Text>
          </View>
        </View>
      </View>
      <ButtonMain title="Lihat Detail" inverse onPress={() => onPress(product)} />
    </View>
  );
}

function Picture({ product: { asset, more, img } }: { product: ProductRating }) {
  const styles = useStyles();
  // A product without `more` takes its picture from `asset`, which may be missing or null; the
  // image then gets an undefined `uri`.
  if (!more) return <SafeImage source={{ uri: asset?.ref }} style={styles.picture} />;
  // The text lies over the picture, so its 42 by 32 must match the size in `picture`.
  return (
    <View>
      <FileImage source={{ uri: img }} style={styles.picture} />
      <Text style={styles.more}>+ 4</Text>
    </View>
  );
}

/** The shape of a card. */
export function CardBones() {
  const styles = useStyles();
  // The last bone is 44 high and holds the place of the button.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Bone style={styles.picture} />
        <View style={styles.texts}>
          <Bone />
          <View style={styles.figures}>
            <Bone style={styles.short} />
            <IconDot width={12} height={12} />
            <Bone style={styles.short} />
          </View>
        </View>
      </View>
      <Bone style={styles.button} />
    </View>
  );
}

/**
 * In `more`, a `lineHeight` equal to the height centres the text vertically, and the last two
 * digits of the background make the black about half transparent, so the picture shows through.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, gap: 12, padding: 16 },
  head: { flexDirection: 'row', gap: 12 },
  picture: { width: 42, height: 32, borderRadius: 4 },
  more: {
    ...text.bold11,
    position: 'absolute',
    width: 42,
    height: 32,
    borderRadius: 4,
    lineHeight: 32,
    textAlign: 'center',
    color: c.container,
    backgroundColor: '#00000080',
  },
  texts: { flex: 1, gap: 8 },
  name: { ...text.bold14, lineHeight: 21 },
  figures: { ...row, flexWrap: 'wrap', gap: 4 },
  label: { ...text.semiBold12, ...tag, backgroundColor: c.warningAccent },
  rating: text.semiBold12,
  count: { ...text.regular12, color: c.textInactive },
  short: { width: 72 },
  button: { height: 44 },
}));
