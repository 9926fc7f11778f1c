/*
 * Offers a product for sharing through a sheet. The link and three wordings of one sentence are
 * built from the product and the store's name on each render, then given to the sheet as preview,
 * message and copy actions. Nothing is sent or copied until the seller picks one of them.
 */
import { Text } from 'react-native';
import { ShareSheet } from '../../../components/share/ShareSheet';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { onCopyText } from '../../../foundation/clipboard';
import { setCurrency } from '../../../foundation/money';
import { asText } from '../../../foundation/text';
import { makeStyles } from '../../../foundation/theme';
import { config } from '../../../platform/app/config';
import type { ProductDetail } from '../../../services/types/product';

type ShareProductProps = { visible: boolean; product: ProductDetail; onClose: () => void };

export function ShareProduct({ visible, product, onClose }: ShareProductProps) {
  const styles = useStyles();
  // Without a seller this is undefined, and shareTexts then uses an empty name.
  const store = useAppSelector((state) => selectSeller(state)?.name);
  const { link, preview, message, copied } = shareTexts(product, store);
  return (
    <ShareSheet
      visible={visible}
      onClose={onClose}
      height={500}
      whatsapp="Whatsapp"
      preview={
        <>
          <Text style={styles.text}>{preview}</Text>
          <Text style={styles.link}>{link}</Text>
        </>
      }
      message={message}
      url={link}
      link={link}
      onCopy={() => onCopyText(copied, 'Berhasil di salin.')}
      onCopyLink={() => onCopyText(link, 'Link Berhasil di salin.')}
    />
  );
}

/** Unlike that of other links it keeps each blank, and the hyphens of the name. */
const convertSlug = (name?: string) =>
  asText(name)
    .toLowerCase()
    .replaceAll(' ', '-')
    .replaceAll(/[^\w-]/g, '');

/** The texts by which a seller shares a product, with its page in the buyers' shop. */
function shareTexts({ _id = '', name, price_before_ppn = 0 }: ProductDetail, store = '') {
  // The name passes through convertSlug, so "Kopi  Arabika 250g! Semi-Wash" becomes
  // "kopi--arabika-250g-semi-wash". Letters outside a-z, such as é, are dropped. The id is encoded
  // instead, as it must survive unchanged.
  const link = `${config('BASE_URL_BUYER')}/product/${convertSlug(name)}/${encodeURIComponent(_id)}`;
  // The wordings differ only in what stands between "Rp." and the price, so that gap is the
  // parameter.
  const text = (beforePrice: string) =>
    `Hai! Temukan ${name ?? ''} seharga Rp.${beforePrice}${setCurrency(price_before_ppn)} di Toko ${store}. Dapatkan sekarang juga di VornaUMKM!`;
  // The copied text ends with the link, while the message leaves it out because the sheet gets the
  // link separately.
  return {
    link,
    preview: text(''),
    message: `${text(' ')} \n`,
    copied: `${text('\n    ')} \n ${link}`,
  };
}

const useStyles = makeStyles((c, text) => ({
  text: { ...text.regular12, lineHeight: 18 },
  link: { ...text.bold12, color: c.secondary },
}));
