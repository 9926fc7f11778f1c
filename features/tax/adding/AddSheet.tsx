/*
 * Takes a seller through adding serial numbers in one sheet with three faces: the entry form, the
 * date wheel and a last confirmation. Flags in the view store choose the face, and the date wheel
 * wins over the confirmation. The numbers live in the view store as well, so they survive the
 * change from one face to another.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateWheel } from '../../../components/dates/Wheel';
import { ModalTaxInvoice } from '../../../components/tax/ModalTaxInvoice';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { formatDate } from '../../../foundation/dates';
import { IconDocument } from '../../../foundation/icons';
import { VornaText } from '../../../kit';
import { countOf } from '../screen/newNumbers';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { Entry } from './Entry';

/** New serial numbers: entered, looked over once more, and sent. */
export function AddSheet({ action, view }: TaxInvoice) {
  // These reads must stay above the early returns below, since React needs the same hooks in the
  // same order at every render.
  const isOpen = useViewStore(view, ({ modalAdd }) => modalAdd);
  const isDating = useViewStore(view, ({ showDatePicker }) => showDatePicker);
  const isConfirming = useViewStore(view, ({ showConfirmAddNsfp }) => showConfirmAddNsfp);
  const disabled = useViewStore(view, ({ disabledNewNsfp }) => disabledNewNsfp);
  const isSending = useAppSelector(({ tax }) => tax.addNsfp.isLoading);
  // What the three faces have in common. It is spread first, so that a face can put its own
  // onClose in place of the one that closes the whole sheet.
  const frame = {
    visible: isOpen,
    onClose: action.handleCloseModalAdd,
    isLoading: isSending,
  };
  // Closing or cancelling here only leaves the wheel and goes back to the sheet. Turning the wheel
  // changes newDate, and the day is taken over through setNsfpDate when "Pilih Tanggal" is
  // pressed.
  if (isDating) {
    return (
      <ModalTaxInvoice
        {...frame}
        onClose={action.toggleDatePicker}
        title="Tambah NSFP"
        button={{ title: 'Batal', onPress: action.toggleDatePicker }}
        secondButton={{ title: 'Pilih Tanggal', onPress: action.setNsfpDate }}
      >
        <Day action={action} view={view} />
      </ModalTaxInvoice>
    );
  }
  // Cancelling returns to the entry form, with the sheet still open.
  if (isConfirming) {
    return (
      <ModalTaxInvoice
        {...frame}
        onClose={action.toggleShowConfirmAddNsfp}
        button={{ title: 'Batal', onPress: action.toggleShowConfirmAddNsfp }}
        secondButton={{
          title: 'Lanjutkan',
          disabled,
          // The numbers are sent from here and nowhere else in the sheet; "Simpan" on the entry
          // form only leads to this step. Both buttons obey the same disabled flag.
          onPress: () => void action.handleSaveAddNsfp(),
        }}
      >
        <Confirmation view={view} />
      </ModalTaxInvoice>
    );
  }
  return (
    <ModalTaxInvoice
      {...frame}
      title="Tambah NSFP"
      button={{ title: 'Batal', onPress: action.handleCloseModalAdd }}
      secondButton={{ title: 'Simpan', disabled, onPress: action.toggleShowConfirmAddNsfp }}
    >
      <Entry action={action} view={view} />
    </ModalTaxInvoice>
  );
}

function Day({ action, view }: TaxInvoice) {
  const date = useViewStore(view, ({ newDate }) => newDate);
  // Made once per mount, so the wheel's upper limit stays the same Date while the seller turns it.
  // It is taken afresh when the wheel is opened again.
  const [today] = useState(() => new Date());
  return <DateWheel date={date} maximum={today} onDateChange={action.setNewDate} />;
}

/** The numbers once more: they can't be changed later. */
function Confirmation({ view }: Pick<TaxInvoice, 'view'>) {
  const entry = useViewStore(view, ({ newNsfp }) => newNsfp);
  const { startNumber, endNumber, date } = entry;
  // An empty endNumber means a single number: it is shown alone, and the total is left out. With
  // both filled in, the two are joined by " - " and countOf gives the total.
  const isRange = endNumber !== '';
  return (
    <View style={styles.page}>
      <IconDocument width={48} height={48} />
      <VornaText variant="BodySmallRegular">Pastikan NSFP sudah benar.</VornaText>
      <Value>{isRange ? `${startNumber} - ${endNumber}` : startNumber}</Value>
      {isRange && (
        <>
          <VornaText variant="BodySmallRegular">Total NSFP:</VornaText>
          <Value>{String(countOf(entry))}</Value>
        </>
      )}
      <VornaText variant="BodySmallRegular">Tanggal NSFP Dibuat:</VornaText>
      <Value>{formatDate(date, 'DD/MM/Y')}</Value>
    </View>
  );
}

/**
 * Takes a string only, which is why the total is converted before it is passed in.
 */
function Value({ children }: { children: string }) {
  return (
    <VornaText variant="Heading6" style={styles.value}>
      {children}
    </VornaText>
  );
}

/**
 * The margin under a value adds to the gap of 4, so each value sits closer to its own label than
 * to the next one.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 4 },
  value: { marginBottom: 8, textAlign: 'center' },
});
