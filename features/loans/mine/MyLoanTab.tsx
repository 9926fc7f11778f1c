/*
 * Shows one kind of loan as a list, headed by the unpaid and overdue sums and the filters. The
 * same component serves both tabs: `isPo` picks the wording, the type passed on to the detail page
 * and the extras that only purchase orders have. Filters live in the `loans` object from
 * `useMyLoans`, so a change in the head goes there and comes back as new rows. Pulling the list,
 * the retry and the refresh button all call the same `refresh`.
 */
import { Text, View } from 'react-native';
import { TextLink } from '../../../components/base/TextLink';
import { AppList } from '../../../components/list/AppList';
import { EmptyList } from '../../../components/list/EmptyList';
import { LoadFailure } from '../../../components/list/LoadFailure';
import { NoneFound } from '../../../components/list/NoneFound';
import { BadgeLoanPage } from '../../../components/loans/BadgeLoanPage';
import { CardMyLoan } from '../../../components/loans/CardMyLoan';
import { CardSummaryLoan } from '../../../components/loans/CardSummaryLoan';
import { FilterLoan } from '../../../components/loans/FilterLoan';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useNav } from '../../../core/navigation/navigation';
import { recordKey } from '../../../core/state/joinRows';
import { ImageMyLoanEmpty } from '../../../foundation/images';
import { makeStyles } from '../../../foundation/theme';
import { PoNotice } from '../parts/PoNotice';
import { RefreshButton } from '../parts/RefreshButton';
import type { LoanTabData } from './loanTabData';
import type { useMyLoans } from './useMyLoans';

/**
 * Derived from the hook, so that a change to what it returns shows up here as a type error.
 */
type MyLoans = ReturnType<typeof useMyLoans>;
type MyLoanTabProps = {
  data: LoanTabData;
  loans: MyLoans['invoice' | 'po'];
  isPo: boolean;
  /** The introduction is above the loans, not above the tabs. */
  hasIntro: boolean;
} & Pick<MyLoans, 'refresh'>;

/** The loans of one kind, under what is still to be paid for them. */
export function MyLoanTab(props: MyLoanTabProps) {
  const { loans, isPo, refresh } = props;
  const nav = useNav();
  const { list, rows, isFiltered } = loans;
  // `loans` may be of either kind, and not both lists need have this flag; the `in` check narrows
  // the type before it is read.
  const hasNews = 'isStatusChanged' in list && list.isStatusChanged;
  // The number travels in the route's params, where `readLoan` takes 1 for a purchase order's
  // loan.
  const type = isPo ? 1 : 0;
  // For a seller without such loans, not for a filter without a hit.
  if (isPo && !FEATURE_FLAG.PO_FINANCING && !isFiltered && rows.data?.length === 0) {
    // Reached only when the rows are known to be empty: while `rows.data` is undefined the
    // comparison with 0 fails and the list below is shown. A seller who already has such loans
    // keeps seeing them with the flag off.
    return (
      <PoNotice title="Layanan Sedang Dalam Pengembangan">
        Layanan Pinjaman Purchase Order kami saat ini tidak tersedia karena kami sedang meningkatkan
        sistem untuk pengalaman yang lebih baik. Kami akan memberi tahu Anda segera setelah layanan
        kembali tersedia. Terima kasih atas pengertiannya.
      </PoNotice>
    );
  }
  // The head is passed as an element, so it scrolls with the loans and keeps its state between
  // renders; a component function created inline would be mounted anew each time. An empty list
  // says either that the filter has no hit or that there are no loans yet. The threshold of 0.2
  // reports the end a fifth of the list's visible height early.
  return (
    <>
      <AppList
        {...rows}
        onRefresh={refresh}
        keyExtractor={recordKey}
        onEndReachedThreshold={0.2}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={<Head {...props} />}
        empty={isFiltered ? <NoneFound what="Pinjaman" /> : <NoLoans />}
        renderItem={({ item }) => (
          <CardMyLoan
            data={item}
            type={type}
            onPress={() =>
              nav.navigate('loan-detail', { invoice_number: item.invoice_number, type })
            }
          />
        )}
      />
      {isPo && <RefreshButton isVisible={hasNews} onPress={refresh} />}
    </>
  );
}

function Head({ data, loans, isPo, hasIntro, refresh }: MyLoanTabProps) {
  const styles = useStyles();
  // Each filter hands `change` only the field it alters. The reset clears date, status and bank
  // but doesn't name the keyword, which belongs to the search field above the tabs.
  const { filters, change } = loans;
  // A failure of the sums replaces just the two cards; the filters and the loans below stay
  // usable.
  return (
    <View style={styles.head}>
      {hasIntro && (
        <View style={styles.intro}>
          <BadgeLoanPage />
        </View>
      )}
      <Text style={styles.title}>Total Tagihan</Text>
      {data.failure === undefined ? (
        <View style={styles.cards}>
          <CardSummaryLoan
            title="Belum Dibayar"
            price={data.price}
            invoice={data.invoice}
            isLoading={data.isLoading}
          />
          <CardSummaryLoan
            title="Jatuh Tempo"
            price={data.priceDue}
            invoice={data.invoiceDue}
            isLoading={data.isLoading}
          />
        </View>
      ) : (
        <LoadFailure isSmall message={data.failure} onRetry={refresh} />
      )}
      <FilterLoan
        isPoFinancing={isPo}
        radioType={isPo}
        date={filters.date}
        status={filters.status}
        bank={filters.bank}
        onDateChange={(date) => change({ date })}
        onStatusChange={(status) => change({ status })}
        onBankChange={(bank) => change({ bank })}
        onReset={() => change({ date: '', status: null, bank: null })}
      />
    </View>
  );
}

/** In place of the seller's loans while there are none. */
function NoLoans() {
  const styles = useStyles();
  const nav = useNav();
  // The texts around the link are string expressions because JSX drops spaces next to a line
  // break, and the words would run into the link.
  return (
    <EmptyList
      picture={ImageMyLoanEmpty}
      title="Belum ada pinjaman yang diajukan"
      description={
        <>
          {'Klik di sini untuk mengetahui '}
          <TextLink style={styles.link} onPress={() => nav.navigate('loan-available')}>
            Pinjaman Tersedia
          </TextLink>
          {' yang memenuhi syarat bagi Anda.'}
        </>
      }
    />
  );
}

const useStyles = makeStyles((c, text) => ({
  head: { gap: 12 },
  // The box brings a page's margins, which the list has already.
  intro: { margin: -16 },
  title: text.bold14,
  cards: { flexDirection: 'row', gap: 8 },
  link: { color: c.secondaryLight },
}));
