/*
 * Draws the two kinds of notice that the board holds, a snackbar with an optional action and a
 * toast with a body of its own. Each notice brings its own appear value and hide function, so the
 * boxes keep no state about it: they fade the value in, bind it to the opacity and call hide on a
 * press or a swipe.
 */
import { useEffect } from 'react';
import { Animated, Text } from 'react-native';
import { makeStyles, row } from '../../foundation/theme';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { runsNatively } from '../../platform/views/motion';
import { realLink } from '../../platform/web/realLink';
import { Press } from '../base/Press';
import { useSwipe } from '../presenter/useSwipe';
import type { Board, ToastBodies } from './noticeBoard';

type SnackbarBoxProps = { snackbar: NonNullable<Board['snackbar']> };

export function SnackbarBox({ snackbar }: SnackbarBoxProps) {
  const styles = useStyles();
  const { text, action, isError, appear, hide } = snackbar;
  useAppearing(appear);
  // The notice goes first, then the action runs. An action without onPress just closes it.
  const act = () => {
    hide();
    action?.onPress?.();
  };
  // With an address the button also gets the props of realLink; without one nothing is spread. No
  // action leaves no button at all.
  const button = action && (
    <Press onPress={act} style={styles.action} {...(action.address && realLink(action.address))}>
      <Text style={styles.actionText}>{action.text}</Text>
    </Press>
  );
  return (
    <Animated.View role="alert" style={[styles.box, isError && styles.error, { opacity: appear }]}>
      <Text style={styles.text}>{text}</Text>
      {action?.isRetry ? <QuickPresses name="retry">{button}</QuickPresses> : button}
    </Animated.View>
  );
}

type ToastBoxProps = { toast: NonNullable<Board['toast']>; bodies: ToastBodies };

export function ToastBox({ toast, bodies }: ToastBoxProps) {
  const styles = useStyles();
  const { id, message, type = 'normal', appear, hide, render, swipeEnabled = true } = toast;
  // Without a hide function there is nothing for a swipe to call, which is how
  // swipeEnabled={false} turns it off.
  const { offset, handlers } = useSwipe('aside', swipeEnabled ? hide : undefined);
  useAppearing(appear);
  const look = { opacity: appear, transform: [{ translateX: offset }] };
  // The toast's own render wins, then the body registered for its type, then plain text. A type
  // that has no body, such as 'normal' when none is registered, thus still shows its message.
  const renderBody = () => {
    if (render) return render({ id, hide });
    const body = bodies[type];
    // Both callbacks lead to hide, so a body may call either to close its toast.
    if (body) return body({ id, message, type, onHide: hide, onDestroy: hide });
    return <Text style={styles.plain}>{message}</Text>;
  };
  return (
    <Animated.View role="alert" style={[styles.place, look]} {...handlers}>
      {renderBody()}
    </Animated.View>
  );
}

/** Fades a notice in. One that moves to another sheet meanwhile goes on from where it was. */
function useAppearing(appear: Animated.Value) {
  // The timing starts from the present value, not from 0: a box mounted anew at 0.4 goes from 0.4
  // to 1. No cleanup resets it, as the value belongs to the notice and outlives the box.
  useEffect(() => {
    Animated.timing(appear, { toValue: 1, duration: 200, useNativeDriver: runsNatively }).start();
  }, [appear]);
}

/**
 * The plain text carries its own background, and iOS rounds the corners of a Text only with its
 * overflow hidden.
 */
const useStyles = makeStyles((c, text) => ({
  box: {
    ...row,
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
  place: { alignItems: 'center', marginVertical: 4 },
  plain: {
    ...text.regular14,
    maxWidth: '90%',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 5,
    overflow: 'hidden',
    color: c.textSecondary,
    backgroundColor: '#323232',
  },
}));
