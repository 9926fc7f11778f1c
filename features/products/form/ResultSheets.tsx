import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { IconInfoDanger } from '../../../foundation/icons';
import type { Saving } from './useSaving';

/** Asks whether the tax is right before a product is saved, and shows how it went. */
export function ResultSheets({ saving, onCheck }: { saving: Saving; onCheck: () => void }) {
  const { result } = saving;
  return (
    <>
      <ModalSuccess
        opened={saving.isConfirming}
        setOpened={saving.cancel}
        from="register"
        illustration={<IconInfoDanger width={100} height={100} />}
        title="Cek Kembali Detail Perpajakan Anda"
        desc="Pastikan detail perpajakan Anda sudah sesuai"
        btnText="Ya, Sudah Sesuai"
        onPress={saving.save}
        showCancelBtn
        btnCancelText="Cek Kembali"
        cancelBtnPress={onCheck}
      />
      <ModalSuccess
        opened={result !== undefined}
        // A product that is saved mustn't stay in the form, to be saved again.
        setOpened={saving.goOn}
        from={!result?.next && 'register'}
        title={result?.title}
        btnText="OK"
        onPress={saving.goOn}
      />
    </>
  );
}
