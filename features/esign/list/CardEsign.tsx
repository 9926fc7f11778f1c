/*
 * Draws one order of the list with its invoice number, its buyer and a button for its documents.
 * It keeps no state, and both presses are handed to the parent.
 */
import { Text, View } from 'react-native';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { makeStyles } from '../../../foundation/theme';
import { VornaButton } from '../../../kit';
import type { EsignOrder } from '../../../services/types/esign';

type CardEsignProps = {
  /**
   * The invoice number and the buyer's name may be missing; an empty text stands in for either.
   */
  data: EsignOrder;
  onPreviewPress: () => void;
  /**
   * Called from the invoice number, which is a text button, while "Lihat Dokumen" calls
   * `onPreviewPress`.
   */
  onPressDetail: () => void;
};

export function CardEsign({ data, onPreviewPress, onPressDetail }: CardEsignProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View>
        <Text style={styles.caption}>Nomor Invoice</Text>
        <ButtonText title={data.invoice_number ?? ''} onPress={onPressDetail} />
      </View>
      <View>
        <Text style={styles.caption}>Pembeli</Text>
        <Text style={styles.buyer}>{data.buyer_name ?? ''}</Text>
      </View>
      <VornaButton size="sm" label="Lihat Dokumen" onPress={onPreviewPress} />
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, gap: 12, padding: 16 },
  caption: { ...text.regular12, color: c.textAshen },
  buyer: { ...text.bold14, marginTop: 4 },
}));
