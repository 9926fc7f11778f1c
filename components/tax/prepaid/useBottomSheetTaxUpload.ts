/*
 * Keeps the form behind the upload sheet and moves it from the uploader to the calendar and back,
 * then to success once the marketplace has taken the invoice. Steps between views go through goTo,
 * which shows the spinner for a moment. Sending runs through useOrderChange, with a guard that
 * tells whether the answer is still awaited. Leaving ends the guard and empties the form, whereas
 * a swipe calls `onClose` alone and keeps both.
 */
import { useState } from 'react';
import { loadGuard } from '../../../core/state/loadGuard';
import { tellFailure } from '../../../core/state/makeSure';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { formatDate } from '../../../foundation/dates';
import { filePart } from '../../../foundation/files';
import { wait } from '../../../foundation/wait';
import { files, type PickedDocument } from '../../../platform/files/files';
import { DISBURSEMENT } from '../../../services/disbursement';
import type { Id } from '../../../services/types/shared';
import { useOrderChange } from '../../orders/useOrderChange';
import { takeDocuments } from '../../upload/takeFiles';

export type BottomSheetTaxUploadProps = {
  isVisible: boolean;
  onClose: () => void;
  /** The order's invoice. */
  invNumber: Id;
};

type View = 'uploader' | 'calendar' | 'success';

/**
 * A function, so that each reset starts with the current date and not with that of the first load.
 */
const initialState = () => ({
  documentSelected: undefined as PickedDocument | undefined,
  /** What the calendar marks. */
  date: new Date(),
  modal: 'uploader' as View,
  /** The next view is on its way. */
  loading: false,
  /** The day that the seller has confirmed, as it reads. */
  selectedDate: '',
});

type State = ReturnType<typeof initialState>;

const STEP_MS = 600;
const LONGEST_NAME = 27;
const MAX = { maxMb: 10, maxBytes: 10 * 1024 * 1024 };

/**
 * With 27 as the limit, the 30 characters of 'faktur-pajak-desember-2026.pdf' become
 * 'faktur-pajak-desember-2026.' and three more dots.
 */
const shown = (name: string) =>
  name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name;

/** Sends one order's tax invoice with its date. */
export function useBottomSheetTaxUpload({
  onClose,
  invNumber,
}: Omit<BottomSheetTaxUploadProps, 'isVisible'>) {
  const [state, setState] = useState(initialState);
  // Merges into the newest state: goTo goes on after a wait, and a copy taken before it would undo
  // what was changed meanwhile.
  const change = (more: Partial<State>) => setState((now) => ({ ...now, ...more }));
  /** What the sheet has sent counts until it closes. */
  const [uploads] = useState(loadGuard);
  const sending = useOrderChange();
  const { documentSelected, date } = state;

  async function goTo(modal: View) {
    change({ loading: true });
    await wait(STEP_MS);
    change({ modal, loading: false });
  }

  async function upload(file: PickedDocument) {
    const isAwaited = uploads.beginMore();
    if (!isAwaited) return;
    const part = filePart(file);
    // `date` is the confirmed day here, as the calendar gives way to the uploader only through
    // onSelectDate.
    const data = [
      ['tax_invoice_date', formatDate(date, 'YYYY-MM-DD')],
      ['file', part],
    ] as const;
    const outcome = await sending.change({
      order: { invoice_number: String(invNumber) },
      about: 'tax invoice',
      part: 'Faktur Pajak',
      done: 'diunggah',
      send: () => ask(() => DISBURSEMENT.sendOrderInvoice({ id: invNumber, data }), lacksSuccess),
      isAwaited,
    });
    tellFailure(outcome);
    if (outcome.ok && !outcome.isAway) await goTo('success');
  }

  const leave = () => {
    onClose();
    uploads.end();
    setState(initialState());
  };

  return {
    ...state,
    documentName: documentSelected && shown(documentSelected.name),
    isSending: sending.state.isLoading,
    async pickDocument() {
      // Without a picked file the list is empty and the earlier document stays.
      const [picked] = (await takeDocuments({ types: ['pdf'], ...MAX })) ?? [];
      if (picked) change({ documentSelected: picked });
    },
    clearDocument: () => change({ documentSelected: undefined }),
    viewDocumentSelected() {
      // A viewer that can't open it leaves the sheet as it is.
      if (documentSelected) files.openExternal(documentSelected.uri).catch(() => undefined);
    },
    onOpenCalendar: () => void goTo('calendar'),
    onChangeDate: (day: Date) => change({ date: day }),
    onSelectDate() {
      // This text is for reading and for enabling 'Simpan'; what is sent is made from `date`, as
      // in '2026-12-15'.
      change({ selectedDate: formatDate(date, 'DD MMMM YYYY') });
      void goTo('uploader');
    },
    onPressSubmit: () => documentSelected && void upload(documentSelected),
    onPressDone: leave,
    onCancelUpload: leave,
  };
}

export type TaxUpload = ReturnType<typeof useBottomSheetTaxUpload>;
