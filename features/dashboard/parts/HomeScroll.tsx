/*
 * Wraps the page's sections in a scroll view that can be pulled down to refresh. The caller passes
 * the sections, the refresh handler and a ref through which it can scroll the page.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { useAppSelector } from '../../../core/state/appState';
import { makeStyles, useColors } from '../../../foundation/theme';
import { RefreshControl } from '../../../platform/views/RefreshControl';
import { selectIsDashboardLoading } from '../selectors';

type HomeScrollProps = { ref: Ref<ScrollViewInstance>; onRefresh: () => void; children: ReactNode };

/**
 * What scrolls under the shell's bar. Its sign of loading changes often, which must not render the
 * sections.
 */
export function HomeScroll({ ref, onRefresh, children }: HomeScrollProps) {
  const styles = useStyles();
  const { secondary } = useColors();
  // Read here and not in the parent: a change renders this component alone, and React skips
  // `children`, because the parent's elements are still the same objects.
  const isLoading = useAppSelector(selectIsDashboardLoading);
  return (
    <ScrollView
      ref={ref}
      style={styles.page}
      contentContainerStyle={styles.content}
      refreshControl={
        <RefreshControl refreshing={isLoading} onRefresh={onRefresh} tintColor={secondary} />
      }
    >
      {children}
    </ScrollView>
  );
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1, backgroundColor: c.container },
  content: { paddingTop: 16 },
}));
