/*
 * Tests when `AppScrollView` reports its end, using scroll events made by hand.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppScrollView } from './AppScrollView';

const at = (y: number, height = 2000) => ({
  nativeEvent: {
    layoutMeasurement: { height: 800 },
    contentOffset: { y },
    contentSize: { height },
  },
});

// With 20 of padding and a margin of 50, offset 1130 just reaches 2000 (800 + 1130 + 70) and 1129
// misses it. In the short content, 100 is not beyond the least offset.
test.each([
  ['in the middle', [at(1129)], 0],
  ['near the end, again and again', [at(1130), at(1131)], 2],
  ['in content that is hardly longer than the view', [at(100, 900)], 0],
])('scrolling %s reports the end %#', async (_, events, reports) => {
  const onReachEnd = jest.fn();
  await render(<AppScrollView testID="list" bottomPadding={20} onReachEnd={onReachEnd} />);
  for (const event of events) await fireEvent.scroll(screen.getByTestId('list'), event);
  expect(onReachEnd).toHaveBeenCalledTimes(reports);
});
