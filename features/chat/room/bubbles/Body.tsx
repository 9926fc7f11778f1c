/*
 * Draws the inside of a chat bubble according to the kind of message. Body makes the choice and
 * hands the readable text on, so no renderer here deciphers anything. Picture, Document and Place
 * take their main content from the message and use the text as a caption or a name. DetailProduct
 * reads its content out of the text itself and falls back to PlainText when it finds none. Presses
 * lead to a screen of the app, to the picture viewer or out through links.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { FileImage } from '../../../../components/base/FileImage';
import { Press } from '../../../../components/base/Press';
import { SafeImage } from '../../../../components/base/SafeImage';
import { TextLink } from '../../../../components/base/TextLink';
import { MediaViewer } from '../../../../components/media/MediaViewer';
import { useNav } from '../../../../core/navigation/navigation';
import { setImageUrl } from '../../../../foundation/files';
import { IconDocument } from '../../../../foundation/icons';
import { ImageDefault, ImageMarker } from '../../../../foundation/images';
import { rupiah } from '../../../../foundation/money';
import { makeStyles, row } from '../../../../foundation/theme';
import { MapView } from '../../../../platform/maps/MapView';
import { links } from '../../../../platform/web/links';
import type { ChatMessage } from '../../types';
import { detailProduct, linkedProduct, sentFileName } from '../texts';

/**
 * The text is passed beside the message because message.message may still be enciphered. Renderers
 * must show this one.
 */
type BodyProps = { message: ChatMessage; text: string };

/** What a message says, by its kind. */
export function Body({ message, text }: BodyProps) {
  // An empty type counts as none: type '' with messageType 'image' draws a Picture. When both are
  // filled, type wins.
  switch (message.type || message.messageType) {
    case 'image':
      return <Picture message={message} text={text} />;
    case 'document':
    case 'pdf':
    case 'file':
      return <Document message={message} text={text} />;
    case 'location':
      return <Place message={message} text={text} />;
    case 'detail_product':
      return <DetailProduct text={text} />;
    // Also takes 'product': CardChat draws the product's card above, and the words that came with
    // it are shown here.
    default:
      return <PlainText text={text} />;
  }
}

function PlainText({ text }: { text: string }) {
  const styles = useStyles();
  const nav = useNav();
  // One product found in the text makes the whole text a link to it, not just the address inside.
  const id = linkedProduct(text);
  if (!id) return <Text style={styles.text}>{text}</Text>;
  return (
    <TextLink style={[styles.text, styles.link]} onPress={() => nav.navigate('detail', { id })}>
      {text}
    </TextLink>
  );
}

function Picture({ message: { image }, text }: BodyProps) {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  // Set when the picture fails to load. From then on the sentence stands in for it, and there is
  // nothing left to press that would open the viewer.
  const [hasFailed, setFailed] = useState(false);
  // A missing image becomes '', which counts as false below, so the sentence is shown at once
  // without trying to load anything.
  const uri = image ?? '';
  return (
    <>
      {hasFailed || !uri ? (
        <Text style={[styles.text, styles.lost]}>Gambar tidak dapat dimuat.</Text>
      ) : (
        <Press onPress={() => setOpen(true)} aria-label="Lihat gambar">
          <FileImage
            source={{ uri }}
            style={styles.picture}
            resizeMode="cover"
            onError={() => setFailed(true)}
          />
        </Press>
      )}
      {Boolean(text) && <Text style={styles.text}>{text}</Text>}
      <MediaViewer visible={isOpen} media={[{ uri }]} onClose={() => setOpen(false)} />
    </>
  );
}

function Document({ message: { document }, text }: BodyProps) {
  const styles = useStyles();
  // The other side wrote the address: one of the app's own would open its screens.
  const url = /^https?:\/\//i.test(document ?? '') ? setImageUrl(document) : undefined;
  // The text wins over the name taken from the address. If neither gives one, the icon stands
  // alone and the label for screen readers becomes 'Buka dokumen'.
  const name = text || sentFileName(document ?? '');
  return (
    <Press
      style={styles.document}
      onPress={() => void (url && links.open(url))}
      aria-label={name || 'Buka dokumen'}
    >
      <IconDocument />
      {Boolean(name) && <Text style={[styles.text, styles.shrinks]}>{name}</Text>}
    </Press>
  );
}

/**
 * Degrees that the map shows in both directions. From north to south, 0.01 degree is about 1.1 km.
 */
const SPAN = 0.01;

function Place({ message: { location }, text }: BodyProps) {
  const styles = useStyles();
  // Coordinates may come as strings: '-6.2' becomes -6.2. A missing one gives NaN, which || turns
  // into 0, so the map and the link always get a number.
  const latitude = Number(location?.latitude) || 0;
  const longitude = Number(location?.longitude) || 0;
  // Centre and marker share this point, and the link is built from the same two numbers, so the
  // map that opens shows the place seen in the bubble.
  const point = { latitude, longitude };
  return (
    <>
      <Press
        onPress={() => void links.open(`https://maps.google.com/?q=${latitude},${longitude}`)}
        aria-label="Buka peta"
      >
        <View style={styles.still}>
          <MapView
            locked
            start={{ ...point, latitudeDelta: SPAN, longitudeDelta: SPAN }}
            marker={point}
            picture={ImageMarker}
            address={location?.address}
            style={styles.map}
          />
        </View>
      </Press>
      <Text style={styles.text}>{location?.address}</Text>
      {Boolean(text) && <Text style={styles.text}>{text}</Text>}
    </>
  );
}

function DetailProduct({ text }: { text: string }) {
  const styles = useStyles();
  const nav = useNav();
  const found = detailProduct(text);
  if (!found) return <PlainText text={text} />;
  // Without a product the empty default lets the fields come out undefined instead of throwing.
  // Name and message go through template strings further down, because React throws when it is
  // given an object as a child.
  const { product: { id, name, price, image } = {}, message } = found;
  // The buyer's app may have sent anything in place of a text.
  return (
    <>
      <Press style={styles.product} onPress={() => nav.navigate('detail', { id })}>
        <SafeImage
          source={image ? { uri: `https://${image}` } : ImageDefault}
          style={styles.productPicture}
        />
        <View style={styles.shrinks}>
          <Text numberOfLines={2} style={styles.name}>{`${name ?? ''}`}</Text>
          <Text style={styles.text}>{rupiah(price)}</Text>
        </View>
      </Press>
      <View style={styles.line} />
      <Text style={styles.text}>{`${message ?? ''}`}</Text>
    </>
  );
}

/**
 * The pointerEvents of still let a touch pass through the map to the Press around it; otherwise
 * the map could take the touch and the link would not open.
 */
const useStyles = makeStyles((c, text) => ({
  text: text.regular14,
  lost: { fontStyle: 'italic', color: c.textAshen },
  link: { color: c.secondary, textDecorationLine: 'underline' },
  shrinks: { flexShrink: 1 },
  picture: { width: 90, height: 90, borderRadius: 8 },
  document: { ...row, gap: 8, minHeight: 32 },
  still: { pointerEvents: 'none' },
  map: { overflow: 'hidden', width: 200, height: 100, borderRadius: 8 },
  product: { ...row, gap: 8 },
  productPicture: { width: 50, height: 50, borderRadius: 4 },
  name: text.semiBold12,
  line: { height: 1, marginVertical: 4, backgroundColor: c.border },
}));
