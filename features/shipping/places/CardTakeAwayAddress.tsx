/*
 * Draws one pickup place with its actions: make it the primary one, or edit it. Both run through a
 * dialog chosen by the card's `opened` state. MakePrimary sends the change; when that succeeds, it
 * closes the dialog, tells the parent and, after a pause, dispatches a reload of the places. The
 * card keeps no copy of the place, so its primary look changes only with new data from the parent.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { ButtonMainLine } from '../../../components/buttons/ButtonMainLine';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { usePrimaryPickupShipmentAddress } from '../../../components/shipping/requests';
import { useAppDispatch } from '../../../core/state/appState';
import { tellFailure } from '../../../core/state/makeSure';
import { useChange } from '../../../core/state/useChange';
import { makeStyles, outlined, row } from '../../../foundation/theme';
import { wait } from '../../../foundation/wait';
import type { PickupAddress } from '../../../services/types/shipping';
import { getPickupShipment } from '../actions';
import { WHERE } from '../lookUps';
import { ModalTakeAwayAddress } from './ModalTakeAwayAddress';
import { DialogBody, PlaceDialog } from './PlaceDialog';
import { AFTER_DIALOG } from './useSavePlace';

type CardTakeAwayAddressProps = {
  /** The record that the place belongs to. */
  id?: string;
  data: PickupAddress;
  /** It has become the primary place. */
  onSelectedChange: () => void;
};

/** A place where buyers fetch their goods. */
export function CardTakeAwayAddress({ id, data, onSelectedChange }: CardTakeAwayAddressProps) {
  // A missing flag counts as false: such a place can be made primary but shows no edit button.
  const { name, detail, is_primary = false, editable = false } = data;
  const styles = useStyles();
  // One value serves both dialogs, so they can't be open together; undefined means that neither
  // is.
  const [opened, setOpened] = useState<'confirm' | 'edit'>();
  const close = () => setOpened(undefined);
  return (
    <View style={[styles.card, is_primary && styles.primary]} role="group" aria-label={name}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.detail}>{detail}</Text>
      <View style={styles.actions}>
        {is_primary ? (
          <Text style={styles.mark}>Alamat Utama</Text>
        ) : (
          <ButtonMainLine
            title="Jadikan Utama"
            styleContainer={styles.small}
            styleText={styles.smallText}
            onPress={() => setOpened('confirm')}
          />
        )}
        {is_primary && editable && <Text style={styles.separator}>|</Text>}
        {editable && (
          <ButtonText
            title="Ubah Alamat"
            style={styles.smallText}
            onPress={() => setOpened('edit')}
          />
        )}
      </View>
      <ModalTakeAwayAddress
        visible={opened === 'edit'}
        initialData={{ ...data, pickup_id: id }}
        onClose={close}
      />
      <MakePrimary
        visible={opened === 'confirm'}
        pickup={id}
        place={data._id}
        onClose={close}
        onDone={onSelectedChange}
      />
    </View>
  );
}

type MakePrimaryProps = {
  visible: boolean;
  /**
   * The id of the record, while `place` is the id of one address in it.
   */
  pickup?: string;
  place?: string;
  onClose: () => void;
  onDone: () => void;
};

function MakePrimary({ visible, pickup, place, onClose, onDone }: MakePrimaryProps) {
  const dispatch = useAppDispatch();
  const { primaryickupShipmentAddressSend } = usePrimaryPickupShipmentAddress();
  const { isBusy, change } = useChange();
  const submit = async () => {
    // The place's id is part of `about`, so the changes of two places are told apart.
    const outcome = await change({
      about: `primary place ${place}`,
      name: 'Alamat Utama',
      done: 'diubah',
      where: WHERE,
      send: () => primaryickupShipmentAddressSend(pickup, place),
    });
    // This comes before the return, or a failure would end in silence. The dialog stays open then,
    // ready for another try.
    tellFailure(outcome);
    if (!outcome.ok) return;
    // The parent hears of the success at once and can drop its error frame before the places are
    // loaded again. The reload waits for AFTER_DIALOG, so it doesn't start together with the
    // closing of the dialog.
    onClose();
    onDone();
    await wait(AFTER_DIALOG);
    void dispatch(getPickupShipment());
  };
  return (
    <ModalConfirm
      visible={visible}
      title="Jadikan Alamat Utama"
      description="Apakah Anda yakin ingin menjadikan alamat ini sebagai alamat utama?"
      isLoading={isBusy}
      onClose={onClose}
      onSubmit={() => void submit()}
    />
  );
}

type ModalConfirmProps = {
  visible: boolean;
  title: string;
  description: string;
  isLoading?: boolean;
  onClose: () => void;
  onSubmit: () => void;
};

/**
 * Only asks and reports: closing it and running the request are left to the caller. isLoading goes
 * to the confirming button alone.
 */
function ModalConfirm(props: ModalConfirmProps) {
  const { visible, title, description, isLoading = false, onClose, onSubmit } = props;
  const styles = useStyles();
  return (
    <PlaceDialog visible={visible} title={title} onClose={onClose}>
      <DialogBody
        buttons={
          <>
            <ButtonMain inverse title="Tidak" onPress={onClose} />
            <ButtonMain title="Iya, Yakin" isLoad={isLoading} onPress={onSubmit} />
          </>
        }
      >
        <Text style={styles.detail}>{description}</Text>
      </DialogBody>
    </PlaceDialog>
  );
}

/**
 * `primary` changes colours only, so it adds nothing to the card's size. The 32 of `actions`
 * equals the button's minimum height and holds the row open when just the mark is shown.
 */
const useStyles = makeStyles((c, text) => ({
  card: { ...outlined(c), gap: 4, padding: 12, borderRadius: 4, backgroundColor: c.container },
  primary: { borderColor: c.secondary, backgroundColor: c.containerMilky },
  name: text.bold14,
  detail: { ...text.regular14, lineHeight: 21 },
  actions: { ...row, gap: 12, minHeight: 32, marginTop: 4 },
  mark: { ...text.semiBold12, color: c.secondary },
  separator: { ...text.regular12, color: c.borderDark },
  small: { minHeight: 32, paddingVertical: 4 },
  smallText: { fontSize: 12 },
}));
