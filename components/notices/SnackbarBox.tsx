/*
 * Draws one snackbar from the board: its text and, when it has an action, a button. The snackbar
 * brings the appear value that sets the opacity and the hide function that the button calls, so
 * the box holds no state.
 */
import { Animated, Text } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { Press } from '../base/Press';
import type { Board } from './noticeBoard';
import { useAppearing } from './useAppearing';

type SnackbarBoxProps = { snackbar: NonNullable<Board['snackbar']> };

export function SnackbarBox({ snackbar }: SnackbarBoxProps) {
  const styles = useStyles();
  const { text, action, isError, appear, hide } = snackbar;
  useAppearing(appear);
  // Hides before the action runs, so the press closes the notice even when the action has no
  // onPress.
  const act = () => {
    hide();
    action?.onPress?.();
  };
  return (
    <Animated.View role="alert" style={[styles.box, isError && styles.error, { opacity: appear }]}>
      <Text style={styles.text}>{text}</Text>
      {action && (
        <Press onPress={act} style={styles.action}>
          <Text style={styles.actionText}>{action.text}</Text>
        </Press>
      )}
    </Animated.View>
  );
}

/**
 * The text takes the free width and pushes the button to the end; a long text makes the box grow
 * from its least height of 48.
 */
const useStyles = makeStyles((c, text) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginHorizontal: 12,
    marginTop: 8,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: '#323232',
  },
  error: { backgroundColor: c.danger },
  text: { ...text.regular14, flex: 1, paddingVertical: 14, color: c.textSecondary },
  action: { justifyContent: 'center', minHeight: 44, paddingLeft: 16 },
  actionText: { ...text.bold14, color: c.textSecondary },
}));
