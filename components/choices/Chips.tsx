/*
 * Shows chosen options as wrapping chips and hands the pressed one back whole through `onRemove`.
 * The list belongs to the parent: a chip goes away when the parent passes `items` without it.
 */
import { Text, View } from 'react-native';
import { IconCloseX } from '../../foundation/icons';
import { centred, makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import type { ChooseItem } from './ChooseItem';

type ChipsProps<Item> = { items: readonly Item[]; onRemove?: (item: Item) => void };

/** The chosen options, each with a cross that removes it. */
export function Chips<Item extends ChooseItem>({ items, onRemove }: ChipsProps<Item>) {
  const styles = useStyles();
  // "box-none" and "none" let touches on the gaps and names pass to what lies behind, so just the
  // crosses catch a press.
  return (
    <View style={styles.chips} pointerEvents="box-none">
      {items.map((item, index) => (
        <View key={index} style={styles.chip} pointerEvents="box-none">
          <View style={styles.name} pointerEvents="none">
            <Text style={styles.label}>{item.label}</Text>
          </View>
          <Press
            style={styles.cross}
            hitSlop={0}
            onPress={() => onRemove?.(item)}
            aria-label={`Hapus ${item.label}`}
          >
            <IconCloseX width={14} height={14} />
          </Press>
        </View>
      ))}
    </View>
  );
}

/**
 * The cross is 44 high with margins of -7, so it counts as 44 - 14 = 30, the chip's minimum
 * height. It reaches 7 beyond such a chip on both sides, and the row gap of 14 keeps the crosses
 * of neighbouring rows from overlapping.
 */
const useStyles = makeStyles((c, text) => ({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, rowGap: 14 },
  chip: {
    ...row,
    flexShrink: 1,
    minHeight: 30,
    maxWidth: 320,
    paddingLeft: 10,
    borderRadius: 15,
    backgroundColor: c.border,
  },
  name: { flexShrink: 1, paddingVertical: 6 },
  label: text.regular12,
  // Higher than the chip, so that a finger finds it.
  cross: { ...centred, width: 36, height: 44, marginVertical: -7 },
}));
