import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { pressEscapeKey } from '../platform/input/escapeKey';

export const pressButton = (name: string) => userEvent.press(screen.getByRole('button', { name }));

/** The phone's back key, or Escape in a browser: for the top sheet or dialog, else for the screen. */
export async function pressBackKey() {
  const top = screen.container?.queryAll((element) => element.type === 'Modal').at(-1);
  if (top) await fireEvent(top, 'requestClose');
  else await act(async () => void pressEscapeKey());
}

/** A tap beside the top sheet or dialog. */
export async function pressBackdrop() {
  const top = screen.getAllByTestId('backdrop').at(-1);
  if (top) await userEvent.press(top);
}

const at = (pageY: number) => ({ nativeEvent: { pageX: 10, pageY } });

/** Draws the top sheet or dialog down with a finger and lets it go. */
export async function swipeDown(distance = 200) {
  const top = screen.container?.queryAll((element) => element.type === 'Modal').at(-1);
  const panel = top?.queryAll(({ props }) => Boolean(props.onMoveShouldSetResponderCapture)).at(0);
  if (!panel) return;
  panel.props.onStartShouldSetResponderCapture?.(at(100));
  if (!panel.props.onMoveShouldSetResponderCapture?.(at(100 + distance))) return;
  await fireEvent(panel, 'responderMove', at(100 + distance));
  await fireEvent(panel, 'responderRelease', at(100 + distance));
}
