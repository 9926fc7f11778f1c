/*
 * Turns a stored application into two lists of title and text, one on the person and one on the
 * business, and draws them as sections of one card with a line between. The fact builders do all
 * the formatting and `Section` only lays out the result, so a new row needs just an entry in one
 * of the lists.
 */
import { Text, View } from 'react-native';
import { ListVertical } from '../../../components/list/ListVertical';
import { formatDate } from '../../../foundation/dates';
import { setCurrency } from '../../../foundation/money';
import { splitPhoneNumberWithStrip } from '../../../foundation/numbers';
import { asText } from '../../../foundation/text';
import type { NibSubmission } from '../../../services/types/nib';
import { classChoice, GENDER_ENTRIES, regionChoice } from '../choices';
import { useCardStyles } from './cardStyles';

/**
 * An undefined value still gets its row: `Section` passes it on as the description.
 */
type Fact = readonly [title: string, value: string | undefined];

/** Nothing for a value that is missing, not even its unit. */
function written(value: unknown, write: (text: string) => string) {
  // Empty text is returned before `write` runs. So "120" becomes "120 m2", while a missing area
  // stays empty instead of reading " m2".
  const text = asText(value);
  return text && write(text);
}

const amount = (value: unknown) => written(value, (text) => `Rp${setCurrency(text)}`);

/**
 * The gender is stored as an id and looked up among the form's own options: "L" reads "Laki-laki",
 * and an unknown id gives undefined.
 */
const personalFacts = (data: NibSubmission): Fact[] => [
  ['Nama', data.nama],
  ['NIK', data.nomor_induk],
  ['Tanggal Lahir', formatDate(data.tanggal_lahir, 'DD-MM-YYYY')],
  ['Jenis Kelamin', GENDER_ENTRIES.find(([id]) => id === data.jenis_kelamin)?.[1]],
  ['Alamat sesuai KTP', regionChoice(data.daerah_id)?.name],
  ['No. Handphone', written(data.telp, (text) => `(+62) ${splitPhoneNumberWithStrip(text)}`)],
];

/**
 * Region and class go through the pickers' own naming, so they read here as they did when chosen.
 */
const businessFacts = (data: NibSubmission): Fact[] => [
  ['Total Modal Dasar', amount(data.total_modal_dasar)],
  ['Klasifikasi Baku Lapangan Usaha Indonesia (KBLI)', classChoice(data.kbli)?.name],
  ['Lokasi Usaha', regionChoice(data.proyek_daerah_id)?.name],
  ['Detail Alamat', data.alamat],
  ['Luas Tanah', written(data.luas_tanah, (text) => `${text} m2`)],
  ['Jumlah Tenaga Kerja', written(data.jumlah_tki_l, (text) => `${text} Karyawan`)],
  ['Produk/Jasa yang ditawarkan', data.jenis_produksi],
  ['Omzet tahunan', amount(data.kapasitas)],
];

/** What the seller has handed in. */
export function InfoRegisterNIB({ data }: { data: NibSubmission }) {
  const styles = useCardStyles();
  return (
    <View style={styles.card}>
      <Section title="Informasi Pribadi" facts={personalFacts(data)} />
      <View style={styles.line} />
      <Section title="Informasi Usaha" facts={businessFacts(data)} />
    </View>
  );
}

/**
 * Titles serve as React keys, so they must differ within one list.
 */
function Section({ title, facts }: { title: string; facts: readonly Fact[] }) {
  const styles = useCardStyles();
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {facts.map(([label, value]) => (
        <ListVertical key={label} title={label} description={value} />
      ))}
    </View>
  );
}
