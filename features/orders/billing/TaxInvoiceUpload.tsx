/*
 * Collects the file and date of a tax invoice and sends them together. The outer component only
 * follows whether the task is open; the inner one holds the picked file, the date form and the
 * latest date allowed. Saving needs a file and a valid date, then hands both to useUploads and
 * closes the sheet.
 */
import { useState, type ComponentProps } from 'react';
import { InputDate } from '../../../components/dates/InputDate';
import { today } from '../../../components/dates/days';
import { ModalTaxUpload } from '../../../components/orders/ModalTaxUpload';
import { useIsChanging } from '../../../components/orders/changeOrder';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { useViewStore } from '../../../core/state/viewStore';
import { formatDate } from '../../../foundation/dates';
import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import type { OrderHost, TaxKind } from '../flows.types';
import { orderDay } from './documents';
import type { TaskStore } from './useBilling';
import { useUploads } from './useUploads';

type TaxInvoiceUploadProps = { task: TaskStore<TaxKind>; host: OrderHost };

/** The tax invoice of an order with its date. */
export function TaxInvoiceUpload({ task, host }: TaxInvoiceUploadProps) {
  const isOpen = useViewStore(task, (state) => state.isOpen);
  return (
    <WhileOpen visible={isOpen}>
      <Upload task={task} host={host} />
    </WhileOpen>
  );
}

/** It becomes the invoice's. */
const FIELDS = {
  date: { ...initialForm, value: null as Date | null, label: 'Tanggal Faktur Pajak' },
};

/**
 * The file and date live here and not in the outer component, so they last only as long as
 * WhileOpen keeps this mounted.
 */
function Upload({ task, host }: TaxInvoiceUploadProps) {
  const { isOpen, order, kind } = useViewStore(task);
  const isSending = useIsChanging(order.invoice_number);
  const { sendTaxInvoice } = useUploads(host);
  const [file, setFile] = useState<ComponentProps<typeof ModalTaxUpload>['file']>('');
  const { form, bind, validate } = useForm(FIELDS);
  // Read once on mount, so the limit doesn't move between renders; a form left open past midnight
  // keeps the day it was opened on.
  const [latest] = useState(today);

  const close = () => task.set({ isOpen: false });
  const save = async () => {
    // The file starts as an empty string, which becomes an empty list here, so nothing is picked
    // and saving stops. The date isn't validated in that case, so its error shows only once there
    // is a file.
    const [picked] = file || [];
    if (!picked || !validate()) return;
    const date = formatDate(form.date.value, 'YYYY-MM-DD');
    const answer = sendTaxInvoice({ order, kind, file: picked, date });
    // The detail shows in its footer that the file is on its way, the list only here.
    if (host.name === 'list') await answer;
    // The answer may come after the seller has opened the sheet for another order, which must stay
    // open. The store is read anew for this, as the state of this render would still name the old
    // order.
    if (task.get().order === order) close();
  };
  return (
    <ModalTaxUpload
      visible={isOpen}
      handleClose={close}
      file={file}
      setFile={setFile}
      handleSave={() => void save()}
      isLoading={isSending}
      isPrepaid={order.payment_type === 'prepaid'}
    >
      <InputDate {...bind('date')} type="date-submit" minimum={orderDay(order)} maximum={latest} />
    </ModalTaxUpload>
  );
}
