/*
 * Draws one chat bubble: a line with the writer's name, or the note that stands in for it, above a
 * body chosen by the message's type. It holds no state; side and colours follow from the props.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../../foundation/theme';
import type { ChatMessage } from '../types';
import { ImageTypeChat, ProductTypeChat, TextTypeChat } from './bodies';

type BodyChatProps = {
  /** The seller wrote it. */
  isMe: boolean;
  /** The text as it reads. */
  message: string;
  /** Its writer's name gives way to a note. */
  isCensored?: boolean;
  name: string | undefined;
  /**
   * Only `image` and `detail_product` have bodies of their own; any other value, undefined
   * included, is drawn as plain text.
   */
  messageType: string | undefined;
  /**
   * Read for its picture alone: the text shown is `message`, not `item.message`, which may still
   * be enciphered.
   */
  item: ChatMessage;
};

export function BodyChat(props: BodyChatProps) {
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

/**
 * `censored` is applied last, so a hidden message of the seller keeps its side but takes the
 * censored colour.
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
}));
