/*
 * Draws one bubble of the conversation, from top to bottom: the quoted message, the name with the
 * time, a product card and the body. CardItemChat decides whose message it is and deciphers the
 * text, and this component only lays out the result. The writer's side decides the colours, the
 * corners and whether a read mark appears.
 */
import { Text, View } from 'react-native';
import { formatDate } from '../../../../foundation/dates';
import { IconRead, IconUnread } from '../../../../foundation/icons';
import { makeStyles, row } from '../../../../foundation/theme';
import type { ChatMessage } from '../../types';
import { QuoteBox } from '../QuoteBox';
import { isHidden } from '../texts';
import { Body } from './Body';
import { CardChatProduct } from './CardChatProduct';

type CardChatProps = {
  data: ChatMessage;
  isMe: boolean;
  /**
   * The seller's own name for the seller's messages, otherwise the partner's. It may not be known
   * yet.
   */
  name: string | undefined;
  /** The text as it reads. */
  message: string;
};

export function CardChat({ data, isMe, name, message }: CardChatProps) {
  const styles = useStyles();
  // Has to be tested on the readable text, since data.message may be enciphered. It replaces the
  // name in the header and changes the colour of the bubble.
  const hidden = isHidden(message);
  // Later styles win. A hidden message of the seller's therefore takes the colour of hidden, but
  // keeps the corners of mine, which hidden does not set.
  const bubble = [styles.bubble, isMe && styles.mine, hidden && styles.hidden];
  // Anything falsy in read counts as unread. The mark is drawn for the seller's own messages
  // alone.
  const Mark = data.read ? IconRead : IconUnread;
  return (
    <View style={bubble}>
      {data.replyQuote && (
        <View style={[styles.quote, isMe && styles.myQuote]}>
          <QuoteBox quote={data.replyQuote} size={40} />
        </View>
      )}
      <View style={styles.header}>
        <Text numberOfLines={1} style={styles.name}>
          {hidden ? 'Pesan Disembunyikan' : name}
        </Text>
        <Text style={styles.time}>{formatDate(data.timestamp, 'HH:mm')}</Text>
      </View>
      {(data.type || data.messageType) === 'product' && (
        <CardChatProduct products={data.products} />
      )}
      <View style={styles.body}>
        <View style={styles.content}>
          <Body message={data} text={message} />
        </View>
        {isMe && (
          <View role="img" aria-label={data.read ? 'Dibaca' : 'Belum dibaca'}>
            <Mark />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The sharp corner of 2 points to the writer: top left by default. So mine must round the left one
 * back to 12 as well as sharpen the right one.
 */
const useStyles = makeStyles((c, text) => ({
  bubble: {
    gap: 6,
    maxWidth: '90%',
    padding: 12,
    borderRadius: 12,
    borderTopLeftRadius: 2,
    backgroundColor: c.container,
    userSelect: 'none',
  },
  mine: { borderTopLeftRadius: 12, borderTopRightRadius: 2, backgroundColor: c.containerInfo },
  hidden: { backgroundColor: '#fde8d0' },
  quote: {
    maxWidth: '100%',
    width: 250,
    padding: 8,
    borderRadius: 8,
    backgroundColor: c.containerMilky,
  },
  myQuote: { backgroundColor: c.container },
  header: { ...row, justifyContent: 'space-between', gap: 12 },
  name: { ...text.semiBold12, flexShrink: 1, color: c.secondary },
  time: { ...text.regular10, color: c.textAshen },
  body: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
  content: { flexShrink: 1, gap: 6 },
}));
