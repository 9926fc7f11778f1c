/*
 * Shows the loading, failed and empty states of lists, single list rows, a list sorted by
 * dragging, and a list of 5000 rows for watching how much is rendered. The first three are static.
 * SortedList and LongList hold their own state, and the long list is mounted inside a Presented
 * cover so that it has a full page to scroll in.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { ButtonMain, EmptyList, ListNumber, WrapperLoadList } from '../../../components/basic';
import { CardTimeline, ListVertical } from '../../../components/form';
import { AppList } from '../../../components/list/AppList';
import { SortableList } from '../../../components/list/SortableList';
import { Presented } from '../../../components/presenter/Presented';
import { Text } from '../../../components/primitive';
import { IllusEmpty } from '../../../foundation/illustrations';
import { makeStyles } from '../../../foundation/theme';
import { Group } from '../Group';

const FAILED = { isError: true, message: 'Server sedang gangguan' };

export function Lists() {
  return (
    <>
      <Group title="WrapperLoadList">
        <WrapperLoadList state={{ isLoading: true }} />
        <WrapperLoadList state={{ isLoading: true }} type="transaction-list" />
        <WrapperLoadList state={FAILED} />
      </Group>
      <Group title="EmptyList">
        <EmptyList
          withAction
          illustration={<Illustration source={IllusEmpty} width={200} height={120} />}
          title="Belum ada pesanan"
          description="Pesanan dari pembeli akan muncul di sini."
        />
      </Group>
      <Group title="ListNumber, ListVertical, CardTimeline">
        <ListNumber
          number={1}
          value="Buka pesanan, periksa jumlah dan alamat pembeli, lalu tekan Terima Pesanan."
        />
        <ListNumber value="Tanpa nomor" />
        <ListVertical title="Nomor Pengajuan" description="NIB-0001" />
        <CardTimeline />
      </Group>
      <SortedList />
      <LongList />
    </>
  );
}

/**
 * Built once for the module. The ids start at 0 and the names at 1, so the row with id 0 reads
 * "Baris 1".
 */
const ROWS = Array.from({ length: 5000 }, (_, index) => ({
  id: index,
  name: `Baris ${index + 1}`,
}));

/**
 * In a browser touchAction 'none' keeps a touch on the grip from scrolling the page, which would
 * otherwise take the drag over.
 */
const useStyles = makeStyles(() => ({
  grip: { padding: 12, borderWidth: 1, touchAction: 'none' },
}));

/**
 * The handle's props are spread on the row's whole view, so the row can be grabbed anywhere. The
 * fixed height gives the list a bounded space inside the scrolling page.
 */
function SortedList() {
  const styles = useStyles();
  // The initial rows are made by a function, so they are built on mount and not again at each
  // render. onArrange then replaces the whole array with the new order.
  const [rows, setRows] = useState(() => [1, 2, 3, 4].map((id) => ({ id, name: `Urutan ${id}` })));
  return (
    <Group title="SortableList">
      <View style={{ height: 300 }}>
        <SortableList
          data={rows}
          onArrange={setRows}
          renderRow={({ name }, handle) => (
            <View {...handle} style={styles.grip}>
              <Text h4>{name}</Text>
            </View>
          )}
        />
      </View>
    </Group>
  );
}

/** Counts how often rows are rendered: opening a sheet over the list must not raise the number. */
function LongList() {
  const [isOpen, setOpen] = useState(false);
  return (
    <Group title="AppList">
      <ButtonMain title="Buka 5000 baris" onPress={() => setOpen(true)} />
      <Presented visible={isOpen} kind="cover" onBack={() => setOpen(false)}>
        <LongListPage />
      </Presented>
    </Group>
  );
}

/**
 * The number is a snapshot: it is printed when "Hitung" is pressed. To compare, press it, open and
 * close the sheet, then press it again. "Ubah satu" does the same check for a change to a single
 * row.
 */
function LongListPage() {
  // A ref, because counting in state would ask for another render from within a render and never
  // settle. Changing it draws nothing, so the count has to be copied into report to be seen.
  const renders = useRef(0);
  const [report, setReport] = useState('');
  // Starts as the shared ROWS array, which must not be changed in place; renameFirst makes a new
  // array.
  const [rows, setRows] = useState(ROWS);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);
  // Imitates a reload: the indicator shows for one second and the rows stay as they are.
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1000);
  };
  // Copies the row with id 0 and keeps the other 4999 objects as they were, so a list that
  // compares rows by identity has one to draw again.
  const renameFirst = () =>
    setRows(rows.map((row) => (row.id === 0 ? { ...row, name: 'Baris baru' } : row)));
  return (
    <View style={{ flex: 1, backgroundColor: '#FFFFFF' }}>
      <View style={{ flexDirection: 'row', gap: 8, padding: 8 }}>
        <ButtonMain title="Buka lembar" onPress={() => setSheetOpen(true)} />
        <ButtonMain inverse title="Ubah satu" onPress={renameFirst} />
        <ButtonMain inverse title="Hitung" onPress={() => setReport(`${renders.current} kali`)} />
      </View>
      <Text h4>{`Baris digambar: ${report}`}</Text>
      <AppList
        data={rows}
        onRefresh={refresh}
        isRefreshing={isRefreshing}
        renderItem={({ item }) => {
          // Runs at each call of renderItem, whether the row is new on screen or drawn again.
          renders.current += 1;
          return (
            // As high as an order's.
            <View style={{ height: 110, padding: 16 }}>
              <Text h4>{item.name}</Text>
            </View>
          );
        }}
      />
      <Presented
        visible={isSheetOpen}
        onBack={() => setSheetOpen(false)}
        onBackdrop={() => setSheetOpen(false)}
        onSwipe={() => setSheetOpen(false)}
        style={{ padding: 48, backgroundColor: '#FFFFFF' }}
      >
        <Text h4>Lembar di atas daftar</Text>
      </Presented>
    </View>
  );
}
