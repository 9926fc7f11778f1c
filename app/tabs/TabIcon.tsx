/*
 * Draws a tab's icon with its count laid over the top right corner. The count is read here by
 * hook, so a new one renders the icon again without a parent passing it.
 */
import { Text, View } from 'react-native';
import { disc, makeStyles } from '../../foundation/theme';
import { useBadge } from './badges';
import type { Tab } from './tabs';

type TabIconProps = { tab: Tab; color: string };

/** A tab's icon; 0 and '' are no badge. */
export function TabIcon({ tab: { name, Icon }, color }: TabIconProps) {
  const styles = useStyles();
  const badge = useBadge(name);
  // Number makes text comparable: 100 gets the wide badge, 99 doesn't, and text that is no number
  // gives NaN, which is never above 99.
  return (
    <View>
      <Icon width={24} height={24} color={color} />
      {Boolean(badge) && (
        <View style={[styles.badge, Number(badge) > 99 && styles.wide]}>
          <Text style={styles.count}>{badge}</Text>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  badge: { ...disc(18), position: 'absolute', top: -2, right: -6, backgroundColor: c.danger },
  wide: { width: 22 },
  count: { ...text.medium9, color: c.container },
}));
