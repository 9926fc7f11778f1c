import { Text, View } from 'react-native';
import { FileImage } from '../../../components/base/FileImage';
import { IconDocument } from '../../../foundation/icons';
import { makeStyles, row } from '../../../foundation/theme';
import type { ReplyQuote } from '../types';
import { CardChatProductImage } from './bubbles/CardChatProduct';
import { handleTextItemReply } from './texts';

type QuoteBoxProps = {
  quote: ReplyQuote;
  /** Of its picture. */
  size: number;
};

/** The message that another one answers: who wrote it, and one line of it. */
export function QuoteBox({ quote, size }: QuoteBoxProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {quote.type !== 'text' && <Picture quote={quote} size={size} />}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {quote.author?.name || 'User VornaUMKM'}
        </Text>
        <Text numberOfLines={1} style={styles.text}>
          {handleTextItemReply(quote)}
        </Text>
      </View>
    </View>
  );
}

function Picture({ quote: { type, image, products }, size }: QuoteBoxProps) {
  const side = { width: size, height: size };
  if (type === 'image') {
    return <FileImage source={{ uri: image ?? '' }} style={side} resizeMode="cover" />;
  }
  if (type === 'document') return <IconDocument />;
  return type === 'product' ? <CardChatProductImage products={products} /> : undefined;
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, flexShrink: 1, gap: 8 },
  texts: { flex: 1, gap: 2 },
  name: { ...text.semiBold12, color: c.secondary },
  text: text.regular12,
}));
