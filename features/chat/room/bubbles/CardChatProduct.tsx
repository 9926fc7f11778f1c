import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { SafeImage } from '../../../../components/base/SafeImage';
import { useNav } from '../../../../core/navigation/navigation';
import { lacksSuccess } from '../../../../core/state/refusals';
import { ask } from '../../../../core/state/send';
import { ImageBanner1 } from '../../../../foundation/images';
import { rupiah } from '../../../../foundation/money';
import { makeStyles, row } from '../../../../foundation/theme';
import { PRODUCT } from '../../../../services/product';

type Products = { products: readonly string[] | null | undefined };

/**
 * An empty address counts as none and gives the banner too.
 */
const pictureOf = (image: string | undefined) => (image ? { uri: image } : ImageBanner1);

/** The product that a message is about. */
export function CardChatProduct({ products }: Products) {
  const styles = useStyles();
  const nav = useNav();
  // While the summary is empty, id is undefined and keeps the card from being pressed, the banner
  // takes the picture's place and the price reads 'Rp' with no amount.
  const { id, name, price, image } = useProductSummary(products);
  return (
    <Press
      style={styles.card}
      disabled={!id}
      onPress={() => nav.push('detail', { id })}
      aria-label={name}
    >
      <SafeImage key={image} source={pictureOf(image)} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.price}>{price === undefined ? 'Rp' : rupiah(price)}</Text>
      </View>
    </Press>
  );
}

/** Its picture alone, in a quote. */
export function CardChatProductImage({ products }: Products) {
  const styles = useStyles();
  const { image } = useProductSummary(products);
  return <SafeImage key={image} source={pictureOf(image)} style={styles.small} />;
}

/**
 * Everything is optional, because {} is the state before an answer and after a failed one.
 */
type ChatProductSummary = { id?: string; name?: string; price?: number; image?: string };

/** What a card shows of the first of these products; nothing until it is there. */
function useProductSummary(products: readonly string[] | null | undefined) {
  // The effect depends on this string and not on the array, so a new array with the same first id
  // causes no second request.
  const id = products?.[0];
  const [summary, setSummary] = useState<ChatProductSummary>({});
  useEffect(() => {
    if (!id) return undefined;
    // Belongs to one run of the effect. Cleanup clears it, so a late answer for an earlier id
    // cannot overwrite the summary of the current one.
    let isWanted = true;
    const load = async () => {
      const outcome = await ask(() => PRODUCT.getDetail(id), lacksSuccess);
      const product = outcome.ok ? outcome.reply.data : undefined;
      if (!isWanted || !product) return;
      // A product without assets leaves asset undefined, and image with it, which ends in the
      // banner.
      const [asset] = product.assets ?? [];
      setSummary({
        id: product._id,
        name: product.name,
        price: product.price_before_ppn,
        image: asset?.asset_ref,
      });
    };
    void load();
    return () => {
      isWanted = false;
    };
  }, [id]);
  return summary;
}

const useStyles = makeStyles((c, text) => ({
  card: { ...row, gap: 8, padding: 8, borderRadius: 8, backgroundColor: c.card },
  picture: { width: 50, height: 46, borderRadius: 4 },
  small: { width: 40, height: 40, borderRadius: 4 },
  texts: { flexShrink: 1, gap: 2 },
  name: text.semiBold12,
  price: text.regular12,
}));
