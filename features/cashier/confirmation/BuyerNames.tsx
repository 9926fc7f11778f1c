/*
 * Draws a buyer's initial, name and phone number for a row that the caller lays out.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../../foundation/theme';
import type { OfflineBuyer } from '../../../services/types/offline';

/**
 * Without a name the disc stays empty and the number still shows. The initial is hidden from
 * screen readers, which read the name anyway.
 */
export function BuyerNames({ buyer: { name, phone_number } }: { buyer: OfflineBuyer }) {
  const styles = useStyles();
  return (
    <>
      <Text aria-hidden style={styles.initial}>
        {name?.charAt(0)}
      </Text>
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.phone}>{phone_number}</Text>
      </View>
    </>
  );
}

/**
 * Width and line height of 32 with a radius of 16 make the disc, and `overflow` clips the
 * background to it.
 */
const useStyles = makeStyles((c, text) => ({
  initial: {
    ...text.bold14,
    overflow: 'hidden',
    width: 32,
    lineHeight: 32,
    borderRadius: 16,
    textAlign: 'center',
    color: c.secondary,
    backgroundColor: c.containerMilky,
  },
  names: { flex: 1 },
  name: text.semiBold14,
  phone: { ...text.regular12, color: c.textAshen },
}));
