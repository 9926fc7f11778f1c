/*
 * Draws a band that tells the seller that the figures are simulated and may differ from what the
 * lenders decide. Closing it is kept in local state, so a newly mounted notice is open again.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { IconCloseX, IconInfoWarn } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';

/** Shows until the seller closes it, again with each visit. */
export function SimulationNotice() {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(true);
  if (!isOpen) return null;
  return (
    <View style={styles.band}>
      <IconInfoWarn width={20} height={20} />
      <Text style={styles.text}>
        Berikut merupakan simulasi perhitungan pinjaman Anda. Nilai akan berbeda tergantung
        keputusan dari masing-masing Penyedia Pinjaman
      </Text>
      <ButtonIcon icon={<IconCloseX />} label="Tutup" onPress={() => setOpen(false)} />
    </View>
  );
}

/**
 * The text takes the width left between the icon and the close button, and wraps there.
 */
const useStyles = makeStyles((c, text) => ({
  band: { flexDirection: 'row', gap: 12, padding: 16, backgroundColor: c.warning50 },
  text: { ...text.regular12, flex: 1, lineHeight: 18 },
}));
