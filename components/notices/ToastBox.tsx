/*
 * Draws one toast from the board, fades it in through its appear value and lets it be swiped
 * aside. The body comes from the toast itself, from the table of bodies or from plain text.
 */
import { Animated, Text } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { useSwipe } from '../presenter/useSwipe';
import type { Board, ToastBodies } from './noticeBoard';
import { useAppearing } from './useAppearing';

type ToastBoxProps = { toast: NonNullable<Board['toast']>; bodies: ToastBodies };

export function ToastBox({ toast, bodies }: ToastBoxProps) {
  const styles = useStyles();
  const { id, message, type = 'normal', appear, hide, render, swipeEnabled = true } = toast;
  // Gives useSwipe no callback when swiping is off. The offset it returns moves the toast sideways
  // with the finger.
  const { offset, handlers } = useSwipe('aside', swipeEnabled ? hide : undefined);
  useAppearing(appear);
  const look = { opacity: appear, transform: [{ translateX: offset }] };
  // The order matters: a toast with its own render never reaches the table, and one whose type
  // isn't in the table falls through to plain text.
  const drawBody = () => {
    if (render) return render({ id, hide });
    const body = bodies[type];
    if (body) return body({ id, message, type, onHide: hide, onDestroy: hide });
    return <Text style={styles.plain}>{message}</Text>;
  };
  return (
    <Animated.View role="alert" style={[styles.place, look]} {...handlers}>
      {drawBody()}
    </Animated.View>
  );
}

const useStyles = makeStyles((c, text) => ({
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
