/*
 * Stacks three lines of text for one party to a shipment: a muted label, a bold value and a plain
 * description. It checks none of them, so a missing one still renders its empty `Text`.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';

type ListAddressShipmentProps = { label?: string; value?: string; description?: string };

/** Who sends a parcel, or who gets it, and where. */
export function ListAddressShipment({ label, value, description }: ListAddressShipmentProps) {
  const styles = useStyles();
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
      <Text style={styles.text}>{description}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  label: { ...text.regular14, lineHeight: 21, color: c.textAshen },
  value: { ...text.bold14, lineHeight: 21 },
  text: { ...text.regular14, lineHeight: 21 },
}));
