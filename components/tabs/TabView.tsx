import { memo, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { unseen } from '../base/unseen';
import { TabBar, type Tab, type TabBarProps } from './TabBar';
import { PageLoads, useSettledPage } from './pageLoads';
import { usePager } from './usePager';

type TabViewProps<Item extends Tab> = TabBarProps<Item> & {
  onIndexChange: (index: number) => void;
  renderPage: (tab: Item) => ReactNode;
  /**
   * Which pages exist: each from its first showing on, its neighbours beforehand, too ("near"), as
   * soon as its own list has loaded, or no other than the one in view ("current"), which then
   * starts afresh each time.
   */
  pages?: 'opened' | 'near' | 'current';
  /** Off where only the titles change the page. */
  swipes?: boolean;
  /** Called with a pressed title before its page is chosen. */
  onPress?: (index: number) => void;
  /** Called after a swipe has chosen a page. */
  onSwipe?: (index: number) => void;
};

type KeptPageProps<Item> = { tab: Item; renderPage: (tab: Item) => ReactNode };

/** Changing the page renders none of the mounted ones again. */
const KeptPage = memo(function KeptPage({ tab, renderPage }) {
  return renderPage(tab);
}) as <Item>(props: KeptPageProps<Item>) => ReactNode;

/** Pages side by side, turned by their titles or a swipe. */
export function TabView<Item extends Tab>(props: TabViewProps<Item>) {
  const { tabs, onIndexChange, renderPage, pages = 'opened', swipes = true } = props;
  // There may be fewer tabs than before.
  const index = Math.max(0, Math.min(props.index, tabs.length - 1));
  const [opened, setOpened] = useState<readonly Tab['key'][]>([]);
  const open = (...shown: number[]) => {
    const keys = shown.flatMap((at) => tabs[at]?.key ?? []).filter((key) => !opened.includes(key));
    if (keys.length > 0) setOpened([...opened, ...keys]);
  };
  const { isSettled, begin } = useSettledPage(index);
  open(index, ...(pages === 'near' && isSettled ? [index - 1, index + 1] : []));

  const { width, measure, scrollProps } = usePager({
    index,
    onMeet: open,
    onPageChange: (next) => {
      onIndexChange(next);
      props.onSwipe?.(next);
    },
  });
  const press = (next: number) => {
    props.onPress?.(next);
    onIndexChange(next);
  };
  return (
    <View style={styles.view} onLayout={measure}>
      <TabBar {...props} index={index} onPress={press} />
      <ScrollView
        {...scrollProps}
        style={pager}
        horizontal
        pagingEnabled
        scrollEnabled={swipes}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {tabs.map((tab, at) => (
          <View key={tab.key} style={[styles.page, { width }]} {...unseen(at !== index)}>
            {(pages === 'current' ? at === index : opened.includes(tab.key)) && (
              <PageLoads value={begin}>
                <KeptPage tab={tab} renderPage={renderPage} />
              </PageLoads>
            )}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/** A swipe past the first page would take some browsers back to the screen before. */
const pager = { flexGrow: 1, overscrollBehaviorX: 'contain' } as const;

const styles = StyleSheet.create({
  // Inside a page that scrolls it is as high as its highest page, else it fills its room.
  view: { flexGrow: 1, flexShrink: 1 },
  // A browser gives each page a column of its own, which a list fills and mustn't outgrow.
  page: { flexGrow: 1, flexShrink: 1 },
});
