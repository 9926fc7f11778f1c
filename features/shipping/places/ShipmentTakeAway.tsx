/*
 * Lists the pickup places from the store, with a button to add one, and frames the section in the
 * danger colour when saving has missed a primary place. Cards and dialogs send their own changes;
 * a card reports a new primary place back, which takes the frame away.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMainLine } from '../../../components/buttons/ButtonMainLine';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useOnDoubt } from '../../../core/state/useOnDoubt';
import { makeStyles } from '../../../foundation/theme';
import { getPickupShipment } from '../actions';
import { CardTakeAwayAddress } from './CardTakeAwayAddress';
import { ModalTakeAwayAddress } from './ModalTakeAwayAddress';

/**
 * With 5 places a sixth can be added; at 6 the button is disabled.
 */
const MOST_PLACES = 6;

/** The places where buyers fetch their goods. `isError`: saving has missed the primary one. */
export function ShipmentTakeAway({ isError }: { isError: boolean }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const pickup = useAppSelector((state) => state.shipment.pickup);
  const [isAdding, setAdding] = useState(false);
  // The frame stays until a place is the primary one, however short the error was.
  const [wasError, setWasError] = useState(false);
  const [isFramed, setFramed] = useState(false);
  // Set during render, not in an effect, so the frame appears without a first paint lacking it.
  // The comparison ends the loop: true against false sets both states, and the next pass finds
  // them equal. When isError falls back to false only wasError follows, and the frame stays.
  if (isError !== wasError) {
    setWasError(isError);
    if (isError) setFramed(true);
  }
  const load = () => void dispatch(getPickupShipment());
  useOnDoubt(load);
  // `_id` belongs to the record that holds the places, and each card gets it for its changes.
  const { _id, address = [] } = pickup.data;
  // A load that succeeded without an id is turned into an error below, which offers a retry; one
  // under way isn't, nor is one not yet begun.
  const { isLoading, isSuccess, isError: hasFailed } = pickup;
  // Without its id nothing can be done with the record, whatever else has arrived.
  const unusable = { isLoading, isError: !isLoading && (isSuccess || hasFailed) };
  return (
    <View style={[styles.section, isFramed && styles.framed]}>
      <Text style={styles.title}>Pilih Alamat</Text>
      {isFramed && (
        <Text style={styles.hint} aria-live="polite">
          Pilih alamat terlebih dahulu dengan klik <Text style={styles.bold}>Jadikan Utama</Text>{' '}
          atau <Text style={styles.bold}>Tambah Alamat Lain</Text>
        </Text>
      )}
      <WrapperLoadList
        inCard
        state={_id ? pickup : { ...unusable, message: pickup.message }}
        onErrorPress={load}
      >
        {address.map((place, index) => (
          <CardTakeAwayAddress
            key={place._id ?? index}
            id={_id}
            data={place}
            onSelectedChange={() => setFramed(false)}
          />
        ))}
      </WrapperLoadList>
      <ButtonMainLine
        title="Tambah Alamat Lain"
        disabled={!_id || address.length >= MOST_PLACES}
        onPress={() => setAdding(true)}
      />
      <ModalTakeAwayAddress visible={isAdding} onClose={() => setAdding(false)} />
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  section: { gap: 12 },
  framed: { padding: 16, borderWidth: 1, borderRadius: 8, borderColor: c.danger },
  title: text.semiBold14,
  hint: { ...text.regular12, lineHeight: 18, color: c.danger },
  bold: { ...text.bold12, color: c.danger },
}));
