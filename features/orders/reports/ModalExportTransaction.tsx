/*
 * Shows a sheet with two tabs: one asks for a report, the other lists the latest ones. Once a
 * request has gone out, the sheet turns to the history by itself, where the new report can be
 * followed. The tab index lives here because both the seller's tap and the sent request change it.
 * Leaving for the full history closes the sheet first.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Sheet } from '../../../components/sheets/Sheet';
import { TabView } from '../../../components/tabs/TabView';
import { useNav } from '../../../core/navigation/navigation';
import { analyticsLog } from '../../../core/reporting/analytics';
import { makeStyles, useRoom } from '../../../foundation/theme';
import { wait } from '../../../foundation/wait';
import { ExportDownload } from './ExportDownload';
import { ReportList } from './ReportList';
import { useReports } from './useReports';

type ModalExportTransactionProps = { visible: boolean; onClose: () => void };

/**
 * The constant keys let renderPage tell the tabs apart by type as well as by value.
 */
const TABS = [
  { key: 'download', title: 'Download Laporan' },
  { key: 'history', title: 'Riwayat Laporan' },
] as const;
/**
 * An index into TABS, so it has to change when the order of the tabs does.
 */
const HISTORY = 1;

/** Room for the title, the tabs and the whole month below its note, where the window has as much. */
const HEIGHT = 632;

/** Reports of the seller's orders: asks for one, and shows those asked for before. */
export function ModalExportTransaction({ visible, onClose }: ModalExportTransactionProps) {
  const styles = useStyles();
  // The sheet takes at most 90% of the room. With 800 that would be 720, so the fixed 632 holds;
  // with 600 it is 540.
  const window = useRoom();
  const [index, setIndex] = useState(0);
  // Both ways to the history pass through here, so its opening is logged whether the seller tapped
  // the tab or a request led there.
  const changeTab = (next: number) => {
    setIndex(next);
    if (next === HISTORY) analyticsLog('transaksi_riwayat_laporan');
  };
  return (
    <Sheet
      visible={visible}
      title="Download Laporan"
      onClose={onClose}
      header={
        <Text style={styles.note}>
          Maksimal data yang tersedia dalam filter tanggal adalah 30 hari.
        </Text>
      }
      scrolls={false}
      isWide
      height={Math.min(HEIGHT, window.height * 0.9)}
    >
      <View style={styles.body}>
        <TabView
          tabs={TABS}
          index={index}
          onIndexChange={changeTab}
          renderPage={({ key }) =>
            key === 'download' ? (
              <ExportDownload onSent={() => changeTab(HISTORY)} />
            ) : (
              <ExportHistory onClose={onClose} />
            )
          }
        />
      </View>
    </Sheet>
  );
}

const SHOWN = 10;
const AFTER_SHEET = 250;

/** The newest reports, in the sheet; the others have a screen of their own. */
function ExportHistory({ onClose }: { onClose: () => void }) {
  const nav = useNav();
  const styles = useStyles();
  // Only the slice reaches the list, and onEndReached is removed after the spread: this short list
  // must not fetch more pages.
  const { data, ...list } = useReports();
  // Closing comes before the pause and the navigation, so the sheet has 250 ms to leave before the
  // next screen arrives.
  const showAll = async () => {
    onClose();
    await wait(AFTER_SHEET);
    nav.navigate('export-history');
  };
  return (
    <View style={styles.body}>
      <ReportList {...list} data={data?.slice(0, SHOWN)} onEndReached={undefined} />
      {data !== undefined && data.length > 0 && (
        <View style={styles.footer}>
          <ButtonMain inverse title="Lihat Semua" onPress={() => void showAll()} />
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  note: text.regular12,
  body: { flex: 1 },
  footer: { flexDirection: 'row', padding: 16, paddingTop: 8 },
}));
