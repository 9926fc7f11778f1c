import { Illustration } from '../../../components/base/Illustration';
import { LoaderComponent } from '../../../components/base/LoaderComponent';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import {
  IlustrationConnectionError,
  IlustrationUnknownDocument,
} from '../../../foundation/illustrations';
import { onCloseDraftModal, resetComplete, resetLocal } from '../actions';
import { selectDraftStatus } from '../selectors';

/** First words of the failures that say nothing about the number, as no answer to it came. */
const UNANSWERED = ['Network', 'Something'];

/** First words of those that doubt the number. */
const NUMBERS = ['NIB', 'NPWP'];

/** What a failed check of the licence number says; without a text, that a draft was saved. */
function contentOf(failure: string) {
  const [word = ''] = failure.split(' ');
  if (!word) {
    return {
      title: 'Simpan Draft Berhasil',
      text: 'Data yang sudah dimasukkan berhasil disimpan',
    };
  }
  if (UNANSWERED.includes(word)) {
    return {
      picture: IlustrationConnectionError,
      title: 'Gagal Terhubung dengan sistem',
      text: 'Silakan coba lagi setelah beberapa saat atau lakukan pengisian profile perusahaan secara mandiri',
    };
  }
  if (!NUMBERS.includes(word)) {
    return {
      picture: IlustrationUnknownDocument,
      title: 'NIB belum dapat dicek',
      text: `${failure}\nSilakan lakukan pengisian Profil Perusahaan secara mandiri`,
    };
  }
  return {
    picture: IlustrationUnknownDocument,
    title: `${word} tidak Tedaftar`,
    text: `Silakan periksa kembali nomor ${word} Anda,\natau lakukan pengisian Profil Perusahaan secara mandiri`,
  };
}

type ResultModalProps = { failure: string; onCloseFailure: () => void };

/** The result of a check of the licence number, and of a draft that the server saves. */
export function ResultModal({ failure, onCloseFailure }: ResultModalProps) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const isSaving = useAppSelector((state) => state.complete.isLoadingDraft);
  const isSaved = useAppSelector((state) => state.complete.isSuccessSaveDraft);
  const isChecked = useAppSelector((state) => state.complete.nib);
  const draftStatus = useAppSelector(selectDraftStatus);
  const { picture, title, text } = contentOf(failure);

  function close() {
    if (isSaved) dispatch(onCloseDraftModal(draftStatus));
    if (!isSaved || !isChecked) return onCloseFailure();
    nav.reset('drawer');
    dispatch(resetComplete(draftStatus));
    dispatch(resetLocal(draftStatus));
  }

  return (
    <>
      <LoaderComponent loading={isSaving} />
      <ModalSuccess
        opened={Boolean(failure) || isSaved}
        setOpened={close}
        from="register"
        illustration={picture && <Illustration source={picture} height={180} />}
        title={title}
        desc={text}
        btnText="Ok"
        onPress={close}
      />
    </>
  );
}
