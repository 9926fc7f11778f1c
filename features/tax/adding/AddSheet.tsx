import { useState } from 'react';
import { DateWheel } from '../../../components/dates/Wheel';
import { ModalTaxInvoice } from '../../../components/tax/ModalTaxInvoice';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { Confirmation } from './Confirmation';
import { Entry } from './Entry';

/** New serial numbers: entered, looked over once more, and sent. */
export function AddSheet({ action, view }: TaxInvoice) {
  const isOpen = useViewStore(view, ({ modalAdd }) => modalAdd);
  const isDating = useViewStore(view, ({ showDatePicker }) => showDatePicker);
  const isConfirming = useViewStore(view, ({ showConfirmAddNsfp }) => showConfirmAddNsfp);
  const disabled = useViewStore(view, ({ disabledNewNsfp }) => disabledNewNsfp);
  const isSending = useAppSelector(({ tax }) => tax.addNsfp.isLoading);
  const frame = {
    visible: isOpen,
    onClose: action.handleCloseModalAdd,
    isLoading: isSending,
  };
  if (isDating) {
    return (
      <ModalTaxInvoice
        {...frame}
        title="Tambah NSFP"
        button={{ title: 'Batal', onPress: action.toggleDatePicker }}
        secondButton={{ title: 'Pilih Tanggal', onPress: action.setNsfpDate }}
      >
        <Day action={action} view={view} />
      </ModalTaxInvoice>
    );
  }
  if (isConfirming) {
    return (
      <ModalTaxInvoice
        {...frame}
        button={{ title: 'Batal', onPress: action.toggleShowConfirmAddNsfp }}
        secondButton={{
          title: 'Lanjutkan',
          disabled,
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

function Day({ action, view }: Pick<TaxInvoice, 'action' | 'view'>) {
  const date = useViewStore(view, ({ newDate }) => newDate);
  const [today] = useState(() => new Date());
  return <DateWheel date={date} maximum={today} onDateChange={action.setNewDate} />;
}
