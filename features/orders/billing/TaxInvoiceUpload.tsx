import { useState, type ComponentProps } from 'react';
import { ModalDateSubmit } from '../../../components/dates/ModalDateSubmit';
import { ModalTaxUpload } from '../../../components/orders/ModalTaxUpload';
import { useIsChanging } from '../../../components/orders/changeOrder';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { useViewStore } from '../../../core/state/viewStore';
import { formatDate } from '../../../foundation/dates';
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

function Upload({ task, host }: TaxInvoiceUploadProps) {
  const { isOpen, order, kind } = useViewStore(task);
  const isSending = useIsChanging(order.invoice_number);
  const { sendTaxInvoice } = useUploads(host);
  const [file, setFile] = useState<ComponentProps<typeof ModalTaxUpload>['file']>('');
  const [today] = useState(() => new Date());
  /** It becomes the invoice's: only the seller knows it. */
  const [day, setDay] = useState<Date | null>(null);
  const [isMissing, setMissing] = useState(false);
  const [isDating, setDating] = useState(false);
  const endDating = () => setDating(false);

  const close = () => task.set({ isOpen: false });
  const save = async () => {
    const [picked] = file || [];
    if (!picked) return;
    if (!day) return setMissing(true);
    const date = formatDate(day, 'YYYY-MM-DD');
    const answer = sendTaxInvoice({ order, kind, file: picked, date });
    // The detail shows in its footer that the file is on its way, the list only here.
    if (host.name === 'list') await answer;
    if (task.get().order === order) close();
  };
  return (
    <ModalTaxUpload
      visible={isOpen}
      handleClose={close}
      file={file}
      setFile={setFile}
      date={day}
      isDateMissing={isMissing && !day}
      setShowDatePicker={setDating}
      handleSave={() => void save()}
      isLoading={isSending}
      isPrepaid={order.payment_type === 'prepaid'}
    >
      <ModalDateSubmit
        visible={isDating}
        title="Tanggal Faktur Pajak"
        value={day ?? today}
        minimumDate={orderDay(order)}
        maximumDate={today}
        onClose={endDating}
        onDateChange={(chosen) => {
          setDay(chosen);
          endDating();
        }}
      />
    </ModalTaxUpload>
  );
}
