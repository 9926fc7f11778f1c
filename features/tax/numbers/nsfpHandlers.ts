import { showToastAlert } from '../../../components/notices/ToastAlert';
import { CANCELED, PENDING } from '../../../components/tax/answers';
import type { AppState, Dispatch } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import { viewStore } from '../../../core/state/viewStore';
import { fileUrl } from '../../../foundation/files';
import { showSnackbar } from '../../../foundation/notices';
import { links } from '../../../platform/web/links';
import { downloadNsfp, getVoucher, voucherReset } from '../actions';
import { cancelInvoice } from '../changes/invoices';
import { deleteNumber } from '../changes/numbers';
import { showOutcome } from '../screen/showOutcome';

const INITIAL = {
  modalDelete: false,
  modalCancelReason: false,
  modalVoucher: false,
  /** What the open question is about: a number's id to delete it, an order's invoice to cancel. */
  serialNumber: '',
  /** The number itself. */
  selectedNsfp: '',
  /** Of the tax invoice asked about last: the store's may be another one's by now. */
  voucher: '',
};

/** What the seller can do with a serial number: the same functions while the list is open. */
export function createNsfpHandlers(dispatch: Dispatch, getState: () => AppState) {
  const view = viewStore(INITIAL);
  const awaited = loadGuard();

  /** A cancellation that the buyer has yet to confirm is answered with a voucher for them. */
  async function confirmCancellation(invoiceNumber: string) {
    const isAwaited = awaited.begin();
    const outcome = await dispatch(cancelInvoice([], invoiceNumber));
    const voucher = outcome.ok && outcome.reply.data?.voucher;
    if (voucher && isAwaited()) view.set({ voucher, modalVoucher: true });
    else showOutcome(outcome, voucher ? PENDING : CANCELED);
  }

  return {
    view,
    /** The voucher that is on its way opens no sheet any more. */
    leave: awaited.end,
    setModalCancelReason: (modalCancelReason: boolean) => view.set({ modalCancelReason }),
    closeModalVoucher() {
      view.set({ modalVoucher: false });
      dispatch(voucherReset());
    },
    closeModalDelete: () => view.set({ modalDelete: false }),
    async handleDeleteNsfp() {
      const { serialNumber, selectedNsfp } = view.get();
      const outcome = await dispatch(deleteNumber(serialNumber, selectedNsfp));
      if (outcome.end === 'outdated') return;
      view.set({ modalDelete: false });
      showOutcome(outcome, 'NSFP Berhasil Dihapus');
    },
    /** For the cards. */
    card: {
      toggleModalDelete: (serialNumber: string, selectedNsfp: string) =>
        view.set({ serialNumber, selectedNsfp, modalDelete: true }),
      toggleModalCancelReason(serialNumber: string, kind?: 'confirm') {
        if (kind === 'confirm') void confirmCancellation(serialNumber);
        else view.set({ serialNumber, modalCancelReason: true });
      },
      async handleCheckVoucher(id: string) {
        const isAwaited = awaited.begin();
        await dispatch(
          getVoucher(id, ({ success, data, message = '' }) => {
            if (!success) showSnackbar({ text: message });
            else if (data && isAwaited()) view.set({ voucher: data, modalVoucher: true });
          }),
        );
      },
      async handleDownload(id: string) {
        if (getState().tax.download.isLoading) return;
        await dispatch(
          downloadNsfp(id, ({ success, data, message = '' }) => {
            if (data) void links.open(fileUrl(data));
            else if (success)
              showToastAlert({ success: false, message: 'E-Faktur belum tersedia' });
            else showToastAlert({ success, message });
          }),
        );
      },
    },
  };
}

export type NsfpHandlers = ReturnType<typeof createNsfpHandlers>;
