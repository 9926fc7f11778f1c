import { Page } from '../../../components/page/Page';
import { ReportList } from './ReportList';
import { useReports } from './useReports';

/** All reports that the seller has asked for. */
export function ExportHistory() {
  return (
    <Page title="Riwayat Laporan" white scrolls={false}>
      <ReportList {...useReports()} onEndReachedThreshold={4} />
    </Page>
  );
}
