import { Text, View } from 'react-native';
import { setCurrency } from '../../foundation/money';
import { getShipsubsDiffStatus } from '../../foundation/orderShipping';
import { lineAbove, makeStyles, openSans } from '../../foundation/theme';

/**
 * The strip under a service: what the seller gains or loses by its price. Orders on credit have
 * none, as their sellers pay the courier themselves.
 */
export function PriceGap({ gap }: { gap?: number }) {
  const styles = useStyles();
  const { description, nominal, containerColor, textColor } = getShipsubsDiffStatus(gap);
  if (!description) return null;
  return (
    <View style={[styles.strip, { backgroundColor: containerColor }]}>
      <Text style={[styles.text, { color: textColor }]}>
        {description}
        {Boolean(nominal) && (
          <Text style={styles.bold}>{` Rp${setCurrency(Math.abs(Number(nominal)))}`}</Text>
        )}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  strip: { ...lineAbove(c), paddingVertical: 4, paddingHorizontal: 16 },
  text: { ...text.regular12, textAlign: 'right' },
  bold: { fontFamily: openSans.bold },
}));
