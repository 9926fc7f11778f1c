/*
 * Turns an array of entries into pressable rows, in the order given: an icon, the texts and
 * whatever the entry puts at its end. It keeps no state, and a press runs the entry's own
 * `onPress`.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { IconProps } from '../../foundation/icons/icon';
import { lineAbove, makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';

type MenuEntry = {
  /**
   * Also the React key of its row, so no two entries of one menu may share a title.
   */
  title: string;
  description?: string;
  Icon: (props: IconProps) => ReactNode;
  onPress: () => void;
  isRed?: boolean;
  /** At the right end. */
  end?: ReactNode;
};

const ICON = 35;

/** The rows of a menu whose entries open screens. */
export function MenuList({ entries }: { entries: readonly MenuEntry[] }) {
  const styles = useStyles();
  // The style with the line goes to rows after index 0: three entries get two lines, and none lies
  // over the first.
  return (
    <View style={styles.list}>
      {entries.map(({ title, description, Icon, onPress, isRed, end }, index) => (
        <Press
          key={title}
          style={[styles.row, index > 0 && styles.next]}
          onPress={onPress}
          aria-label={title.trim()}
          accessibilityHint={description}
        >
          <Icon width={ICON} height={ICON} />
          <View style={styles.texts}>
            <Text style={[styles.title, isRed && styles.red]}>{title}</Text>
            {description !== undefined && <Text style={styles.description}>{description}</Text>}
          </View>
          {end}
        </Press>
      ))}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  list: { paddingHorizontal: 16, backgroundColor: c.container },
  row: { ...row, gap: 12, minHeight: 60, paddingVertical: 12 },
  next: lineAbove(c),
  texts: { flex: 1, gap: 4 },
  title: text.bold14,
  red: { color: c.danger },
  description: { ...text.regular12, lineHeight: 18, color: c.textInactive },
}));
