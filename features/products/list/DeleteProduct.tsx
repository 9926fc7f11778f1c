import { useState } from 'react';
import { Image } from 'react-native';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { useAppDispatch } from '../../../core/state/appState';
import { ImageTrash } from '../../../foundation/images';
import { showSnackbar } from '../../../foundation/notices';
import { prodDelete } from '../actions';

type DeleteProductProps = {
  /** The product in question; none while nobody asks. */
  id: string | undefined;
  hasListFailed: boolean;
  onClose: () => void;
  /** The products are to be loaded anew. */
  onChange: () => void;
};

/** Asks whether a product is to go. */
export function DeleteProduct({ id, hasListFailed, onClose, onChange }: DeleteProductProps) {
  const dispatch = useAppDispatch();
  const [isRunning, setRunning] = useState(false);
  // Once a request of the tab has failed, there is one button only.
  const [hasFailed, setFailed] = useState(false);
  if (hasListFailed && !hasFailed) setFailed(true);

  const remove = async () => {
    setRunning(true);
    const { ok, isOutdated } = await dispatch(prodDelete(id));
    setRunning(false);
    if (isOutdated) return;
    onClose();
    onChange();
    if (!ok) return setFailed(true);
    showSnackbar({
      text: 'Produk berhasil dihapus',
      duration: 'long',
      action: { text: 'Tutup', onPress: onChange },
    });
  };
  return (
    <ModalSuccess
      opened={id !== undefined}
      setOpened={onClose}
      from="register"
      illustration={<Image source={ImageTrash} style={{ width: 106, height: 105 }} />}
      title="Hapus Produk"
      desc="Apakah yakin akan menghapus produk ini?"
      showCancelBtn={!hasFailed}
      btnCancelText="Tidak"
      btnText={hasFailed ? 'OK' : 'Yakin'}
      onPress={() => void remove()}
      disabledButton={isRunning}
    />
  );
}
