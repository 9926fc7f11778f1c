import { useState } from 'react';
import {
  MODAL_DEFAULT,
  MODAL_ERROR,
  MODAL_SUCCESS,
  type ModalState,
} from '../../foundation/constants/modals';
import { formatDate } from '../../foundation/dates';
import type { PickedDocument } from '../../platform/files/files';
import type { MediaAsset, MediaPickResult } from '../../platform/files/media';
import { Spinner } from '../base/Spinner';
import { ModalMain } from '../dialogs/ModalMain';
import { ModalSuccess } from '../dialogs/ModalSuccess';
import { Modal } from '../sheets/Modal';
import { FileSourceSheet } from './FileSourceSheet';
import { takeDocuments, takePhotos, type PhotoSource } from './takeFiles';

type Sending = { isLoading?: boolean; isSuccess?: boolean; isError?: boolean; message?: string };

type ModalFileTrxProps = {
  open?: boolean;
  onSwipeComplete?: () => void;
  /** Gets the photos, and null when the seller backed out. */
  onSelectFile?: (pick: MediaPickResult | MediaAsset[] | null) => void;
  /** The date, "YYYY-MM-DD", comes with a tax invoice. */
  onSelectDocument?: (documents: PickedDocument[], date?: string) => void;
  multiple?: boolean;
  maxFile?: number;
  /** It goes as a bill, not as a tax invoice. */
  isBill?: boolean;
  /** The caller's request that sends the document. */
  data: Sending;
  /** Called once the seller has confirmed the success. */
  onRefresh?: () => void;
  /** Called once he has read why it failed. */
  onFailureRead?: () => void;
  /** Asks for a tax invoice's file, date and number in a dialog of its own. */
  isModalPajak?: boolean;
};

/** The sheet takes this long to leave. */
const LEAVING_MS = 500;

/** Picks an order's documents, and shows how sending them ended. */
export function ModalFileTrx(props: ModalFileTrxProps) {
  const { open, onSwipeComplete, onSelectFile, onSelectDocument, multiple, maxFile } = props;
  const [isTaxOpen, setTaxOpen] = useState(false);
  const photo = async (source: PhotoSource) =>
    onSelectFile?.(await takePhotos(source, { multiple, maxFile }));
  const take = () => takeDocuments({ types: ['pdf'], multiple, maxMb: 10 });
  const document = async () => {
    const picked = await take();
    if (picked) onSelectDocument?.(picked);
  };
  const openTax = () => {
    onSwipeComplete?.();
    setTimeout(() => setTaxOpen(true), LEAVING_MS);
  };
  return (
    <>
      <FileSourceSheet
        open={open}
        onSwipeComplete={onSwipeComplete}
        onCamera={() => void photo('camera')}
        onGallery={() => void photo('gallery')}
        onDocument={props.isModalPajak ? openTax : () => void document()}
      />
      <TaxInvoiceDialog
        visible={isTaxOpen}
        onClose={() => setTaxOpen(false)}
        take={take}
        onSave={(documents, date) => onSelectDocument?.(documents, date)}
      />
      <Outcome {...props} />
    </>
  );
}

const BILL = {
  title: 'Tagihan Berhasil Dikirim',
  desc: 'Tagihan pesanan ini sudah dikirim ke pembeli.',
};
const TAX_INVOICE = {
  title: 'Faktur Pajak Berhasil Diunggah',
  desc: 'Faktur pajak berhasil diunggah dan tanggal faktur pajak akan disimpan dan digunakan sebagai tanggal invoice.',
};

type OutcomeProps = Pick<ModalFileTrxProps, 'data' | 'isBill' | 'onRefresh' | 'onFailureRead'>;

/**
 * Each dialog opens once when its flag turns true, whatever the parent does with the record later.
 */
function Outcome({ data, isBill, onRefresh, onFailureRead }: OutcomeProps) {
  const { isLoading = false, isSuccess = false, isError = false, message = '' } = data;
  const [last, setLast] = useState({ isSuccess, isError });
  const [isDone, setDone] = useState(false);
  const [failure, setFailure] = useState<ModalState>(MODAL_DEFAULT);
  if (last.isSuccess !== isSuccess || last.isError !== isError) {
    setLast({ isSuccess, isError });
    if (isSuccess && !last.isSuccess) setDone(true);
    if (isError && !last.isError) setFailure(MODAL_ERROR(message, 'Gagal Kirim Dokumen'));
  }
  const finish = () => {
    setDone(false);
    onRefresh?.();
  };
  const closeFailure = () => {
    setFailure(MODAL_DEFAULT);
    onFailureRead?.();
  };
  return (
    <>
      <Modal visible={isLoading} height={200} body={<Spinner size="large" />} />
      <ModalSuccess
        opened={isDone}
        imgKonfirmasiPajak
        {...(isBill ? BILL : TAX_INVOICE)}
        btnText="Selesai"
        onPress={finish}
      />
      <ModalMain {...failure} onButtonPress={closeFailure} onBackdropPress={closeFailure} />
    </>
  );
}

type TaxInvoiceDialogProps = {
  visible: boolean;
  onClose: () => void;
  take: () => Promise<PickedDocument[] | null>;
  onSave: (documents: PickedDocument[], date: string) => void;
};

type Entries = { documents: PickedDocument[]; date: Date | null; number: string };

const EMPTY: Entries = { documents: [], date: null, number: '' };
const NUMBER_LENGTH = 16;

const TEXTS = MODAL_SUCCESS(
  'Unggah Faktur Pajak',
  'Faktur pajak akan diunggah dan tanggal faktur pajak akan disimpan dan digunakan sebagai tanggal invoice. Generate faktur pajak Anda',
);

/** A tax invoice's file, date and number. The number only proves that the seller has one. */
function TaxInvoiceDialog({ visible, onClose, take, onSave }: TaxInvoiceDialogProps) {
  const [entries, setEntries] = useState(EMPTY);
  const { documents, date, number } = entries;
  const enter = (changed: Partial<Entries>) => setEntries((now) => ({ ...now, ...changed }));
  const [document] = documents;
  const close = () => {
    onClose();
    setEntries(EMPTY);
  };
  const pick = async () => {
    const picked = await take();
    if (picked) enter({ documents: picked });
  };
  const save = () => {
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
