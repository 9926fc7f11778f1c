/*
 * Checks that the wrapper passes `onBottomReached` on to the sheet's paging, by sending one scroll
 * event to a list 500 high.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { WrapperModalSwipe } from './WrapperModalSwipe';

const scroll = (y: number, content: number) => ({
  nativeEvent: {
    contentOffset: { x: 0, y },
    contentSize: { width: 100, height: content },
    layoutMeasurement: { width: 100, height: 500 },
  },
});

// 440 + 500 leaves 60 to the end of 1000, just near enough; 439 leaves 61. The short list is at
// its end, but an offset of 100 is not yet past the 100 required.
test.each([
  ['near the end', 440, 1000, 1],
  ['before the end', 439, 1000, 0],
  ['at the end of a short list', 100, 600, 0],
])('a sheet scrolled %s tells it', async (_, y, content, calls) => {
  const reached = jest.fn();
  await render(
    <WrapperModalSwipe visible onBottomReached={reached}>
      <Text>Isi</Text>
    </WrapperModalSwipe>,
  );
  const [body] = screen.container?.queryAll(({ type }) => type === 'RCTScrollView') ?? [];
  if (body) await fireEvent.scroll(body, scroll(y, content));
  expect(reached).toHaveBeenCalledTimes(calls);
});
