/*
 * Draws emojis in a scrolling grid of eight columns, with an optional row of recent ones as the
 * list's header, so that it scrolls along. Both parts use the same `cell`, and a press on either
 * goes to `onChoose`. The grid remembers nothing; the caller keeps the recent ones.
 */
import { FlatList, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { centred, lineBelow, makeStyles } from '../../foundation/theme';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { Press } from '../base/Press';

type EmojiGridProps = {
  /**
   * Must hold no emoji twice, as each one is its own key.
   */
  emojis: readonly string[];
  /** In a row of their own, above the others. */
  recent?: readonly string[];
  onChoose: (emoji: string) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Also sets the cell width, 100 / 8 = 12.5%, so more than eight recent emojis wouldn't fit in one
 * row.
 */
const COLUMNS = 8;

export function EmojiGrid({ emojis, recent = [], onChoose, style }: EmojiGridProps) {
  const styles = useStyles();
  const cell = (emoji: string) => (
    <Press
      key={emoji}
      hitSlop={0}
      style={styles.cell}
      onPress={() => onChoose(emoji)}
      aria-label={emoji}
    >
      <Text style={styles.emoji}>{emoji}</Text>
    </Press>
  );
  return (
    <QuickPresses>
      <FlatList
        style={style}
        data={emojis}
        numColumns={COLUMNS}
        keyExtractor={(emoji) => emoji}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => cell(item)}
        ListHeaderComponent={
          recent.length > 0 ? <View style={styles.recent}>{recent.map(cell)}</View> : undefined
        }
      />
    </QuickPresses>
  );
}

const useStyles = makeStyles((c) => ({
  cell: { ...centred, width: `${100 / COLUMNS}%`, height: 44 },
  emoji: { fontSize: 24, lineHeight: 32, color: c.text },
  recent: { ...lineBelow(c), flexDirection: 'row', marginBottom: 8 },
}));
