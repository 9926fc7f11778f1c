/*
 * Shows the two dialogs around a sending: a confirmation and a success message. It has no state,
 * so the caller sets which one is visible and moves on when a callback fires.
 */
import { Illustration } from '../../../components/base/Illustration';
import { ModalAlert } from '../../../components/dialogs/ModalAlert';
import { IllusDocument } from '../../../foundation/illustrations/bitmaps';
import { ImageSuccess } from '../../../foundation/illustrations/entrance';

/**
 * `onConfirm` takes no arguments, so the caller has to have the body to send at hand.
 */
type SubmissionDialogsProps = {
  isAsking: boolean;
  isSent: boolean;
  onConfirm: () => void;
  cancel: () => void;
  finish: () => void;
};

/** The question before the application is sent, and the news that it was. */
export function SubmissionDialogs(props: SubmissionDialogsProps) {
  const { cancel, finish } = props;
  // Both dialogs are rendered at all times and only `isVisible` differs. Nothing here keeps them
  // apart: the caller must not set both flags at once.
  return (
    <>
      <ModalAlert
        isVisible={props.isAsking}
        illustration={<Illustration source={IllusDocument} width={160} height={160} />}
        title="Ajukan Dokumen?"
        description="Dokumen pengajuan NIB kamu akan dikirim dan direview."
        titleSubmitButton="Ajukan Sekarang"
        onSubmitPress={props.onConfirm}
        onCancelPress={cancel}
        onClose={cancel}
      />
      <ModalAlert
        isVisible={props.isSent}
        illustration={<Illustration source={ImageSuccess} width={160} height={160} />}
        title="Berhasil"
        description="Pengajuan daftar NIB telah dikirim."
        onSubmitPress={finish}
        onClose={finish}
      />
    </>
  );
}
