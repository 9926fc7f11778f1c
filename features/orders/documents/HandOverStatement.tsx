/*
 * Puts the names of the parties and the numbers of the order into the fixed wording of the
 * handover, then sets the two signature columns below. It only displays: the names arrive ready in
 * parties, the numbers are read from the order, and the button that the text speaks of is not part
 * of it. The same receiver and seller run through all three points, so a change in parties shows
 * in each of them.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles } from '../../../foundation/theme';
import type { TransactionOrder } from '../../../services/types/order';
import type { Parties } from './parties';

type HandOverStatementProps = { order: TransactionOrder; parties: Parties };

/** What the buyer declares by receiving the goods, and both signatures. */
export function HandOverStatement({ order, parties }: HandOverStatementProps) {
  const styles = useStyles();
  // These go into template strings, where a missing number would be printed as the word
  // "undefined"; the empty defaults prevent that.
  const { purchase_order_number: po = '', sales_order_number: so = '', bast_number = '' } = order;
  const { receiver, seller, buyer } = parties;
  return (
    <>
      <Text style={styles.text}>
        {'Dengan menekan tombol '}
        <Text style={styles.bold}>Terima Barang.</Text>
        {` ${receiver} menerima dan menyatakan bahwa :`}
      </Text>
      <Point number={1}>
        {`Dokumen ini menjadi acuan utama bagi ${seller.name} dalam melakukan penagihan kepada ${receiver} dan diakui oleh masing-masing pihak keabsahannya tanpa memerlukan tandatangan basah di dokumen ini oleh masing - masing pihak.`}
      </Point>
      <Point number={2}>
        {`Segala Kewajiban ${seller.name} atas pekerjaan dengan nomor PO/SO ${po} /${so} sudah selesai dilakukan sepenuhnya dan diterima dengan baik oleh ${receiver}`}
      </Point>
      <Point number={3}>
        {`${receiver} menyatakan telah menyetujui Berita Acara Serah Terima ${bast_number} dan menerima invoice yang dikeluarkan bersamaan dengan Berita Acara Serah Terima. ${receiver} dengan ini wajib melakukan pembayaran atas telah diselesaikannya pekerjaan dengan nomor PO/SO PO/SO ${po} / ${so} yang dilimpahkan dan/atau dipercayakan kepada ${seller.name || 'Group Baru'}`}
      </Point>
      <View style={styles.signatures}>
        <Signature names={[seller.name, seller.person]} />
        <Signature names={buyer.signature} />
      </View>
    </>
  );
}

/**
 * Number and text are two Texts in a row. The second takes the remaining width, so a long sentence
 * wraps beside its number and not beneath it.
 */
function Point({ number, children }: { number: number; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.point}>
      <Text style={styles.text}>{`${number}. `}</Text>
      <Text style={[styles.text, styles.wrapping]}>{children}</Text>
    </View>
  );
}

/** The company, room to sign, the person. */
function Signature({ names: [company, person] }: { names: (string | undefined)[] }) {
  // Only the first two names are used, company before person. Either may be undefined, which
  // leaves its line empty.
  const styles = useStyles();
  return (
    <View style={styles.signature}>
      <Text style={styles.name}>{company}</Text>
      <Text style={styles.name}>{person}</Text>
    </View>
  );
}

/**
 * Both signature columns stretch to the height of the taller one, and space-between pushes the
 * person to the bottom. So the two persons stay level even if one company name takes two lines,
 * with at least 100 between company and person.
 */
const useStyles = makeStyles((_, text) => ({
  text: { ...text.regular12, lineHeight: 18 },
  bold: text.bold12,
  point: { flexDirection: 'row' },
  wrapping: { flex: 1 },
  signatures: { flexDirection: 'row', gap: 16, marginTop: 150, marginBottom: 100 },
  signature: { flex: 1, justifyContent: 'space-between', gap: 100 },
  name: { ...text.regular12, lineHeight: 18, textAlign: 'center' },
}));
