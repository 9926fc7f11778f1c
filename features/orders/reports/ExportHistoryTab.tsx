/*
 * Shows the first ten reports inside a sheet, with a button to the screen that lists all of them.
 * The rows come from the shared reports hook, cut short here.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { useNav } from '../../../core/navigation/navigation';
import { wait } from '../../../foundation/wait';
import { ReportList } from './ReportList';
import { useReports } from './useReports';

const SHOWN = 10;
const AFTER_SHEET = 250;

/** The newest reports, in the sheet; the others have a screen of their own. */
export function ExportHistory({ onClose }: { onClose: () => void }) {
  const nav = useNav();
  // The data is taken out to be sliced; the rest goes to the list, where onEndReached is then
  // blanked so that scrolling loads no further page.
  const { data, ...list } = useReports();
  // The sheet is told to close first, and the navigation follows 250 ms later, so the two
  // movements don't overlap.
  const showAll = async () => {
    onClose();
    await wait(AFTER_SHEET);
    nav.navigate('export-history');
  };
  return (
    <View style={styles.tab}>
      <ReportList {...list} data={data?.slice(0, SHOWN)} onEndReached={undefined} />
      {data !== undefined && data.length > 0 && (
        <View style={styles.footer}>
          <ButtonMain inverse title="Lihat Semua" onPress={() => void showAll()} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  footer: { flexDirection: 'row', padding: 16, paddingTop: 8 },
});
