/*
 * Tests when a sheet asks for the next page of its list, and which gestures close it. The tests
 * send the scroll and layout events themselves, with made-up heights, and count the calls of a
 * mock. Loading is played by rendering the same sheet again with and without `isLoading`.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { pressBackdrop, pressBackKey, swipeDown } from '../../testing/gestures';
import { settle } from '../../testing/time';
import { Sheet, type SheetProps } from './Sheet';

const VIEW = 500;

/**
 * Throws when there is no list, so that a test expecting no calls can't pass merely because
 * nothing was scrolled.
 */
function list() {
  const [body] = screen.container?.queryAll(({ type }) => type === 'RCTScrollView') ?? [];
  if (!body) throw new Error('The sheet shows no list');
  return body;
}
const scrollTo = (y: number, height: number) =>
  fireEvent.scroll(list(), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 100, height },
      layoutMeasurement: { width: 100, height: VIEW },
    },
  });
const layout = (height: number) => ({ nativeEvent: { layout: { height } } });

/** The rows get this height; the spinner of a running request is under them. */
async function grow(rows: number, spinner = 0) {
  // The text's parent is the view that reports the height of the rows alone.
  const { parent } = screen.getByText('Isi');
  if (parent) await fireEvent(parent, 'layout', layout(rows));
  await fireEvent(list(), 'contentSizeChange', 100, rows + spinner);
  // The list's own height comes last: until it is known the sheet doesn't ask by itself, so the
  // first `grow` asks with all three heights in place.
  await fireEvent(list(), 'layout', layout(VIEW));
}

const paged = (onEndReached: () => void, props: SheetProps = {}) => (
  <Sheet visible onEndReached={onEndReached} {...props}>
    <Text>Isi</Text>
  </Sheet>
);

/** A request for the next page that changes nothing. */
async function fail(onEndReached: () => void, rows: number) {
  await screen.rerender(paged(onEndReached, { isLoading: true }));
  await grow(rows, 44);
  await screen.rerender(paged(onEndReached));
  await grow(rows);
}

// The end counts as near from 60 away: 440 + 500 + 60 reaches 1000, 439 falls one short. In the
// last case the offset of 100 isn't above the 100 that a list must have been scrolled.
test.each([
  ['near the end', 440, 1000, 1],
  ['before the end', 439, 1000, 0],
  ['at the end of a short list', 100, 600, 0],
])('a list scrolled %s asks for its next page', async (_, y, content, calls) => {
  const ask = jest.fn();
  await render(paged(ask));
  await scrollTo(y, content);
  expect(ask).toHaveBeenCalledTimes(calls);
});

test("rows that can't be scrolled ask once for the next page, however often it fails", async () => {
  const ask = jest.fn();
  await render(paged(ask));
  await grow(300);
  await fail(ask, 300);
  await fail(ask, 300);
  expect(ask).toHaveBeenCalledTimes(1);
  // Taller rows mean that a page has arrived: 400 is more than the 300 last asked for, so one more
  // request is due.
  await grow(400);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('a list that its going spinner pulls back asks again only when the seller scrolls', async () => {
  const ask = jest.fn();
  await render(paged(ask));
  await grow(1000);
  await scrollTo(500, 1000);
  await screen.rerender(paged(ask, { isLoading: true }));
  await scrollTo(544, 1044);
  ask.mockClear();
  await screen.rerender(paged(ask));
  // Without the 44 of the spinner the end moves from 544 to 500. The offset falls while the list
  // stays at its end, which counts as pulled; the repeated event at 500 does too.
  await scrollTo(500, 1000);
  await scrollTo(500, 1000);
  expect(ask).not.toHaveBeenCalled();
  // At 470 the list is 30 from its end, so this is the seller's scroll and it asks; so does the
  // way back to 500.
  await scrollTo(470, 1000);
  await scrollTo(500, 1000);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('another search asks for the next page of as many rows', async () => {
  jest.useFakeTimers();
  const ask = jest.fn();
  const search = { placeholder: 'Cari', onChangeText: jest.fn() };
  await render(paged(ask, { search }));
  await settle(350);
  await grow(300);
  await userEvent.type(screen.getByPlaceholderText('Cari'), 'a');
  await settle(350);
  expect(ask).toHaveBeenCalledTimes(1);
  await screen.rerender(paged(ask, { search, isLoading: true }));
  // The rows are still 300 high and no layout event comes. The end of loading is what asks, and
  // only because the new search text has reset the height last asked for.
  await screen.rerender(paged(ask, { search }));
  expect(ask).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('every gesture closes a sheet, but for those that its parent takes away', async () => {
  const close = jest.fn();
  const gestures = async () => {
    close.mockClear();
    for (const gesture of [pressBackdrop, pressBackKey, swipeDown]) await gesture();
    return close.mock.calls.length;
  };
  await render(<Sheet visible title="Filter" onClose={close} />);
  expect(await gestures()).toBe(3);
  // Null switches the swipe off, whereas undefined would fall back to `onClose`.
  await screen.rerender(<Sheet visible title="Filter" onClose={close} onSwipe={null} />);
  expect(await gestures()).toBe(2);
  await userEvent.press(screen.getByRole('button', { name: 'Tutup' }));
  // Two gestures since the mock was last cleared, plus the button.
  expect(close).toHaveBeenCalledTimes(3);
});
