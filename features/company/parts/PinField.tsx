/*
 * Shows the company's pin in one of two states, told apart by the address alone. While it is
 * undefined, a button looks for the current position through handleLocate; after that the text
 * appears, with a button that opens the map at the chosen point through handleChange. No state is
 * held here.
 */
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { Field } from '../../../components/fields/Field';
import { IconMap } from '../../../foundation/icons';
import { makeStyles, outlined, row } from '../../../foundation/theme';
import type { Pin } from '../form/usePin';

/**
 * The picked members leave out isLocating, so it is up to the caller whether a running search
 * feeds into disabled.
 */
type PinFieldProps = Pick<Pin, 'address' | 'handleChange' | 'handleLocate'> & {
  /**
   * Holds back only the button for a first point; "Ubah" takes no notice of it.
   */
  disabled: boolean;
};

export function PinField({ address, handleChange, handleLocate, disabled }: PinFieldProps) {
  const styles = useStyles();
  return (
    <Field label="Pin Geolokasi" tags={['Optional']} description="Pilih Koordinat lokasi">
      {address === undefined ? (
        <View style={styles.row}>
          <ButtonMain
            inverse
            title="Tentukan Koordinat"
            iconLeft={<IconMap />}
            disabled={disabled}
            customStylesBtn={styles.dashed}
            onPress={() => void handleLocate()}
          />
        </View>
      ) : (
        <View style={styles.box}>
          <Text style={styles.address}>{address}</Text>
          <ButtonText title="Ubah" onPress={handleChange} />
        </View>
      )}
    </Field>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row' },
  dashed: { borderStyle: 'dashed' },
  box: { ...row, ...outlined(c), gap: 12, padding: 12, borderRadius: 5 },
  address: { ...text.regular14, flex: 1, lineHeight: 21 },
}));
