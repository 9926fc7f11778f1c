/*
 * Draws one tab as an outlined box with its title and, unless the count is zero, a badge with the
 * number. A tab without a count is treated as zero, so it shows no badge.
 */
import { Text, View } from 'react-native';
import type { Tab } from '../../components/tabs/TabBar';
import { bubble, makeStyles, outlined, row } from '../../foundation/theme';

/**
 * `isChosen` styles the box and `isLit` the title, so a tab can stay chosen while its title is
 * plain.
 */
type TabLabelProps = { tab: Tab; isChosen: boolean; isLit: boolean };

/** A status with the number of its orders. The bubble of a walkthrough takes the light off it. */
export function TabLabel({ tab: { title, count = 0 }, isChosen, isLit }: TabLabelProps) {
  const styles = useStyles();
  return (
    <View style={[styles.box, isChosen && styles.chosen]}>
      <Text style={[styles.title, isLit && styles.lit]}>{title}</Text>
      {count !== 0 && (
        <View style={styles.badge}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * `lit` comes after `title` in the style array, so its bold text overrides the regular one.
 */
const useStyles = makeStyles((c, text) => ({
  box: { ...row, ...outlined(c), gap: 8, minHeight: 36, paddingHorizontal: 12, borderRadius: 8 },
  chosen: { borderColor: c.secondary, backgroundColor: c.secondaryTint },
  title: text.regular12,
  lit: { ...text.bold12, color: c.secondary },
  badge: { ...bubble, backgroundColor: c.secondary },
  count: { ...text.bold10, lineHeight: 14, color: c.container },
}));
