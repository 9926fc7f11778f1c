/*
 * Keeps a row of tabs and a horizontal pager in step. A pressed tab is marked at once and then
 * scrolls the pager; a swipe works the other way, from scroll events through `follow` to the tab.
 * `aim` stands between the two, so that the animation of a press isn't taken for a swipe. Pages
 * are rendered when first needed and stay mounted afterwards.
 */
import { useRef, useState, type ComponentRef, type ReactNode } from 'react';
import {
  ScrollView,
  Text,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { Press } from '../../../../components/base/Press';
import { makeStyles, openSans } from '../../../../foundation/theme';

type Tab<Key> = { key: Key; title: string };
type SwipeTabsProps<Key> = {
  tabs: readonly Tab<Key>[];
  /** Called for a tab once it has been opened. */
  renderPage: (key: Key) => ReactNode;
};

/** Pages as wide as the window, turned by a swipe or by their tabs. */
export function SwipeTabs<Key extends string>({ tabs, renderPage }: SwipeTabsProps<Key>) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  /** The page that a pressed tab scrolls to: those on the way there don't count. */
  const aim = useRef<number>(undefined);
  const [chosen, setChosen] = useState(0);
  // Indexes are only added here, so a page keeps its own state when another tab is chosen.
  const [opened, setOpened] = useState([0]);
  // The tabs can become fewer while a later one is chosen: with `chosen` 1 and one tab left, the
  // current index is 0.
  const current = Math.min(chosen, tabs.length - 1);

  const open = (index: number) => {
    setChosen(index);
    if (!opened.includes(index)) setOpened([...opened, index]);
  };
  // `aim` is set before the scroll starts, so its first events are already filtered. On the way
  // from tab 0 to tab 2 the pager passes page 1, which must not be marked.
  const press = (index: number) => {
    aim.current = index;
    open(index);
    pager.current?.scrollTo({ x: index * width, animated: true });
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // With a width of 400, an offset of 403 gives 1.0075 and counts as page 1 at rest, while 410
    // gives 1.025 and is ignored.
    const page = nativeEvent.contentOffset.x / width;
    const index = Math.round(page);
    // Only a page at rest counts.
    if (Math.abs(page - index) > 0.01) return;
    if (aim.current !== undefined && aim.current !== index) return;
    aim.current = undefined;
    // Several events can report the same resting page; only a change sets state.
    if (index !== current) open(index);
  };

  return (
    <View>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ key, title }, index) => (
          <Press
            key={key}
            role="tab"
            aria-selected={index === current}
            style={[styles.tab, index === current && styles.chosenTab]}
            onPress={() => press(index)}
          >
            <Text style={[styles.title, index === current && styles.chosenTitle]}>{title}</Text>
          </Press>
        ))}
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onTouchStart={() => {
          // A finger takes over from the animation. With the old aim still set, a swipe to another
          // page would be ignored.
          aim.current = undefined;
          // A finger may pull in the next page, which must be there to be seen.
          setOpened(tabs.map((_tab, index) => index));
        }}
      >
        {tabs.map(({ key }, index) => (
          <View key={key} style={{ width }} aria-hidden={index !== current}>
            {opened.includes(index) && renderPage(key)}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Every tab has a bottom border of 2, transparent until chosen, so the titles don't move when the
 * choice changes.
 */
const useStyles = makeStyles((c, text) => ({
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderColor: c.border },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  chosenTab: { borderColor: c.secondary },
  title: { ...text.regular14, color: c.textInactive },
  chosenTitle: { fontFamily: openSans.bold, color: c.secondary },
}));
