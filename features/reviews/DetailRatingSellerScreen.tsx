/*
 * Shows the store's rating for financing in cards for deliveries, transactions, documents and
 * loans. The numbers come from two records in the store, the rating and the documents; the screen
 * dispatches requests and gets the answers back through its selectors. Its own state is just which
 * of two sheets is open. The cards have to cope with missing parts, because they are drawn before
 * an answer has filled them.
 */
import { useState } from 'react';
import { ModalDetailRatingToko } from '../../components/dashboard/ModalDetailRatingToko';
import { ModalDocumentComplete } from '../../components/dashboard/ModalDocumentComplete';
import { LoadFailure } from '../../components/list/LoadFailure';
import { Page } from '../../components/page/Page';
import { useNav } from '../../core/navigation/navigation';
import { useOnReturn } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { IconDelivery, IconFile, IconReceipt } from '../../foundation/icons';
import { useColors } from '../../foundation/theme';
import { hasMembers } from '../../foundation/values';
import type { SellerRating } from '../../services/types/dashboard';
import { getCheckDocument, getRatingSeller } from '../dashboard/actions';
import { selectFinancingDocuments, selectSellerRating } from '../dashboard/selectors';
import { DocumentsCard } from './seller/DocumentsCard';
import { HistoryCard, HistoryRow, Tally } from './seller/HistoryCard';
import { Profile } from './seller/Profile';

/**
 * One value serves both sheets, so they can't be open together; undefined means that neither is.
 */
type Shown = 'summary' | 'documents';

/** How the marketplace scores the store for financing, as Beranda has last loaded it. */
export function DetailRatingSeller() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const record = useAppSelector(selectSellerRating);
  const documents = useAppSelector(selectFinancingDocuments);
  const [shown, setShown] = useState<Shown>();
  const close = () => setShown(undefined);
  // The object itself is read without a guard, but its parts may be missing, hence the optional
  // chaining below.
  const rating = record.data;
  // He may have given what was missing.
  useOnReturn(() => {
    // The two requests don't wait for each other, so one card may be up to date before another.
    void dispatch(getCheckDocument());
    void dispatch(getRatingSeller());
  });
  // The failure takes over the page only when there is nothing to show. If a refresh fails while
  // an earlier rating is still in the record, the cards stay.
  if (record.isError && !hasMembers(rating)) {
    return (
      <Page white title="Rating Seller">
        <LoadFailure message={record.message} onRetry={() => void dispatch(getRatingSeller())} />
      </Page>
    );
  }
  return (
    <Page title="Rating Seller" contentStyle={EDGE_TO_EDGE}>
      <Profile rating={rating} onExplain={() => setShown('summary')} />
      <Deliveries history={rating.delivery} />
      <HistoryCard
        title="Riwayat Transaksi"
        text="Rate transaksi yang telah sukses dilakukan oleh penjual"
        score="Skor Transaksi"
        progress={rating.transaction?.progress}
      >
        <HistoryRow icon={<IconReceipt />} title="Transaksi Selesai">
          <Tally {...rating.transaction?.details?.[0]} unit="Transaksi" />
        </HistoryRow>
      </HistoryCard>
      <DocumentsCard
        check={documents.data}
        onShow={() => setShown('documents')}
        onComplete={() => nav.navigate('document')}
      />
      <Loans history={rating.financing} />
      <ModalDetailRatingToko
        isVisible={shown === 'summary'}
        onClose={close}
        data={record}
        document={documents}
      />
      <ModalDocumentComplete isVisible={shown === 'documents'} onClose={close} />
    </Page>
  );
}

/**
 * Titles for the types that the server sends; a type not listed here gets an empty title instead
 * of its raw key.
 */
const DELIVERIES: Record<string, string> = {
  success: 'Pemrosesan Sukses',
  on_time: 'Tepat Waktu',
  cancel: 'Pesanan Dibatalkan',
};

function Deliveries({ history }: { history: SellerRating['delivery'] }) {
  // Without a history the card still shows its title and texts, just no rows.
  const { success, danger } = useColors();
  return (
    <HistoryCard
      title="Riwayat Pemrosesan Pesanan"
      text="Rate Pengiriman Barang yang telah sukses maupun pengiriman yang dibatalkan"
      score="Skor Pengiriman"
      progress={history?.progress}
    >
      {history?.details?.map(({ type = '', percentage = 0, ...counts }, index) => {
        // Whatever isn't one of these two gets the danger colour, a cancelled order as well as a
        // missing or unknown type.
        const isGood = type === 'success' || type === 'on_time';
        // Type and percentage have been taken out, so counts carries the remaining numbers on to
        // Tally. The line is left out at index 2, the third row, whatever the length of the list.
        return (
          <HistoryRow
            key={index}
            icon={<IconDelivery color={isGood ? success : danger} />}
            title={DELIVERIES[type] ?? ''}
            share={percentage}
            isLined={index !== 2}
          >
            <Tally {...counts} unit="pengiriman" />
          </HistoryRow>
        );
      })}
    </HistoryCard>
  );
}

function Loans({ history }: { history: SellerRating['financing'] }) {
  return (
    <HistoryCard
      title="Riwayat Pinjaman Financing"
      text="Rate Pengajuan pinjaman yang telah sukses dilakukan oleh penjual"
      score="Skor Pinjaman"
      progress={history?.progress}
    >
      {history?.details?.map(({ type, percentage = 0, achieved, total = 0 }, index) => {
        // Anything other than 'po' is presented as invoice financing, a missing type included.
        const isOrder = type === 'po';
        // A missing total counts as 0, and then a sentence replaces the tally and no share is
        // passed, so a seller who never applied doesn't see a score of zero. With a total of 4 and
        // 3 achieved, both numbers go to Tally and the percentage is shown as sent, not worked out
        // here.
        return (
          <HistoryRow
            key={index}
            icon={isOrder ? <IconReceipt /> : <IconFile width={24} height={24} />}
            title={isOrder ? 'PO Financing' : 'Invoice Financing'}
            share={total > 0 ? percentage : undefined}
            isLined
          >
            {total > 0 ? (
              <>
                Pinjaman Sukses <Tally achieved={achieved} total={total} unit="Pengajuan" />
              </>
            ) : (
              'Belum ada Pengajuan'
            )}
          </HistoryRow>
        );
      })}
    </HistoryCard>
  );
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const EDGE_TO_EDGE = { padding: 0 };
