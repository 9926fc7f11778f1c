/*
 * Shows a two-field form for a pickup place in a dialog and passes valid input to useSavePlace.
 * The same form adds and changes: initialData sets the title and the starting values, and
 * useSavePlace gets it too. That hook is also given onClose, as `submit` itself doesn't close the
 * dialog after a save.
 */
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { FormMain } from '../../../components/fields/FormMain';
import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { DialogBody, PlaceDialog } from './PlaceDialog';
import { useSavePlace, type HeldPlace } from './useSavePlace';

type ModalTakeAwayAddressProps = {
  visible: boolean;
  /** The place to change; without one a place is added. */
  initialData?: HeldPlace;
  onClose: () => void;
};

/** Adds a place where buyers fetch their goods, or changes one. */
export function ModalTakeAwayAddress({ visible, ...props }: ModalTakeAwayAddressProps) {
  const title = props.initialData ? 'Ubah Alamat' : 'Tambah Alamat';
  return (
    <PlaceDialog visible={visible} title={title} onClose={props.onClose}>
      <PlaceForm {...props} />
    </PlaceDialog>
  );
}

/**
 * A component of its own inside the dialog, so its fields are built anew from initialData at each
 * opening and unsaved input goes with the closed dialog.
 */
function PlaceForm({ initialData, onClose }: Omit<ModalTakeAwayAddressProps, 'visible'>) {
  const { form, bind, validate } = useForm({
    pickupName: {
      ...initialForm,
      value: initialData?.name ?? '',
      label: 'Nama Alamat',
      placeholder: 'Alamat rumah',
    },
    pickupDetail: {
      ...initialForm,
      value: initialData?.detail ?? '',
      label: 'Detail Lokasi Alamat',
      placeholder: 'Jalan Merdeka Selatan No.1',
    },
  });
  const { save, isSaving } = useSavePlace(initialData, onClose);
  const submit = () => {
    // Nothing is sent while a field is invalid.
    if (!validate()) return;
    void save({ name: form.pickupName.value, detail: form.pickupDetail.value });
  };
  return (
    <DialogBody
      buttons={
        <>
          <ButtonMain inverse title="Kembali" onPress={onClose} />
          <ButtonMain title="Simpan" isLoad={isSaving} onPress={submit} />
        </>
      }
    >
      <FormMain {...bind('pickupName')} />
      <FormMain {...bind('pickupDetail')} />
    </DialogBody>
  );
}
