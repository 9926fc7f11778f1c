/*
 * Lists the amounts behind a product's price in a scrolling dialog. A fixed table of rows drives
 * the drawing: each row names its label, the prop that holds its amount and, if need be, a look
 * that picks extra styles. The amounts are formatted and shown as they come in, so the caller has
 * to make sure that they add up. The dialog keeps no state; the close icon asks the caller to hide
 * it.
 */
import { ScrollView, Text, View } from 'react-native';
import { IconClose } from '../../foundation/icons';
import { setCurrency } from '../../foundation/money';
import { centred, makeStyles, openSans, row, DIALOG, useRoom } from '../../foundation/theme';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { Presented } from '../presenter/Presented';

/**
 * An amount that is left out is formatted as 0, so its row stays in the list.
 */
type Amounts = {
  price?: number;
  ppn?: number;
  pph?: number;
  subTotal?: number;
  fee?: number;
  estimateEarning?: number;
};

type ModalPriceBreakdownProps = Amounts & {
  visible?: boolean;
  /** Called with false by the close icon, the only way out. */
  setVisible?: (isVisible: boolean) => void;
};

/**
 * `amount` also serves as the React key, so two rows can't share one. `look` is the name of an
 * entry in the styles below; a new look needs a style of the same name.
 */
type Row = { label: string; amount: keyof Amounts; look?: 'band' | 'ruled' | 'total' };

/**
 * Shown in this order. The percentages are only part of the labels: changing one here changes no
 * amount.
 */
const ROWS: readonly Row[] = [
  { label: 'Harga Satuan Sebelum PPN', amount: 'price', look: 'band' },
  { label: 'PPN (11%) (Dipungut Pembeli)', amount: 'ppn' },
  { label: 'PPH 22 (1.5%)', amount: 'pph', look: 'ruled' },
  { label: 'Subtotal setelah Pajak', amount: 'subTotal' },
  { label: 'Biaya Transaksi Penjual (0.5%)', amount: 'fee' },
  {
    label:
      'Estimasi pendapatan (setelah dipotong biaya transaksi penjual dan diluar pajak transaksi yang berlaku):',
    amount: 'estimateEarning',
    look: 'total',
  },
];
const TITLE = 'Rincian Harga Produk';

/** What a product's price is made of. It computes nothing. */
export function ModalPriceBreakdown(props: ModalPriceBreakdownProps) {
  const { visible = false, setVisible } = props;
  const styles = useStyles();
  // The card takes 95% of the room's width and 60% of its height: a room of 400 by 800 gives 380
  // by 480. The rows scroll when they need more.
  const window = useRoom(DIALOG);
  const size = { width: window.width * 0.95, height: window.height * 0.6 };
  return (
    <Presented
      visible={visible}
      kind="dialog"
      motion="rise"
      style={[styles.card, size]}
      label={TITLE}
    >
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <ButtonIcon
          icon={<IconClose />}
          style={styles.close}
          onPress={() => setVisible?.(false)}
          label="Tutup"
        />
      </View>
      <ScrollView>
        {ROWS.map(({ label, amount, look }) => (
          <View key={amount} style={[styles.row, look && styles[look]]}>
            <Text style={[styles.label, look === 'total' && styles.bold]}>{label}</Text>
            <Text style={[styles.amount, look === 'total' && styles.bold]}>
              {`Rp ${setCurrency(props[amount] ?? 0)}`}
            </Text>
          </View>
        ))}
      </ScrollView>
    </Presented>
  );
}

/**
 * `row` gives every line a border colour, but a border appears only where `band` or `ruled` adds a
 * width.
 */
const useStyles = makeStyles((c, text) => ({
  card: { borderRadius: 8, backgroundColor: c.container },
  header: { ...row, paddingLeft: 16 },
  title: { ...text.bold16, flex: 1 },
  close: { ...centred, width: 56, height: 56 },
  row: { ...row, gap: 12, paddingHorizontal: 16, paddingVertical: 12, borderColor: c.border },
  band: { borderTopWidth: 1, borderBottomWidth: 1, backgroundColor: c.card },
  ruled: { borderBottomWidth: 1 },
  total: { backgroundColor: c.card },
  label: { ...text.regular12, flex: 1, lineHeight: 18 },
  amount: { ...text.regular12, textAlign: 'right' },
  bold: { fontFamily: openSans.bold },
}));
