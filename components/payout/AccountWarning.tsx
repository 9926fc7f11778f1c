/*
 * Shows a warning text beside an icon in a notice box.
 */
import { Text } from 'react-native';
import { IconWarning } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { NoticeBox } from '../badges/NoticeBox';

/** Beside an account: `warningOf` it. */
export function AccountWarning({ text }: { text?: string }) {
  const styles = useStyles();
  // A missing or empty text draws nothing, not even the box, so the caller needn't check before it
  // renders this.
  if (!text) return null;
  return (
    <NoticeBox icon={<IconWarning width={20} height={20} />}>
      <Text style={styles.text}>{text}</Text>
    </NoticeBox>
  );
}

const useStyles = makeStyles((_, text) => ({ text: { ...text.regular12, lineHeight: 18 } }));
