/*
 * Shows the stored NIB submission as a card with its state and a card of labelled facts in two
 * sections. The screen takes the record from the store, has it loaded again on loss, on a pull or
 * after a press on the error, and hands the same `data` to both cards. Two functions turn that
 * record into pairs of title and value, which `Section` writes as rows, so another field needs no
 * more than another pair. A refused submission also gets a button that takes the record along to
 * the form.
 */
import { Text, View } from 'react-native';
import { BadgeNib } from '../../components/badges/BadgeNib';
import { Text as Badge } from '../../components/base/Text';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { EmptyList } from '../../components/list/EmptyList';
import { ListVertical } from '../../components/list/ListVertical';
import { WrapperLoadList } from '../../components/list/WrapperLoadList';
import { Page } from '../../components/page/Page';
import { useNav } from '../../core/navigation/navigation';
import { useOnLoss } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { usePulled } from '../../core/state/usePulled';
import { formatDate } from '../../foundation/dates';
import { setCurrency } from '../../foundation/money';
import { splitPhoneNumberWithStrip } from '../../foundation/numbers';
import { asText } from '../../foundation/text';
import { makeStyles } from '../../foundation/theme';
import { hasMembers } from '../../foundation/values';
import type { NibSubmission } from '../../services/types/nib';
import { getRegisterNib } from './actions';
import { classChoice, GENDER_ENTRIES, regionChoice } from './choices';
import { selectNib } from './selectors';

/** The seller's application for a business licence, and its state. */
export function RegisterNIBDetail() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const nib = useAppSelector(selectNib);
  // Returns the promise of the load for `usePulled`; the other callers drop it with `void`.
  const load = () => dispatch(getRegisterNib());
  const pulled = usePulled(load);
  // The first value is true after a failure as well, which tells an error apart from a state
  // without any outcome. Trying again after an error is left to `onErrorPress`.
  useOnLoss(nib.isSuccess || nib.isError, nib.isLoading, () => void load());
  const { data } = nib;
  // Compared in lower case, so 'Ditolak' and 'DITOLAK' both count. Any other state leaves the
  // footer `false`, and no button is shown.
  const isRefused = asText(data.status).toLowerCase() === 'ditolak';
  return (
    <Page
      title="Detail Pendaftaran"
      {...pulled}
      footer={
        isRefused && (
          <ButtonMain
            title="Revisi & Ajukan kembali"
            onPress={() => nav.navigate('register-nib-form', { data })}
          />
        )
      }
    >
      <WrapperLoadList state={nib} onErrorPress={() => void load()}>
        {hasMembers(data) ? (
          <>
            <HeaderRegisterNIB data={data} />
            <InfoRegisterNIB data={data} />
          </>
        ) : (
          <EmptyList title="Belum ada data apapun." />
        )}
      </WrapperLoadList>
    </Page>
  );
}

/**
 * The title also serves as the row's key, so it must be unique within its section. The order of
 * the pairs is the order on the screen.
 */
type Fact = readonly [title: string, value: string | undefined];

/** Nothing for a value that is missing, not even its unit. */
function written(value: unknown, write: (text: string) => string) {
  // The check is on the text, not on the value: '120' with the unit for land becomes '120 m2', and
  // '0' still gets its unit, while an empty text is returned before `write` can run.
  const text = asText(value);
  return text && write(text);
}

/**
 * The prefix is added within `written`, so a missing amount doesn't leave a lone 'Rp' behind.
 */
const amount = (value: unknown) => written(value, (text) => `Rp${setCurrency(text)}`);

/**
 * Gender and region are stored as ids and looked up for their names. An id that isn't found gives
 * undefined, so its row stays, without a value. The gender's id is compared strictly, so a number
 * wouldn't match the same digits as text.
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
 * Class and region are looked up by id as above. Units are put on here and not in the record,
 * which goes back to the form as it was: 3 workers read '3 Karyawan' on this screen only.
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
function InfoRegisterNIB({ data }: { data: NibSubmission }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Section title="Informasi Pribadi" facts={personalFacts(data)} />
      <View style={styles.line} />
      <Section title="Informasi Usaha" facts={businessFacts(data)} />
    </View>
  );
}

/**
 * Knows nothing of the submission itself, so both groups of facts share it. A fact without a value
 * still gets its row.
 */
function Section({ title, facts }: { title: string; facts: readonly Fact[] }) {
  const styles = useStyles();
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

/** The application's state, and since when. */
function HeaderRegisterNIB({ data }: { data: NibSubmission }) {
  const styles = useStyles();
  // The whole text has to match apart from its case: 'NIB Sudah Disahkan' does, 'Disahkan' alone
  // doesn't. It decides only about the hint to check the email; `BadgeNib` gets the status
  // unchanged.
  const isGranted = asText(data.status).toLowerCase() === 'nib sudah disahkan';
  return (
    <View style={[styles.card, styles.raised]}>
      <View style={styles.badges}>
        <Text style={styles.title}>Status Pengajuan:</Text>
        <BadgeNib status={data.status} />
        {isGranted && (
          <Badge withBadge error>
            Silakan Check Email Anda
          </Badge>
        )}
      </View>
      <View>
        <Text style={styles.title}>Tanggal Pengaujuan</Text>
        <Text style={styles.text}>{formatDate(data.createdAt, 'DD MMMM YYYY')}</Text>
      </View>
    </View>
  );
}

/**
 * The shared card style is spread first, so that the gap and padding given here win over its own.
 * `raised` comes after `card` in the header's style list for the same reason.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, gap: 12, padding: 16 },
  raised: { elevation: c.elevationLow },
  badges: { alignItems: 'flex-start', gap: 8 },
  title: text.bold14,
  text: text.regular14,
  section: { gap: 12 },
  line: { height: 1, backgroundColor: c.border },
}));
