import { Image, StyleSheet } from 'react-native';
import { ModalAlert } from '../../../components/dialogs/ModalAlert';
import { IllusDocument } from '../../../foundation/illustrations/bitmaps';
import { ImageSuccess } from '../../../foundation/illustrations/entrance';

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
  return (
    <>
      <ModalAlert
        isVisible={props.isAsking}
        illustration={<Image source={IllusDocument} style={picture.size} resizeMode="contain" />}
        title="Ajukan Dokumen?"
        description="Dokumen pengajuan NIB kamu akan dikirim dan direview."
        titleSubmitButton="Ajukan Sekarang"
        onSubmitPress={props.onConfirm}
        onCancelPress={cancel}
        onClose={cancel}
      />
      <ModalAlert
        isVisible={props.isSent}
        illustration={<Image source={ImageSuccess} style={picture.size} resizeMode="contain" />}
        title="Berhasil"
        description="Pengajuan daftar NIB telah dikirim."
        onSubmitPress={finish}
        onClose={finish}
      />
    </>
  );
}

const picture = StyleSheet.create({ size: { width: 160, height: 160 } });
