import { useEffect } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import type { RouteParams } from '../../../core/navigation/params';
import { analyticsLog } from '../../../core/reporting/analytics';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { isServiceType } from '../../../foundation/orderShipping';
import { NEW_ORDER, STEP } from '../../../foundation/orderStatus';
import type { TransactionOrder } from '../../../services/types/order';
import { useNpwpGate } from '../../dashboard/actions';
import { getDocumentList } from '../../documents/actions';
import { getStatus, resetNsfpStock } from '../../tax/actions';
import { getDownloadPdf } from '../actions';
import { documentPage } from '../documents/documentPage';
import { factsOf, useOrderFacts } from '../facts';
import { useOrderFlows } from '../useOrderFlows';
import { useOrderLoads } from './useOrderLoads';
import { useSignedDocuments } from './useSignedDocuments';

/** The order on screen: what follows from it, and what the seller can do with it. */
export function useOrderDetail(params: RouteParams['detailTransaction']) {
  const nav = useNav();
  const loads = useOrderLoads(params);
  const flows = useOrderFlows({ name: 'detail', reload: loads.callbackFunction });
  const order = useAppSelector((state) => state.transaction.detailTransaction.data);
  const hasAddress = useAppSelector((state) => Boolean(selectSeller(state)?.address));
  useOrderGates(order);
  const { signedCopies, getDocument } = useSignedDocuments(order.invoice_number);
  const facts = {
    ...useOrderFacts(order),
    /** The status of its payout, when the detail was opened from there. */
    statusFundDisburs: params?.statusFundDisburs,
    payoutAccount: flows.payout.account,
    signedCopies,
  };

  const operations = {
    ...loads,
    getDocument,
    /** Sends the order, or finishes a service order. Without an address the sending says so. */
    handleSendOrder: () =>
      isServiceType(order) && hasAddress
        ? flows.finishing.start(order)
        : flows.sending.start(order),
    goToTemplateDeliveryDoc() {
      const link = documentPage('sj', order.invoice_number);
      nav.navigate('previewDocument', { link, title: 'Surat Jalan', withDownload: true });
      analyticsLog('detail_transaksi_unduh_template_surat_jalan');
    },
    goToPreviewDeliveryDoc: () =>
      nav.navigate('previewDocument', { link: `https://${order.files?.delivery_document}` }),
    openBuyerChat: () => flows.chat.open(order),
  };
  return { order, facts, operations, flows };
}

/** What every section and footer of the order detail gets. */
export type OrderViewProps = ReturnType<typeof useOrderDetail>;

const BEFORE_ARRIVAL = [
  ...NEW_ORDER,
  STEP.IN_PROCESS,
  STEP.WAITS_FOR_PICKUP,
  STEP.READY,
  STEP.ON_THE_WAY,
];

/** Whether the order still takes one of the seller's numbers for tax invoices. */
const needsNumber = (order: TransactionOrder) =>
  BEFORE_ARRIVAL.includes(order.status?.id ?? 0) || factsOf(order).isPrepaidBilling;

/** What each order that arrives asks for, and what the seller owes before any order goes on. */
function useOrderGates(order: TransactionOrder) {
  const dispatch = useAppDispatch();
  const lacksNpwp = useAppSelector((state) => {
    const seller = selectSeller(state);
    return seller !== undefined && !seller.npwp;
  });

  useEffect(() => {
    if (!order.invoice_number) return;
    void dispatch(getDownloadPdf(order.invoice_number));
    if (needsNumber(order)) void dispatch(getStatus());
    else dispatch(resetNsfpStock());
  }, [dispatch, order]);

  // The gate leads to one of the seller's documents.
  useEffect(() => {
    if (lacksNpwp) void dispatch(getDocumentList({}, 'init'));
  }, [dispatch, lacksNpwp]);
  useNpwpGate();
}
