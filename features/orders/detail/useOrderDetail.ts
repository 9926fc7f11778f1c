import { useNav } from '../../../core/navigation/navigation';
import type { RouteParams } from '../../../core/navigation/params';
import { analyticsLog } from '../../../core/reporting/analytics';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { documentPage } from '../documents/documentPage';
import { useOrderFacts } from '../facts';
import { useOrderFlows } from '../useOrderFlows';
import { useOrderGates } from './useOrderGates';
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
      facts.isServiceProductType && hasAddress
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
