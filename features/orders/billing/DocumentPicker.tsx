/*
 * Lets the seller pick a photo or document for an order and passes it to useDocumentPicker, which
 * holds the request and the pending question. The store opens the file sheet, and the choice goes
 * to picker.take. If a delivery note is already there, the second dialog asks, and its answer
 * either sends or drops the choice.
 */
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { ModalFileTrx } from '../../../components/upload/ModalFileTrx';
import { useViewStore } from '../../../core/state/viewStore';
import type { DocumentKind, OrderHost } from '../flows.types';
import type { TaskStore } from './useBilling';
import { useDocumentPicker } from './useDocumentPicker';

type DocumentPickerProps = { task: TaskStore<DocumentKind | undefined>; host: OrderHost };

/** Takes a document of an order, and asks before a delivery note replaces another one. */
export function DocumentPicker({ task, host }: DocumentPickerProps) {
  const { isOpen, kind } = useViewStore(task);
  const picker = useDocumentPicker(task, host);
  // A new visit changes the key, so React mounts a fresh file sheet and nothing of the last visit
  // remains in it. The tax variant is used on the detail alone, for whatever kind isn't the
  // delivery document, undefined included.
  return (
    <>
      <ModalFileTrx
        key={picker.visit}
        open={isOpen}
        onSwipeComplete={() => task.set({ isOpen: false })}
        isModalPajak={host.name === 'detail' && kind !== 'delivery_document'}
        data={picker.request}
        onRefresh={host.reload}
        onSelectFile={(photos) => picker.take(Array.isArray(photos) ? photos : null)}
        onSelectDocument={picker.take}
      />
      <ModalSuccess
        opened={picker.isReplacing}
        setOpened={picker.dropNote}
        from="register"
        title="Ganti Surat Jalan?"
        desc="Surat Jalan sudah ada. Menggantinya akan menimpa isinya saat ini."
        showCancelBtn
        btnCancelText="Nanti Saja"
        btnText="Konfirmasi"
        onPress={picker.replaceNote}
      />
    </>
  );
}
