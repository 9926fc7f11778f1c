/*
 * Holds the three bodies a chat bubble can have: plain text, a product card and a picture.
 * `ProductTypeChat` hands a text it can't read to `TextTypeChat`; the picture keeps for itself
 * whether its viewer is open.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { FileImage } from '../../../components/base/FileImage';
import { Press } from '../../../components/base/Press';
import { SafeImage } from '../../../components/base/SafeImage';
import { MediaViewer } from '../../../components/media/MediaViewer';
import { ImageDefault } from '../../../foundation/images';
import { rupiah } from '../../../foundation/money';
import { makeStyles, row } from '../../../foundation/theme';
import { detailProduct } from '../room/texts';

export function TextTypeChat({ message }: { message: string }) {
  const styles = useStyles();
  return <Text style={[styles.text, styles.plain]}>{message}</Text>;
}

/**
 * The product travels inside the message text. A readable one gives a card with picture, name and
 * price, followed by the writer's own words if there are any.
 */
export function ProductTypeChat({ message }: { message: string }) {
  const styles = useStyles();
  // Nothing is found in a text such as `[]`, which is then shown as it is.
  const found = detailProduct(message);
  // Also while the text is being deciphered.
  if (!found) return <TextTypeChat message={message} />;
  // With no `product` in the entry the three names are undefined, and the card shows the default
  // picture and an empty name.
  const { image, name, price } = found.product ?? {};
  return (
    <>
      <View style={styles.product}>
        <SafeImage
          source={image ? { uri: `https://${image}` } : ImageDefault}
          style={styles.productPicture}
        />
        <View style={styles.facts}>
          {/* Whoever wrote it may have put anything in the place of a text. */}
          <Text numberOfLines={2} style={styles.name}>{`${name ?? ''}`}</Text>
          <Text style={styles.text}>{rupiah(price)}</Text>
        </View>
      </View>
      {Boolean(found.message) && <Text style={styles.text}>{`${found.message}`}</Text>}
    </>
  );
}

/**
 * `message` is the text beneath the picture; an empty one draws nothing there. The same `image`
 * address serves the small picture and the viewer.
 */
export function ImageTypeChat({ message, image }: { message: string; image: string }) {
  const styles = useStyles();
  // Belongs to this one message, so opening its picture leaves the others' viewers closed.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Press style={styles.block} onPress={() => setOpen(true)} aria-label="Lihat gambar">
        <FileImage source={{ uri: image }} resizeMode="cover" style={styles.picture} />
        {message !== '' && <Text style={styles.text}>{message}</Text>}
      </Press>
      <MediaViewer visible={isOpen} media={[{ uri: image }]} onClose={() => setOpen(false)} />
    </>
  );
}

/**
 * `flexShrink` on `facts` lets a long product name wrap beside the picture of fixed width instead
 * of pushing out of the row.
 */
const useStyles = makeStyles((c, text) => ({
  text: { ...text.regular12, lineHeight: 18 },
  plain: { marginRight: 32 },
  product: {
    ...row,
    gap: 8,
    marginBottom: 8,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderColor: c.border,
  },
  productPicture: { width: 60, height: 60, borderRadius: 4 },
  facts: { flexShrink: 1 },
  name: text.semiBold14,
  block: { gap: 8 },
  picture: { width: 90, height: 90, borderRadius: 4 },
}));
