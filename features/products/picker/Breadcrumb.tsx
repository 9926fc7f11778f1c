/*
 * Shows the category levels passed through as a row of pressable names with arrows between them,
 * and underlines the one whose level is on screen. It holds no choice of its own: a press only
 * reports the crumb's level to the parent.
 */
import { Fragment, useRef, type ComponentRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { IconChevronRight } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';

/**
 * Levels must differ between crumbs, since they serve as keys and decide which crumb is
 * underlined.
 */
type BreadcrumbProps = {
  crumbs: readonly { text: string; level: number }[];
  /** The one that shows. */
  level: number;
  /**
   * Called for the shown crumb too, with its own level.
   */
  onPress: (level: number) => void;
};

/** The way down to the level that shows, and back. */
export function Breadcrumb({ crumbs, level, onPress }: BreadcrumbProps) {
  const styles = useStyles();
  // Lets the bar scroll to its end whenever its content changes width, so the deepest crumb stays
  // in view when the path outgrows the screen.
  const bar = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <View style={styles.bar} role="navigation" aria-label="Jalur kategori">
      <ScrollView
        ref={bar}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.crumbs}
        onContentSizeChange={() => bar.current?.scrollToEnd()}
      >
        {crumbs.map((crumb, index) => (
          <Fragment key={crumb.level}>
            {index > 0 && <IconChevronRight width={16} height={16} />}
            <Press style={styles.crumb} onPress={() => onPress(crumb.level)}>
              <Text style={[styles.text, crumb.level === level && styles.shown]}>{crumb.text}</Text>
            </Press>
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  bar: { backgroundColor: c.card },
  crumbs: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  crumb: { justifyContent: 'center', minHeight: 44 },
  text: text.regular14,
  shown: { color: c.secondaryLight, textDecorationLine: 'underline' },
}));
