/*
 * Turns the pages of a four-tab `TabView` by titles and by scroll events, and checks which pages
 * are built, in what order the callbacks come and what renders again. `Orders` keeps the index as
 * a parent would and logs each callback in `calls`, which is emptied before each test. `built`
 * lists the mounted pages with their counters, and `scrollTo` plays the part of the moving pager.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';
import { Text } from 'react-native';
import { SCREEN_WIDTH } from '../../foundation/theme';
import { rerendersOf } from '../../testing/rerenders';
import { AppList } from '../list/AppList';
import { TabView } from './TabView';

const TABS = ['Semua', 'Diproses', 'Dikirim', 'Selesai'].map((title, key) => ({ key, title }));
type Options = Partial<ComponentProps<typeof TabView<(typeof TABS)[number]>>>;

const calls: string[] = [];
beforeEach(() => {
  calls.length = 0;
});

/**
 * The counter tells a kept page from a new one: after a press, 1 means that it stayed mounted and
 * 0 that it started afresh.
 */
function Page({ title }: { title: string }) {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`Isi ${title} ${count}`}</Text>;
}

/**
 * Defined once, outside `Orders`: `KeptPage` is memoized, and a new function at each render would
 * render the opened pages again.
 */
const renderPage = ({ title }: { title: string }) => <Page title={title} />;

function Orders(options: Options) {
  const [index, setIndex] = useState(0);
  return (
    <TabView
      tabs={TABS}
      index={index}
      onIndexChange={(next) => {
        calls.push(`pilih ${next}`);
        setIndex(next);
      }}
      onPress={(next) => calls.push(`tekan ${next}`)}
      onSwipe={(next) => calls.push(`geser ${next}`)}
      renderPage={renderPage}
      {...options}
    />
  );
}

const press = (name: string) => userEvent.press(screen.getByRole('tab', { name }));
/**
 * Includes hidden pages, since the question is what is mounted, not what shows.
 */
const built = () =>
  screen
    .queryAllByText(/^Isi/, { includeHiddenElements: true })
    .map(({ props }) => String(props.children));

/**
 * `page` may be a fraction: 1.4 lies between the second and the third page. `width` is the
 * measured width of the pager only; the offset is always in screen widths.
 */
async function scrollTo(page: number, width = SCREEN_WIDTH) {
  // The tab bar is a scroll view too and comes first, so the last one is the pager.
  const pager = screen.container?.queryAll(({ type }) => type === 'RCTScrollView').at(-1);
  if (!pager) throw new Error('There are no pages');
  await fireEvent.scroll(pager, {
    nativeEvent: {
      contentOffset: { x: page * SCREEN_WIDTH, y: 0 },
      layoutMeasurement: { width, height: 600 },
    },
  });
}

// The path is Semua, Dikirim, Semua. "opened" skips Diproses, which was never shown; "near" adds
// the neighbours of both stops, which makes all four; "current" drops Semua on leaving, so its
// counter is back at 0.
test.each<[Options['pages'], string[]]>([
  ['opened', ['Isi Semua 1', 'Isi Dikirim 0']],
  ['near', ['Isi Semua 1', 'Isi Diproses 0', 'Isi Dikirim 0', 'Isi Selesai 0']],
  ['current', ['Isi Semua 0']],
])('pages that exist: %s', async (pages, expected) => {
  await render(<Orders pages={pages} />);
  await userEvent.press(screen.getByText('Isi Semua 0'));
  await press('Dikirim');
  await press('Semua');
  expect(built()).toEqual(expected);
});

/**
 * `renderPage` is written in place so that each rerender brings a new one; with the same function
 * the memoized page would keep the list's old props.
 */
const orders = (list: { isLoading?: boolean; failure?: string; data?: [] }) => (
  <Orders
    pages="near"
    renderPage={({ title }) => (
      <>
        <Page title={title} />
        {title === 'Semua' && <AppList {...list} renderItem={() => null} />}
      </>
    )}
  />
);

test('the pages beside one load when its own list has loaded, also without rows', async () => {
  await render(orders({ isLoading: true }));
  expect(built()).toEqual(['Isi Semua 0']);
  // A failure doesn't count as an answer, so the neighbour stays unbuilt.
  await screen.rerender(orders({ failure: 'Gangguan' }));
  expect(built()).toEqual(['Isi Semua 0']);
  // An empty list does count. Only Diproses is added, as there is no tab before the first.
  await screen.rerender(orders({ data: [] }));
  expect(built()).toEqual(['Isi Semua 0', 'Isi Diproses 0']);
});

test('a pressed title is reported before the page changes, a swipe after it', async () => {
  await render(<Orders />);
  await press('Diproses');
  await scrollTo(1);
  // Part of the third page is in view now, so it is built, but no callback comes until the scroll
  // arrives at 2.
  await scrollTo(1.4);
  expect(built()).toEqual(['Isi Semua 0', 'Isi Diproses 0', 'Isi Dikirim 0']);
  await scrollTo(2);
  // Arriving at page 1 adds nothing, because the press had chosen it already.
  expect(calls).toEqual(['tekan 1', 'pilih 1', 'pilih 2', 'geser 2']);
  expect(screen.getByRole('tab', { name: 'Dikirim' })).toBeSelected();
});

test('pages on the way to a pressed title don’t count', async () => {
  await render(<Orders />);
  await press('Selesai');
  // The scroll passes Diproses and Dikirim, which must be neither chosen nor built on the way.
  for (const page of [0.5, 1, 2, 3]) await scrollTo(page);
  expect(calls).toEqual(['tekan 3', 'pilih 3']);
  expect(built()).toEqual(['Isi Semua 0', 'Isi Selesai 0']);
});

test('a covered row, which a browser says is at its start, changes no page', async () => {
  await render(<Orders />);
  await press('Selesai');
  await scrollTo(3);
  // Offset 0 alone would read as the first page; the width of 0 sets this event apart.
  await scrollTo(0, 0);
  expect(calls).toEqual(['tekan 3', 'pilih 3']);
});

test('changing the page renders no mounted page again', async () => {
  await render(<Orders />);
  // Opens the second page first, so that going back mounts nothing new.
  await press('Diproses');
  const rendered = await rerendersOf(() => press('Semua'));
  // Shows that renders were recorded at all; without it the next check could pass on an empty
  // record.
  expect(rendered).toContain('TabBar');
  expect(rendered).not.toContain('Page');
});
