/*
 * Shows the receipt of one sale as a card and saves the same receipt as a PDF. The sale comes
 * whole with the route's parameters, so nothing is requested here. Screen and document both take
 * their wording from `textsOf`, which keeps names, amounts and fallbacks alike in the two. A press
 * on the button goes through `oneAtATime` to `save`, which builds the HTML and hands it to
 * `savePdf`.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Page } from '../../../components/page/Page';
import { savePdf } from '../../../components/viewer/savePdf';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { oneAtATime } from '../../../core/state/oneAtATime';
import { setErrorMessage } from '../../../foundation/errors';
import { ImageLogoVorna, PaidLogo } from '../../../foundation/images';
import { showSnackbar } from '../../../foundation/notices';
import { makeStyles } from '../../../foundation/theme';
import { htmlStruk } from './htmlStruk';
import { COLUMNS, subTotalOf, textsOf, THANKS, VALIDITY, type Receipt } from './receipt';

/**
 * Failures end here as a snackbar instead of a rejection, so the caller goes on to release its
 * button without a `finally`.
 */
async function save(receipt: Receipt, invoice: string) {
  try {
    showSnackbar({ text: 'Downloading..', duration: 'long' });
    // The HTML is built inside the `try` too, so an error while putting it together is reported
    // like one from `savePdf`.
    await savePdf({ html: htmlStruk(receipt), name: `Vorna_UMKM_transaction_${invoice}` });
  } catch (error) {
    showSnackbar({ text: setErrorMessage(error), duration: 'long' });
  }
}

/** The receipt of a finished sale. */
export function PreviewStrukKasir({ route }: ScreenProps<'previewStrukKasir'>) {
  // Opened without parameters, the screen has an empty `sale` and shows the fallbacks of
  // `textsOf`. The invoice number is split off because it only names the file and the running
  // download; the card prints `orderNumber`.
  const { invoiceNumber = '', ...sale } = route.params ?? {};
  // The subtotal is added up from the lines rather than taken from the caller, and stands last so
  // that it wins over a value of that name in `sale`. Lines of 10,000 and 2,500 give 12,500; no
  // products give 0.
  const receipt = { ...sale, subTotal: subTotalOf(sale.products) };
  const { number, date, method, rows, sums, printed } = textsOf(receipt);
  const styles = useStyles();
  // Only for the look of the button. Repeated presses are held back by `oneAtATime`, which doesn't
  // have to wait for the next render.
  const [isSaving, setSaving] = useState(false);
  const download = () =>
    oneAtATime('receipt', invoiceNumber, async () => {
      setSaving(true);
      await save(receipt, invoiceNumber);
      // Reached after a failed download as well, since `save` swallows its error.
      setSaving(false);
    });
  return (
    <Page
      title="Struk Digital"
      footer={
        <ButtonMain
          title="Download Sebagai PDF"
          isLoad={isSaving}
          onPress={() => void download()}
        />
      }
    >
      <View style={styles.card}>
        <View style={styles.row}>
          <View style={styles.start}>
            <ImageLogoVorna height={34} />
            <Text style={styles.bold}>Kasir Vorna UMKM</Text>
          </View>
          <View style={styles.end}>
            <Text style={styles.text}>Nomor Transaksi</Text>
            <Text style={styles.number}>{number}</Text>
          </View>
        </View>
        <View style={styles.rule} />
        <View style={styles.row}>
          <Text style={[styles.text, styles.start]}>
            {'Tanggal '}
            <Text style={styles.bold}>{date}</Text>
          </Text>
          <Text style={styles.text}>
            {'Pembayaran '}
            <Text style={styles.bold}>{method}</Text>
          </Text>
        </View>
        <View style={styles.rule} />
        <Cells texts={COLUMNS.map(([name]) => name)} />
        {rows.map((texts, index) => (
          <Cells key={index} isProduct texts={texts} />
        ))}
        <View style={styles.rule} />
        <View>
          {/* Below the amounts, which it mustn't hide. */}
          <PaidLogo width={70} height={70} style={styles.stamp} />
          {sums.map(([name, value]) => (
            <View key={name} style={styles.sum}>
              <Text style={[styles.text, styles.name]}>{name}</Text>
              <Text style={[styles.bold, styles.value]}>{value}</Text>
            </View>
          ))}
        </View>
        <Text style={[styles.bold, styles.thanks]}>{THANKS}</Text>
        <Text style={styles.small}>{VALIDITY}</Text>
        <Text style={[styles.small, styles.printed]}>{printed}</Text>
      </View>
    </Page>
  );
}

/**
 * `texts` follow the order of `COLUMNS`: the text at index 2 lands under "Jumlah".
 */
type CellsProps = { texts: readonly string[]; isProduct?: boolean };

/**
 * One line of the table, either its head or a product. It walks through `COLUMNS`, not through
 * `texts`, so a missing text leaves its cell empty and the cells after it stay in place. The
 * shares 35, 25, 15 and 25 fill the width exactly; the gap is therefore padding within a cell, and
 * the last cell has none.
 */
function Cells({ texts, isProduct = false }: CellsProps) {
  const styles = useStyles();
  return (
    <View style={[styles.cells, isProduct && styles.product]}>
      {COLUMNS.map(([name, width], index) => (
        <Text
          key={name}
          style={[
            isProduct ? styles.fact : styles.head,
            { width: `${width}%` as const },
            index < COLUMNS.length - 1 && styles.gap,
          ]}
        >
          {texts[index]}
        </Text>
      ))}
    </View>
  );
}

/**
 * The stamp is positioned absolutely, so it takes no room from the amounts drawn after it. `sum`
 * leaves the left 40% of the width free, as the empty cell does in the document.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, padding: 12 },
  row: { flexDirection: 'row', gap: 12 },
  start: { flex: 1, gap: 4 },
  end: { flexShrink: 1, alignItems: 'flex-end', gap: 4 },
  rule: { height: 1, marginVertical: 12, backgroundColor: c.border },
  text: text.regular12,
  bold: text.bold12,
  number: { ...text.bold12, color: c.secondary, textAlign: 'right' },
  cells: { flexDirection: 'row' },
  product: { marginTop: 5 },
  head: text.regular10,
  fact: text.semiBold10,
  gap: { paddingRight: 4 },
  stamp: { position: 'absolute', top: 0, right: 20, opacity: 0.2 },
  sum: { flexDirection: 'row', paddingVertical: 4, paddingLeft: '40%' },
  name: { flex: 1 },
  value: { textAlign: 'right' },
  thanks: { marginTop: 24 },
  small: { ...text.regular12, marginTop: 4, lineHeight: 18, color: c.textInactive },
  printed: { marginTop: 30 },
}));
