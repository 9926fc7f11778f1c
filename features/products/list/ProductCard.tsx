/*
 * Draws one product of the seller's list as a card: picture, name, price, category names, a line
 * of facts, and the buttons that act on the product. The card keeps no state. Its props decide
 * what shows, and each press hands the id or the whole product back to the parent through a
 * callback. The line of facts is built apart from the card, and its stock part comes from a plain
 * function that picks one wording by the order of its checks.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { SafeImage } from '../../../components/base/SafeImage';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { IconDelete } from '../../../foundation/icons';
import { setCurrency } from '../../../foundation/money';
import { centred, makeStyles } from '../../../foundation/theme';
import type { ProductListItem } from '../../../services/types/product';

/**
 * The status id at which the card leaves out Preview, delete and edit altogether. That differs
 * from `isGone`, which keeps the buttons but disables them.
 */
const BLOCKED = 6;

type ProductCardProps = {
  product: ProductListItem;
  jasaActive: boolean;
  /** It was deleted: nothing can be done with it while the list still shows it. */
  isGone: boolean;
  onPreview: (id?: string) => void;
  onEdit: (id?: string) => void;
  onDelete: (product: ProductListItem) => void;
};

export function ProductCard(props: ProductCardProps) {
  const { product, jasaActive, isGone, onPreview, onEdit, onDelete } = props;
  const { _id, name, product_image, price_before_ppn, category, status } = product;
  const styles = useStyles();
  // A product without a status counts as not blocked, so its buttons show.
  const isBlocked = status?.id === BLOCKED;
  // A level that is missing or has no name gives an empty array, which flatMap drops. No stray
  // comma can therefore appear in the joined text, and a product without categories gives an empty
  // line.
  const levels = Object.values(category ?? {}).flatMap((level) => level?.name ?? []);
  // The picture is keyed by its address, so a changed address mounts a new SafeImage and no state
  // of the old one carries over.
  return (
    <View style={[styles.card, isGone && styles.gone]}>
      <View style={styles.row}>
        <SafeImage key={product_image} source={{ uri: product_image }} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.price}>Rp{setCurrency(price_before_ppn ?? 0)}</Text>
          <Text style={styles.category} numberOfLines={1}>
            {levels.join(', ')}
          </Text>
        </View>
        {!isBlocked && (
          <Press disabled={isGone} onPress={() => onPreview(_id)} style={styles.preview}>
            <Text style={styles.link}>Preview</Text>
          </Press>
        )}
      </View>
      <Facts product={product} jasaActive={jasaActive} />
      {!isBlocked && (
        <View style={styles.row}>
          <Press
            disabled={isGone}
            style={styles.trash}
            onPress={() => onDelete(product)}
            aria-label="Hapus Produk"
          >
            <IconDelete width={20} height={20} />
          </Press>
          <ButtonMain inverse title="Ubah Produk" disabled={isGone} onPress={() => onEdit(_id)} />
        </View>
      )}
    </View>
  );
}

function Facts({ product, jasaActive }: Pick<ProductCardProps, 'product' | 'jasaActive'>) {
  const styles = useStyles();
  const { text, count } = stockText(product, jasaActive);
  return (
    <Text style={styles.facts}>
      {text}
      <Text style={styles.count}>{count}</Text>
      {` • Asuransi ${product.shipping_insurance ? 'Wajib' : 'Opsional'} • `}
      <Text style={styles.status}>{product.status?.name}</Text>
    </Text>
  );
}

/** What a card says of the stock; `count` follows it in bold. */
function stockText(product: ProductListItem, jasaActive: boolean) {
  const { product_type, stock, always_ready_stock, status } = product;
  // The order of these checks matters. For type 2 the status alone decides, whatever the stock
  // fields say, but only while `jasaActive` is set.
  if (jasaActive && product_type === 2) {
    return { text: status?.name === 'Aktif' ? 'Tersedia' : 'Tidak Tersedia' };
  }
  // This comes before the check for stock that is always ready, so an inactive product shows its
  // bare number: a stock of 5 gives "5", a missing one an empty text.
  if (jasaActive && status?.name === 'Tidak Aktif') return { text: String(stock ?? '') };
  if (always_ready_stock) return { text: 'Stok selalu tersedia' };
  // A stock of 5 gives "Tersisa " with count 5.
  return stock === 0 ? { text: 'Stok Habis' } : { text: 'Tersisa ', count: stock };
}

const useStyles = makeStyles((c, text) => ({
  card: { gap: 12, padding: 16, backgroundColor: c.container },
  gone: { opacity: 0.5 },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 60, height: 60, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  name: text.bold14,
  price: text.semiBold14,
  category: { ...text.regular12, color: c.textAshen },
  preview: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44, marginTop: -12 },
  link: { ...text.bold12, color: c.secondary },
  facts: text.regular12,
  count: { fontFamily: text.semiBold12.fontFamily },
  status: { ...text.bold12, color: c.primary },
  trash: {
    ...centred,
    width: 50,
    height: 40,
    alignSelf: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: c.danger,
  },
}));
