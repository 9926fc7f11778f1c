/*
 * Shows a fixed label and the shipping amount in a note box. The box and its label are drawn even
 * while `budget` is undefined; `rupiahIfKnown` decides what stands in the amount's place.
 */
import { Text, View } from 'react-native';
import { rupiahIfKnown } from '../../foundation/money';
import { makeStyles } from '../../foundation/theme';
import { NoteBox } from './NoteBox';

/** What the buyer paid for shipping, once that is known. */
export function BadgePayShipment({ budget }: { budget?: number }) {
  const styles = useStyles();
  return (
    <View style={styles.room}>
      <NoteBox>
        <Text style={styles.text}>Ongkir yang dibayar pembeli adalah</Text>
        <Text style={styles.amount}>{rupiahIfKnown(budget)}</Text>
      </NoteBox>
    </View>
  );
}

const useStyles = makeStyles((_c, text) => ({
  room: { marginHorizontal: 8, marginBottom: 12 },
  text: text.regular14,
  amount: text.bold14,
}));
