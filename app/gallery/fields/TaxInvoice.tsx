/*
 * Opens the tax invoice variant of ModalMain from a button and holds its file, date and number
 * here. Closing changes only isOpen, so entered values are still there on reopening.
 */
import { useState } from 'react';
import { ButtonMain } from '../../../components/basic';
import { ModalMain } from '../../../components/form';
import { Group } from '../Group';

export function TaxInvoice() {
  const [isOpen, setOpen] = useState(false);
  const [date, setDate] = useState<Date | null>(null);
  const [file, setFile] = useState('');
  const [number, setNumber] = useState('');
  // Shared by the close icon, the backdrop and handlePajak, so submitting simply closes the modal.
  const close = () => setOpen(false);
  // The button stays disabled until there is a file, a date and at least 16 characters: 15 still
  // blocks it, 16 enables it.
  return (
    <Group title="ModalMain, isModalPajak">
      <ButtonMain inverse title="Faktur pajak" onPress={() => setOpen(true)} />
      <ModalMain
        isModalPajak
        iconCloseModal
        closeIconModal={close}
        visible={isOpen}
        title="Unggah Faktur Pajak"
        description="Pastikan nomor faktur sesuai."
        pickDocPajak={file}
        PDFName={file}
        onChangeFile={() => setFile('faktur-pajak-agustus.pdf')}
        resetFile={() => setFile('')}
        startDate={date}
        setStartDate={setDate}
        setNumberFakturPajak={setNumber}
        disableButton={!file || !date || number.length < 16}
        onBackdropPress={close}
        handlePajak={close}
      />
    </Group>
  );
}
