/*
 * Chooses what stands where rows would be: five skeletons, the caller's `empty`, or a failure with
 * its retry.
 */
import { StyleSheet, View } from 'react-native';
import type { AppListProps } from './AppList';
import { LoadFailure } from './LoadFailure';
import { SkeletonCard } from './SkeletonCard';

type WithoutRowsProps = Pick<
  AppListProps<unknown>,
  'isLoading' | 'failure' | 'onRetry' | 'empty' | 'skeleton'
>;

const ROWS = [0, 1, 2, 3, 4];

/** What a list shows before its first rows, or in their place. */
export function WithoutRows(props: WithoutRowsProps) {
  const { isLoading, failure, onRetry, empty, skeleton } = props;
  // Loading is asked first, so a retry shows skeletons even while the old failure is still passed
  // in.
  if (isLoading) {
    return (
      <View role="progressbar" aria-label="Memuat" style={styles.rows}>
        {ROWS.map((row) => (
          <View key={row}>{skeleton ?? <SkeletonCard />}</View>
        ))}
      </View>
    );
  }
  // An empty message still counts as a failure.
  if (failure === undefined) return empty;
  return <LoadFailure message={failure} onRetry={onRetry} />;
}

const styles = StyleSheet.create({ rows: { gap: 12 } });
