/*
 * Turns one stored message into the bubble on screen. `CardItemChat` gets the readable text, works
 * out whose message it is, and hands both to `BodyChat`, which picks the picture, product or plain
 * body by type. The product body falls back to the plain one when its text can't be read as a
 * product, so there is something to see at each stage. Whether a picture is open in the viewer is
 * kept by the picture's own body.
 */
import { useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { FileImage } from '../../../components/base/FileImage';
import { Press } from '../../../components/base/Press';
import { SafeImage } from '../../../components/base/SafeImage';
import { MediaViewer } from '../../../components/media/MediaViewer';
import { useSwipe } from '../../../components/presenter/useSwipe';
import { ImageDefault } from '../../../foundation/images';
import { rupiah } from '../../../foundation/money';
import { lineBelow, makeStyles, row } from '../../../foundation/theme';
import { noop } from '../../../foundation/values';
import type { UserData } from '../../../services/types/user';
import { useDeciphered } from '../parts/useDeciphered';
import { detailProduct } from '../room/texts';
import type { ChatMessage } from '../types';

type CardItemChatProps = {
  item: ChatMessage;
  /**
   * Its `seller` may be missing: the seller's own messages then have no name above them.
   */
  user: UserData;
  otherUserName: string | undefined;
  /** In hex, nothing until the sign-in has brought it: till then a text reads as it is stored. */
  privateKey: string | null;
};

/** A message at its writer's side. It gives way to a swipe, which does nothing else. */
export function CardItemChat({ item, user, otherUserName, privateKey }: CardItemChatProps) {
  // Without a key `item.decipher` is held back as well, and the text shows as stored, such as
  // `c2FuZGk=`. Once the key is in the store, the next render passes both.
  const text = useDeciphered(item.message, privateKey, privateKey ? item.decipher : undefined);
  // A message that names no writer counts as the seller's. That check comes first, so it holds
  // even while `user.seller` is missing; a message with a `userId` then counts as the other
  // side's.
  const isMe = !item.userId || item.userId === user.seller?._id;
  // The seller's bubbles stand at the right and swipe to the left, the buyer's the other way
  // round.
  const { offset, handlers } = useSwipe(isMe ? 'left' : 'right', noop);
  return (
    <Animated.View style={{ transform: [{ translateX: offset }] }} {...handlers}>
      <BodyChat
        isMe={isMe}
        message={text}
        name={isMe ? user.seller?.name : otherUserName}
        messageType={item.type}
        item={item}
      />
    </Animated.View>
  );
}

type BodyChatProps = {
  isMe: boolean;
  /** The text as it reads. */
  message: string;
  /** Its writer's name gives way to a note. */
  isCensored?: boolean;
  name: string | undefined;
  /**
   * Undefined or an unknown type, such as `x`, gets the plain text body.
   */
  messageType: string | undefined;
  item: ChatMessage;
};

function BodyChat(props: BodyChatProps) {
  const { isMe, message, isCensored = false, name, messageType, item } = props;
  const styles = useStyles();
  return (
    <View style={[styles.bubble, isMe && styles.mine, isCensored && styles.censored]}>
      <Text numberOfLines={1} style={styles.name}>
        {isCensored ? 'Pesan Disembunyikan' : name}
      </Text>
      {messageType === 'image' && <ImageTypeChat message={message} image={item.image ?? ''} />}
      {messageType === 'detail_product' && <ProductTypeChat message={message} />}
      {messageType !== 'image' && messageType !== 'detail_product' && (
        <TextTypeChat message={message} />
      )}
    </View>
  );
}

function TextTypeChat({ message }: { message: string }) {
  const styles = useStyles();
  return <Text style={[styles.text, styles.plain]}>{message}</Text>;
}

/**
 * The text is expected to be JSON, such as a list with one entry of `product` and `message`. The
 * card shows the product and, beneath it, the message if there is one.
 */
function ProductTypeChat({ message }: { message: string }) {
  const styles = useStyles();
  const found = detailProduct(message);
  // Also while the text is being deciphered.
  if (!found) return <TextTypeChat message={message} />;
  // An entry without a product still makes a card, with the default picture and an empty name.
  const { image, name, price } = found.product ?? {};
  return (
    <>
      <View style={styles.product}>
        <SafeImage
          source={image ? { uri: `https://${image}` } : ImageDefault}
          style={styles.productPicture}
        />
        <View style={styles.facts}>
          {/* The buyer's app may have sent anything in place of a text. */}
          <Text numberOfLines={2} style={styles.productName}>{`${name ?? ''}`}</Text>
          <Text style={styles.text}>{rupiah(price)}</Text>
        </View>
      </View>
      {Boolean(found.message) && <Text style={styles.text}>{`${found.message}`}</Text>}
    </>
  );
}

/**
 * A press anywhere on the picture or its text opens the viewer. An empty text makes no element, so
 * the block's gap of 8 doesn't show under a lone picture.
 */
function ImageTypeChat({ message, image }: { message: string; image: string }) {
  const styles = useStyles();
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
 * Later styles win in the list given to the bubble: `mine` changes its side and background, and
 * keeps the rest of `bubble`.
 */
const useStyles = makeStyles((c, text) => ({
  bubble: {
    gap: 4,
    alignSelf: 'flex-start',
    maxWidth: '90%',
    padding: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: c.container,
    backgroundColor: c.container,
  },
  mine: { alignSelf: 'flex-end', backgroundColor: c.containerInfo },
  censored: { backgroundColor: '#fde8d0' },
  name: text.semiBold12,
  text: { ...text.regular12, lineHeight: 18 },
  plain: { marginRight: 32 },
  product: { ...row, ...lineBelow(c), gap: 8, marginBottom: 8, paddingBottom: 8 },
  productPicture: { width: 60, height: 60, borderRadius: 4 },
  facts: { flexShrink: 1 },
  productName: text.semiBold14,
  block: { gap: 8 },
  picture: { width: 90, height: 90, borderRadius: 4 },
}));
