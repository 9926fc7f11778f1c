/*
 * Lays out reports as a table on the shared list, with the column titles on top and a picture with
 * an explanation when there are none. Callers pass the data and the paging; how a row looks is
 * fixed here.
 */
import { StyleSheet } from 'react-native';
import { AppList, type AppListProps } from '../../../components/list/AppList';
import { EmptyList } from '../../../components/list/EmptyList';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import type { ExportHistoryEntry } from '../../../services/types/export';
import { ListHistoryExport } from './ListHistoryExport';

/**
 * Callers can't bring their own renderItem. The other props set below also win, because they
 * follow the spread.
 */
type ReportListProps = Omit<AppListProps<ExportHistoryEntry>, 'renderItem'>;

/** Reports under the titles of their columns. */
export function ReportList(props: ReportListProps) {
  // The titles stay away while the data is undefined or empty, so they never stand above nothing.
  const hasRows = props.data !== undefined && props.data.length > 0;
  return (
    <AppList
      {...props}
      keyExtractor={({ created_at }, index) => created_at ?? String(index)}
      renderItem={({ item }) => <ListHistoryExport data={item} />}
      ListHeaderComponent={hasRows ? <ListHistoryExport isHeader /> : undefined}
      contentContainerStyle={styles.rows}
      empty={
        <EmptyList
          picture={{ uri: IMAGE_OSS.TransactionError }}
          title="Riwayat Kosong"
          description="Riwayat Laporan anda masih kosong. Silakan download laporan terlebih dahulu"
        />
      }
    />
  );
}

/**
 * The rows bring their own padding and dividing line, so the list adds no space.
 */
const styles = StyleSheet.create({
  rows: { gap: 0, paddingVertical: 0 },
});
