/*
 * Shows a notice that names the lender in bold inside the sentence, so the name wraps along with
 * it; an absent or empty name becomes a dash.
 */
import { Text, View } from 'react-native';
import { IconInfoWarn } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';

/** An application to this lender is under way. */
export function BadgeLoan({ financerName }: { financerName?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <IconInfoWarn width={20} height={20} />
      <Text style={styles.text}>
        {'Anda sedang dalam proses pengajuan pinjaman ke '}
        <Text style={styles.name}>{financerName || '-'}</Text>
      </Text>
    </View>
  );
}

/**
 * The text's flex: 1 confines it to the width beside the icon, so that a long lender name wraps
 * instead of running out of the box.
 */
const useStyles = makeStyles((c, text) => ({
  box: { ...row, gap: 8, padding: 12, borderRadius: 8, backgroundColor: c.containerOrange },
  text: { ...text.regular12, flex: 1, lineHeight: 18 },
  name: text.bold12,
}));
