/*
 * Asks before a tax file of an order is deleted, then deletes it and reports the outcome. The
 * store supplies the order and the kind of file; the kind decides the name shown, the analytics
 * event and the request. The request runs through changeOrder, and conclude receives its outcome
 * together with the host.
 */
import { DeletionQuestion } from '../../../components/dialogs/DeletionQuestion';
import { changeOrder } from '../../../components/orders/changeOrder';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useAppDispatch } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { deleteTaxDocument } from '../actions';
import type { OrderHost, TaxFileKind } from '../flows.types';
import { conclude } from '../showMessage';
import { TAX_FILES } from './documents';
import type { TaskStore } from './useBilling';

type DeleteDocumentProps = { task: TaskStore<TaxFileKind>; host: OrderHost };

/** Asks whether a file under "Pajak" is to go. */
export function DeleteDocument({ task, host }: DeleteDocumentProps) {
  const dispatch = useAppDispatch();
  const { isOpen, order, kind } = useViewStore(task);
  const name = TAX_FILES[kind];
  const close = () => task.set({ isOpen: false });

  async function remove() {
    // The question closes before the request starts, so it can't be confirmed twice. The order and
    // kind used below are those of this render, whatever the store holds later.
    close();
    analyticsLog(`detail_transaksi_hapus_${kind}`);
    const { invoice_number } = order;
    // 'ppn_prepaid' is deleted as file 'ppn' with the kind as an extra argument; 'pph22' is
    // deleted as 'pph22' and leaves the extra argument undefined.
    const [file, taxKind] = kind === 'ppn_prepaid' ? (['ppn', kind] as const) : [kind];
    // An order whose files lack this one counts as done, and so does an order without files.
    const outcome = await changeOrder({
      order,
      about: `delete ${file}`,
      part: name,
      done: 'dihapus',
      send: () => dispatch(deleteTaxDocument(file, invoice_number, taxKind)),
      isDone: ({ files }) => !files?.[file],
    });
    await conclude(host, order, outcome, `Dokumen ${name} telah dihapus`);
  }
  return (
    <DeletionQuestion
      opened={isOpen}
      setOpened={close}
      title={`Hapus Dokumen ${name}`}
      desc={`Apakah yakin akan menghapus dokumen ${name}?`}
      onPress={() => void remove()}
    />
  );
}
