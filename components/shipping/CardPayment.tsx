import { Text } from 'react-native';
import { centred, makeStyles, outlined, useRoom } from '../../foundation/theme';
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';

type CardPaymentProps = {
  active: boolean;
  bankLogoUri?: string;
  /** For screen readers, as the logo says it to the eye; without a logo for all. */
  label?: string;
  onPress: () => void;
};

/** One way to pay, as a tile with its logo. Two go side by side. */
export function CardPayment({ active, bankLogoUri, label, onPress }: CardPaymentProps) {
  const styles = useStyles();
  const window = useRoom();
  const width = window.width / 2 - 21;
  const height = width / 3.3;
  return (
    <Press
      style={[styles.tile, active && styles.active, { width, height }]}
      onPress={onPress}
      role="radio"
      aria-checked={active}
      aria-label={label}
    >
      {bankLogoUri ? (
        <FileImage
          source={{ uri: bankLogoUri }}
          style={{ width: width - 28, height: height - 28 }}
          resizeMode="contain"
        />
      ) : (
        <Text style={styles.label}>{label}</Text>
      )}
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  tile: { ...centred, ...outlined(c), minHeight: 44, marginBottom: 8, borderRadius: 4 },
  active: { borderWidth: 2, borderColor: c.secondary },
  label: text.bold14,
}));
