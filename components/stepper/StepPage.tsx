/*
 * Lays out one step of a form as a column: its title as a heading, its content, then a row of
 * buttons.
 */
import { use, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { PageEnd } from '../page/pageEnd';

type StepPageProps = { title: string; children: ReactNode; buttons: ReactNode };

/** A step's content above its buttons, which are at the bottom where there is room. */
export function StepPage({ title, children, buttons }: StepPageProps) {
  const styles = useStyles();
  // Added to the 16 below the buttons: a value of 34 makes 50. The page has no bottom padding of
  // its own, so nothing is counted twice.
  const bottom = use(PageEnd);
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
      <View style={[styles.buttons, { paddingBottom: bottom + 16 }]}>{buttons}</View>
    </View>
  );
}

/**
 * The auto margin takes the free height that `flexGrow` gives the page and so pushes the buttons
 * down; without free height they follow the content.
 */
const useStyles = makeStyles((_, text) => ({
  page: { flexGrow: 1, gap: 16, padding: 16, paddingBottom: 0 },
  title: text.bold16,
  buttons: { flexDirection: 'row', gap: 12, marginTop: 'auto', paddingTop: 8 },
}));
