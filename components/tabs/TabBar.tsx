import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, Text, View } from 'react-native';
import { bubble, lineBelow, makeStyles, openSans, row, useColors } from '../../foundation/theme';
import { Press } from '../base/Press';
import { useChosenInView } from './useChosenInView';

export type Tab<Key extends string | number = string | number> = {
  key: Key;
  title: string;
  /** In a red pill beside the title, also 0. */
  count?: number;
  /** The count is on its way: the pill shows a spinner in its place. */
  isCounting?: boolean;
};

export type TabBarProps<Item extends Tab> = {
  tabs: readonly Item[];
  index: number;
  /** Draws a tab's own look, in place of title and count. */
  renderLabel?: (tab: Item, isChosen: boolean) => ReactNode;
  /** Puts something around a tab's press area: a hint that points at it. */
  frame?: (tab: Item, area: ReactNode) => ReactNode;
  /** No line under the chosen tab: its own look shows it. */
  lineless?: boolean;
};

/**
 * The tabs share the bar's width; where they don't fit, it scrolls and keeps the chosen in view.
 */
export function TabBar<Item extends Tab>(
  props: TabBarProps<Item> & { onPress: (index: number) => void },
) {
  const { tabs, index, renderLabel, frame, lineless = false, onPress } = props;
  const styles = useStyles();
  const { row, place } = useChosenInView(index);
  return (
    <ScrollView
      {...row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.bar, !lineless && styles.line]}
      contentContainerStyle={[styles.tabs, lineless && styles.boxes]}
    >
      {tabs.map((tab, position) => {
        const isChosen = position === index;
        const area = (
          <Press
            role="tab"
            aria-selected={isChosen}
            style={[
              styles.tab,
              lineless ? styles.box : styles.lined,
              isChosen && !lineless && styles.chosen,
            ]}
            onPress={() => onPress(position)}
          >
            {renderLabel?.(tab, isChosen) ?? <Label tab={tab} isChosen={isChosen} />}
          </Press>
        );
        return (
          <View key={tab.key} style={styles.place} {...place(position)}>
            {frame?.(tab, area) ?? area}
          </View>
        );
      })}
    </ScrollView>
  );
}

function Label({ tab: { title, count, isCounting }, isChosen }: { tab: Tab; isChosen: boolean }) {
  const styles = useStyles();
  const { container } = useColors();
  return (
    <>
      <Text style={[styles.title, isChosen && styles.chosenTitle]}>{title}</Text>
      {(count !== undefined || isCounting) && (
        <View style={styles.pill}>
          {isCounting ? (
            <ActivityIndicator size={10} color={container} />
          ) : (
            <Text style={styles.count}>{count}</Text>
          )}
        </View>
      )}
    </>
  );
}

const useStyles = makeStyles((c, text) => ({
  bar: { flexGrow: 0, flexShrink: 0, backgroundColor: c.container },
  line: lineBelow(c),
  tabs: { flexGrow: 1 },
  // The first and the last box line up with the page's cards.
  boxes: { paddingHorizontal: 12, paddingVertical: 8 },
  place: { flexGrow: 1 },
  tab: {
    ...row,
    flexGrow: 1,
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 12,
  },
  box: { paddingHorizontal: 4 },
  lined: { borderBottomWidth: 2, borderColor: 'transparent' },
  chosen: { borderColor: c.secondary },
  title: { ...text.regular14, color: c.textInactive },
  chosenTitle: { fontFamily: openSans.bold, color: c.secondary },
  pill: { ...bubble, minWidth: 18, height: 18, backgroundColor: c.badge },
  count: { ...text.bold10, lineHeight: 14, color: c.container },
}));
