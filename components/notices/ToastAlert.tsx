/*
 * Offers a result card with an icon, a message and a close button, and a function that shows it as
 * a toast. The function passes the card as the toast's render, so the toast's own id and hide
 * reach the close button.
 */
import { Text, View } from 'react-native';
import { readable } from '../../foundation/errors';
import { IconCloseCircleRed, IconCloseX, IconTickCircle } from '../../foundation/icons/common';
import { showToast, type ToastNotice } from '../../foundation/notices';
import { makeStyles, row, SCREEN_WIDTH } from '../../foundation/theme';
import { ButtonIcon } from '../buttons/ButtonIcon';

type ToastAlertProps = {
  id?: string;
  success?: boolean;
  message?: string;
  onCloseToast?: (id?: string) => void;
};

/** Tells the result of an action that a sheet or another screen has finished. */
export function ToastAlert({ id, success = false, message, onCloseToast }: ToastAlertProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {success ? <IconTickCircle /> : <IconCloseCircleRed />}
      <Text style={styles.message}>{message}</Text>
      <ButtonIcon icon={<IconCloseX />} onPress={() => onCloseToast?.(id)} label="Tutup" />
    </View>
  );
}

type Alert = Pick<ToastNotice, 'message' | 'placement'> & { success: boolean };

export function showToastAlert({ success, message, placement }: Alert) {
  showToast({
    message,
    placement,
    // Runs when the toast is drawn, as only then are its id and hide known. The card shows the
    // message through readable, while the toast keeps it as it was given.
    render: ({ id, hide }) => (
      <ToastAlert id={id} success={success} message={readable(message)} onCloseToast={hide} />
    ),
  });
}

const useStyles = makeStyles((c, text, card) => ({
  card: {
    ...card,
    ...row,
    gap: 12,
    width: SCREEN_WIDTH - 32,
    padding: 12,
    elevation: c.elevationLow,
    boxShadow: '0 1px 4px #00000033',
  },
  message: { ...text.regular14, flex: 1 },
}));
