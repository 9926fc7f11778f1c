/*
 * Shows one loan: its numbers, the amounts with what is to be repaid, the bank, other parties,
 * payment proofs and history. useLoanDetail provides the loan along with the loading state, the
 * failure and the actions, and the components below draw what they are given. Until there is a
 * loan, bones stand in for the values while the section titles are already there. A failure brings
 * up a dialog whose button and backdrop both leave the screen.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { ModalMain } from '../../../components/dialogs/ModalMain';
import { HeaderComponent } from '../../../components/headers/HeaderComponent';
import { Bone } from '../../../components/list/Bone';
import { Page } from '../../../components/page/Page';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { MODAL_DEFAULT, MODAL_ERROR } from '../../../foundation/constants/modals';
import { lineBelow, makeStyles } from '../../../foundation/theme';
import { Proofs } from './Proofs';
import { LinkText, RowDetail } from './RowDetail';
import type { readLoan } from './readLoan';
import { useLoanDetail } from './useLoanDetail';

/** One of the seller's loans, and what would have to be paid back today. */
export function LoanDetail({ route }: ScreenProps<'loan-detail'>) {
  const styles = useStyles();
  // The numbers, amounts, bank and parties of a loan come as label and value pairs, and the label
  // serves as key, so no label may occur twice within one list.
  const { loan, failure, ...page } = useLoanDetail(route.params);
  // Tested against undefined, so even an empty failure message selects the error dialog. ModalMain
  // is rendered in either case; the props spread into it decide what it shows.
  const problem =
    failure === undefined ? MODAL_DEFAULT : MODAL_ERROR(failure, 'Gagal Mengambil Data Pinjaman');
  return (
    <Page header={<Header number={loan?.number} />} contentStyle={styles.page}>
      {loan ? (
        <>
          <View style={styles.section}>
            {loan.numbers.map(([label, value]) => (
              <RowDetail key={label} label={label} value={value} />
            ))}
            <RowDetail label="Nomor Invoice">
              <LinkText onPress={page.openOrder}>{loan.invoice || '-'}</LinkText>
            </RowDetail>
          </View>
          <Money loan={loan} isLoading={page.isLoading} onRefresh={page.refresh} />
        </>
      ) : (
        <View style={styles.section}>
          <Bones count={12} />
        </View>
      )}
      <Section title="Informasi Bank">
        {loan?.bank.map(([label, value]) => (
          <RowDetail key={label} label={label} value={value} />
        ))}
      </Section>
      <Section title="Informasi Lain">
        {loan?.parties.map(([label, value]) => (
          <RowDetail key={label} label={label}>
            <LinkText>{value}</LinkText>
          </RowDetail>
        ))}
      </Section>
      <Section title="Bukti Pembayaran" placeholder={<Bone style={styles.block} />}>
        {loan && <Proofs proofs={loan.proofs} />}
      </Section>
      <Section title="Riwayat Pinjaman">{loan && <History stages={loan.history} />}</Section>
      <ModalMain
        {...problem}
        buttonTitle="Kembali"
        onButtonPress={page.leave}
        onBackdropPress={page.leave}
      />
    </Page>
  );
}

/** The number stays in one piece. */
function Header({ number }: { number: string | undefined }) {
  // A missing and an empty number both give "Detail Pinjaman #-".
  const title = `Detail Pinjaman #${number || '-'}`;
  return <HeaderComponent nav={useNav()} title={title} numberOfLines={1} shrinks />;
}

type SectionProps = { title: string; placeholder?: ReactNode; children?: ReactNode };

/** Its title stays while the loan loads. */
function Section({ title, placeholder, children }: SectionProps) {
  // Children that are undefined or null count as still loading, which is why callers pass
  // loan?.bank.map or loan && followed by the content. An empty list is neither, so a loaded loan
  // without bank rows shows the title alone, with no bones.
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children ?? placeholder ?? <Bones count={3} />}
    </View>
  );
}

const Bones = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, index) => <Bone key={index} />);

/**
 * Taken from what readLoan returns, so the types here follow a change there; the import is for
 * types alone and adds no code at run time.
 */
type Loan = ReturnType<typeof readLoan>;
type MoneyProps = { loan: Loan; isLoading: boolean; onRefresh: () => void };

function Money({ loan, isLoading, onRefresh }: MoneyProps) {
  // While isLoading is true the refresh button is disabled and greyed, so a second refresh can't
  // be started from it before the first ends.
  const styles = useStyles();
  return (
    <View style={styles.money}>
      {loan.amounts.map(([label, amount]) => (
        <RowDetail key={label} label={label} value={amount} />
      ))}
      <View style={styles.line} />
      <RowDetail label="Nilai Pengembalian">
        <View style={styles.today}>
          <Text style={styles.sum}>{loan.toRepay}</Text>
          <ButtonText
            title="Refresh Data"
            disabled={isLoading}
            style={[styles.refresh, isLoading && styles.busy]}
            onPress={onRefresh}
          />
        </View>
      </RowDetail>
      <RowDetail label="Dibayarkan ke Penjual">
        <Text style={styles.sum}>{loan.paidOut}</Text>
      </RowDetail>
    </View>
  );
}

/** When the loan reached which stage. */
function History({ stages }: { stages: Loan['history'] }) {
  // notes goes through Boolean because an empty string would otherwise be put bare into a View,
  // and React Native takes text only inside Text.
  const styles = useStyles();
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.header]}>
        <Text style={styles.cell}>Waktu</Text>
        <Text style={styles.cell}>Status</Text>
      </View>
      {stages.map(({ time, stage, notes }, index) => (
        <View key={index} style={styles.row}>
          <Text style={styles.cell}>{time}</Text>
          <View style={styles.stage}>
            <Text style={styles.stageName}>{stage}</Text>
            {Boolean(notes) && <Text style={styles.notes}>{notes}</Text>}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The page has no padding and a gap of 8, so its background shows as bands between the sections.
 * cell and stage both have flex 1, which keeps the two columns of the history equally wide.
 */
const useStyles = makeStyles((c, text) => ({
  page: { gap: 8, padding: 0, backgroundColor: c.containerInactive },
  section: { gap: 21, padding: 16, backgroundColor: c.container },
  title: text.bold18,
  block: { height: 50 },
  money: { gap: 21, padding: 16, backgroundColor: c.card },
  line: { height: 1, backgroundColor: c.border },
  today: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  sum: { ...text.bold14, lineHeight: 20, color: c.secondary },
  refresh: { fontSize: 14, lineHeight: 20, textDecorationLine: 'underline' },
  busy: { color: c.textInactive },
  table: { gap: 12 },
  row: { flexDirection: 'row' },
  header: { ...lineBelow(c), paddingBottom: 8 },
  cell: { ...text.bold14, flex: 1, textAlign: 'center', color: c.textInactive },
  stage: { flex: 1, gap: 4 },
  stageName: { ...text.bold14, textAlign: 'center', color: c.textInactive },
  notes: { ...text.regular12, lineHeight: 18, textAlign: 'center', fontStyle: 'italic' },
}));
