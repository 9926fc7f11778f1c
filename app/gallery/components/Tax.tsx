/*
 * Shows tax number cards in five statuses, two sheets and a guided walkthrough. The cards differ
 * only in status and id; their actions do nothing. The sheets open through useSheets by matching
 * labels, while the walkthrough keeps a separate step number, with 0 meaning hidden.
 */
import { useState, type ComponentProps } from 'react';
import { ButtonMain, WalkthroughEfaktur } from '../../../components/basic';
import { CardNsfp, ModalTaxInvoice } from '../../../components/featureModal';
import { BottomSheetTaxUpload } from '../../../components/tax/prepaid/BottomSheetTaxUpload';
import { noop } from '../../../foundation/values';
import { Group } from '../Group';
import { useSheets } from '../useSheets';

/**
 * Every card gets this same record, along with the same serial number and error message, so any
 * difference between the cards comes from their status alone.
 */
const efaktur = {
  invoice_number: 'INV-2026-0000000123',
  transaction_date: '2026-03-01',
  cancellation_reason: ['Kesalahan Alamat', 'Faktur Kadaluarsa'],
};

const STATES = ['available', 'created', 'canceled', 'pending_canceled', 'failed'];

/**
 * The type takes its props from CardNsfp and leaves out the two set per card. A new required prop
 * on CardNsfp then fails to compile here until it is added.
 */
const ACTIONS: Omit<ComponentProps<typeof CardNsfp>, 'item' | 'id'> = {
  toggleModalDelete: noop,
  toggleModalCancelReason: noop,
  handleCheckVoucher: noop,
  handleDownload: noop,
  goToDetailTransaction: noop,
};

export function Tax() {
  const { open, close, buttons } = useSheets('Alasan', 'Unggah');
  // The wrapped button sets step 1, the next press jumps to 5 and the one after returns to 0.
  // Steps 2 to 4 are never used here.
  const [step, setStep] = useState(0);
  // Skipping and going back both end the walkthrough, whichever step is showing.
  const endSteps = () => setStep(0);
  return (
    <Group title="CardNsfp, ModalTaxInvoice, BottomSheetTaxUpload, WalkthroughEfaktur">
      {STATES.map((status) => (
        <CardNsfp
          key={status}
          id={status}
          item={{ status, serial_number: '0012400000077', error_message: 'NPWP salah', efaktur }}
          {...ACTIONS}
        />
      ))}
      {buttons}
      <ModalTaxInvoice
        visible={open === 'Alasan'}
        title="Alasan Pembatalan"
        onClose={close}
        button={{ title: 'Batal', onPress: close }}
        secondButton={{ title: 'Simpan', onPress: close, disabled: true }}
      />
      <BottomSheetTaxUpload isVisible={open === 'Unggah'} onClose={close} invNumber="INV-0001" />
      <WalkthroughEfaktur
        visible={step > 0}
        walkthroughStep={step}
        description="Untuk menambah nomor NSFP, pilih Tambah NSFP."
        onNext={() => setStep(step === 1 ? 5 : 0)}
        action={{ onSkipWalkthrough: endSteps, onPrevWalkthrough: endSteps }}
      >
        <ButtonMain inverse title="WalkthroughEfaktur" onPress={() => setStep(1)} />
      </WalkthroughEfaktur>
    </Group>
  );
}
