/*
 * Collects a tax invoice's file, date and number, and hands file and date to the caller once all
 * three are filled in. The entries live here while the parent controls visibility, so they can
 * outlast a hidden dialog. Saving or pressing the backdrop clears them; the close icon doesn't.
 */
import { useState } from 'react';
import { MODAL_SUCCESS } from '../../foundation/constants/modals';
import { formatDate } from '../../foundation/dates';
import type { PickedDocument } from '../../platform/files/files';
import { ModalMain } from '../dialogs/ModalMain';

type TaxInvoiceDialogProps = {
  visible: boolean;
  onClose: () => void;
  take: () => Promise<PickedDocument[] | null>;
  onSave: (documents: PickedDocument[], date: string) => void;
};

type Entries = { documents: PickedDocument[]; date: Date | null; number: string };

/**
 * Shared as the start and reset value, so it must never be mutated; enter builds a new object
 * instead.
 */
const EMPTY: Entries = { documents: [], date: null, number: '' };
/**
 * A minimum, and only the length is tested: 15 characters keep the button disabled, 16 or more
 * pass.
 */
const NUMBER_LENGTH = 16;

const TEXTS = MODAL_SUCCESS(
  'Unggah Faktur Pajak',
  'Faktur pajak akan diunggah dan tanggal faktur pajak akan disimpan dan digunakan sebagai tanggal invoice. Generate faktur pajak Anda',
);

/** A tax invoice's file, date and number. The number only proves that the seller has one. */
export function TaxInvoiceDialog({ visible, onClose, take, onSave }: TaxInvoiceDialogProps) {
  const [entries, setEntries] = useState(EMPTY);
  const { documents, date, number } = entries;
  // Merges into the newest entries, so a date set while the picker is still open isn't lost when
  // its file arrives.
  const enter = (changed: Partial<Entries>) => setEntries((now) => ({ ...now, ...changed }));
  // The dialog shows the first document, but save hands over the whole list.
  const [document] = documents;
  const close = () => {
    onClose();
    setEntries(EMPTY);
  };
  const pick = async () => {
    const picked = await take();
    // Null from the picker leaves the earlier document in place.
    if (picked) enter({ documents: picked });
  };
  const save = () => {
    // Catches only what is thrown during the call itself; a promise rejected later doesn't get
    // here.
    try {
      onSave(documents, formatDate(date, 'YYYY-MM-DD'));
    } catch {
      return; // The entries stay for another try.
    }
    close();
  };
  return (
    <ModalMain
      {...TEXTS}
      visible={visible}
      isModalPajak
      iconCloseModal
      // Hides the dialog only: what was entered is there at the next opening.
      closeIconModal={onClose}
      pickDocPajak={document}
      PDFName={document?.name}
      onChangeFile={() => void pick()}
      resetFile={() => enter({ documents: [] })}
      startDate={date}
      setStartDate={(chosen) => enter({ date: chosen })}
      setNumberFakturPajak={(typed) => enter({ number: typed })}
      disableButton={!document || !date || number.length < NUMBER_LENGTH}
      handlePajak={save}
      onBackdropPress={close}
    />
  );
}
