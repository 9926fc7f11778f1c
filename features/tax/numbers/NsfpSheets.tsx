/*
 * Renders the three sheets that belong to one list of numbers: the question before a deletion, the
 * cancellation of an order's invoice, and the voucher to pass on to the buyer. Which sheet is
 * open, and what it is about, comes from the view store inside the handlers, where the cards'
 * functions put it. The buttons call back into the same handlers, which change that store and so
 * close the sheet again.
 */
import { ModalTaxCancel } from '../../../components/tax/ModalTaxCancel';
import { ModalTaxInvoice } from '../../../components/tax/ModalTaxInvoice';
import { useNav } from '../../../core/navigation/navigation';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { IllustrationGeneralTrash } from '../../../foundation/illustrations';
import { formatNsfp } from '../../../foundation/numbers';
import { VornaText } from '../../../kit';
import { cancelInvoice } from '../changes/invoices';
import type { NsfpHandlers } from './nsfpHandlers';

/** The questions and answers around the numbers of one list. */
export function NsfpSheets({ handlers }: { handlers: NsfpHandlers }) {
  // `serialNumber` can go to the cancellation as an invoice because the handler that opens that
  // sheet wrote one there; for a deletion it holds an id, so the question shows `selectedNsfp`
  // instead.
  const { modalDelete, modalCancelReason, modalVoucher, serialNumber, selectedNsfp, voucher } =
    useViewStore(handlers.view);
  const nav = useNav();
  // Comes from the app's store, as the deletion runs there; the sheet stays open and busy until
  // `handleDeleteNsfp` has its outcome.
  const isDeleting = useAppSelector(({ tax }) => tax.deleteNsfp.isLoading);
  return (
    <>
      <ModalTaxInvoice
        visible={modalDelete}
        image={IllustrationGeneralTrash}
        subtitle={`Yakin Akan Menghapus NSFP\n${formatNsfp(selectedNsfp)}?`}
        button={{ title: 'Batal', onPress: handlers.closeModalDelete }}
        secondButton={{ title: 'Hapus', onPress: () => void handlers.handleDeleteNsfp() }}
        isLoading={isDeleting}
      />
      <ModalTaxCancel
        visible={modalCancelReason}
        invoiceNumber={serialNumber}
        setModalCancelReason={handlers.setModalCancelReason}
        cancel={cancelInvoice}
        // The order's page has the chat with its buyer.
        onContact={(invoice) =>
          nav.navigate('detailTransaction', { transaction_id: String(invoice) })
        }
      />
      <ModalTaxInvoice
        visible={modalVoucher}
        title="Hubungi Pembeli untuk Membatalkan Pesanan"
        onClose={handlers.closeModalVoucher}
      >
        <VornaText variant="BodySmallRegular">
          Berikan kode voucher dibawah ini kepada pembeli untuk memproses pembatalan pesanan
        </VornaText>
        <VornaText selectable variant="Heading4" style={{ marginTop: 16 }}>
          {voucher}
        </VornaText>
      </ModalTaxInvoice>
    </>
  );
}
