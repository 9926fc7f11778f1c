/*
 * Shows a single alert row saying that the account is already active, with a button that calls
 * onClose. It keeps no state and doesn't navigate itself, so the caller has to lead where the
 * button's label promises.
 */
import { Text, View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { IconCloseX, IconInfoDanger } from '../../../foundation/icons/common';
import { makeStyles, row } from '../../../foundation/theme';

/** Somebody has opened the link of an account that needs no activation any more. */
export function ActiveBadge({ onClose }: { onClose: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.box} role="alert">
      <IconInfoDanger />
      <Text style={styles.text}>Akun Anda Sudah Aktif</Text>
      <ButtonIcon icon={<IconCloseX />} label="Ke halaman login" onPress={onClose} />
    </View>
  );
}

/**
 * With flex: 1 the text takes the width that the two icons leave.
 */
const useStyles = makeStyles((c, text) => ({
  box: { ...row, gap: 12, padding: 12, borderRadius: 8, backgroundColor: c.errorAccent },
  text: { ...text.semiBold14, flex: 1, color: c.danger },
}));
