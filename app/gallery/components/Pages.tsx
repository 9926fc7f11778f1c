/*
 * Opens whole sample screens over the gallery, covering forms, tabs and lists in their loading,
 * empty, failed and paged states. A button stores a page name, the name selects a component from a
 * table, and that component is mounted in a small navigation stack inside a cover. The stack
 * starts on an empty screen that moves straight on to the chosen page, so going back has somewhere
 * to land, and landing there closes the cover. Most lists show a fixed record whose handlers do
 * nothing; one loads its rows through useList to exercise paging.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState, type ComponentType } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain, ButtonMainLine, EmptyList } from '../../../components/basic';
import { FormMain, HeaderSearch } from '../../../components/form';
import { HeaderAction } from '../../../components/headers/HeaderAction';
import { AppList } from '../../../components/list/AppList';
import { ListPage } from '../../../components/page/ListPage';
import { Page } from '../../../components/page/Page';
import { Presented } from '../../../components/presenter/Presented';
import { TabView } from '../../../components/tabs/TabView';
import { navigationRef } from '../../../core/navigation/navigation';
import type { ListRecord } from '../../../core/state/listRecord';
import { useList } from '../../../core/state/useList';
import { IconFavInActive } from '../../../foundation/icons';
import { IlustrationNoResult } from '../../../foundation/illustrations';
import { makeStyles } from '../../../foundation/theme';
import { wait } from '../../../foundation/wait';
import { UserError } from '../../../platform/userError';
import type { Answer } from '../../../services/http/api';
import { Group } from '../Group';

const { Navigator, Screen } = createNativeStackNavigator();

type Voucher = { id: number; name: string };
const ROWS = [1, 2, 3].map((id) => ({ id, name: `Diskon ongkos kirim ${id}` }));
const nothing = () => {};

/**
 * The starting point for the fixed lists: rows are loaded, more are said to follow and nothing has
 * failed. Every handler is the empty function, so refreshing, retrying or reaching the end changes
 * nothing.
 */
const LIST: ListRecord<Voucher> = {
  search: '',
  data: ROWS,
  isLoading: false,
  isRefreshing: false,
  isLoadingMore: false,
  hasMore: true,
  failure: undefined,
  onRefresh: nothing,
  reload: nothing,
  onEndReached: nothing,
  onRetry: nothing,
};
const FAILURE = 'Server sedang gangguan. Silakan coba beberapa saat lagi.';

/**
 * Each entry holds only what differs from LIST. An explicit undefined matters here, because
 * spreading copies it over the rows: "Daftar gagal" ends with a failure and no data, while
 * "Halaman berikutnya gagal" leaves data out and so keeps its three rows beside the failure.
 */
const LISTS: Record<string, Partial<ListRecord<Voucher>>> = {
  'Daftar memuat': { data: undefined, isLoading: true },
  'Daftar kosong': { data: [] },
  'Daftar gagal': { data: undefined, failure: FAILURE },
  'Halaman berikutnya': { isLoadingMore: true },
  'Halaman berikutnya gagal': { failure: FAILURE },
};

/**
 * The wrappers around Vouchers are built once, at module load. Creating them during render would
 * give the screen a new component type each time and remount the page. In each one the state is
 * spread after LIST so that its values win.
 */
const pages: Record<string, ComponentType> = {
  'Halaman formulir': FormPage,
  'Halaman bertab': TabPage,
  'Daftar berhalaman': PagedList,
  'Daftar dengan pencarian': SearchedList,
  ...Object.fromEntries(
    Object.entries(LISTS).map(([name, state]) => [name, () => <Vouchers {...LIST} {...state} />]),
  ),
};

/** Whole screens, each opened over the gallery. */
export function Pages() {
  const styles = useStyles();
  const [open, setOpen] = useState<string>();
  // With no name chosen this is undefined, which both hides the cover and unmounts the navigator.
  // The next opening therefore starts a fresh stack instead of resuming the old one.
  const shown = open === undefined ? undefined : pages[open];
  return (
    <Group title="Page, ListPage, HeaderSearch">
      <View style={styles.row}>
        {Object.keys(pages).map((name) => (
          <ButtonMainLine key={name} title={name} onPress={() => setOpen(name)} />
        ))}
      </View>
      <Presented visible={shown !== undefined} kind="cover" onBack={() => setOpen(undefined)}>
        {shown && (
          <NavigationContainer
            ref={navigationRef}
            onStateChange={(state) => state?.index === 0 && setOpen(undefined)}
          >
            <Navigator screenOptions={{ headerShown: false }}>
              <Screen name="below" component={Below} />
              <Screen name="shown" component={shown} />
            </Navigator>
          </NavigationContainer>
        )}
      </Presented>
    </Group>
  );
}

/** Gives the shown page something to go back to. */
function Below() {
  const navigation = useNavigation();
  // Runs on mount, taking the stack from index 0 to 1. This screen stays mounted underneath, so
  // coming back does not run the effect again and push the page once more; the return to index 0
  // is what onStateChange uses to close the cover. The cast is for the type checker only, as the
  // navigator has no typed route list.
  useEffect(() => navigation.navigate('shown' as never), [navigation]);
  return null;
}

function FormPage() {
  // One value serves all seven fields, so typing in any of them changes them all.
  const [name, setName] = useState('');
  return (
    <Page
      title="Data Rekening"
      actions={<HeaderAction title="Bantuan" onPress={nothing} />}
      footer={
        <>
          <ButtonMain inverse title="Batal" />
          <ButtonMain title="Simpan" />
        </>
      }
    >
      {['Nama Pemilik', 'Nama Bank', 'Nomor Rekening', 'Cabang', 'Kota', 'Provinsi', 'Catatan'].map(
        (label) => (
          <FormMain key={label} label={label} value={name} onChangeText={setName} />
        ),
      )}
    </Page>
  );
}

/** Pages of 20 rows, of which the third always fails. */
async function loadVouchers({ page }: { page: number }) {
  // The wait comes before the page check, so a failing page also spends time loading before it
  // rejects.
  await wait(300);
  if (page > 2) throw new UserError(FAILURE);
  // Each page reuses the same 20 names but shifts the ids to keep them unique across pages: page 1
  // yields 20 to 39 and page 2 yields 40 to 59.
  const vouchers = MANY.slice(0, 20).map(({ id, name }) => ({ id: id + page * 20, name }));
  // A next page is always announced, so it is the error on page 3, not the paginator, that stops
  // the rows from growing.
  return { data: { data: { vouchers, paginator: { hasNextPage: true, nextPage: page + 1 } } } };
}

function PagedList() {
  // Counts requests for display in the title. The count goes up before the load starts, so failed
  // requests are included, and the updater form keeps it right when several calls come from the
  // same render.
  const [asked, setAsked] = useState(0);
  const list = useList({
    load: (query: { page: number }) => {
      setAsked((count) => count + 1);
      return loadVouchers(query) as Answer<
        Awaited<ReturnType<typeof loadVouchers>>['data']['data']
      >;
    },
    rows: ({ vouchers }) => vouchers,
  });
  return <ListPage title={`Diminta ${asked} kali`} {...list} renderItem={renderVoucher} />;
}

/**
 * The navigation hook is called inside the JSX, which is allowed because it runs on every render;
 * it must not be moved behind a condition. The rows come from LIST and do not depend on the
 * search.
 */
function SearchedList() {
  return (
    <ListPage
      header={
        <HeaderSearch
          nav={useNavigation()}
          title="Pilih Voucher"
          placeholder="Cari nama voucher"
          Icon={<IconFavInActive />}
          iconLabel="Favorit"
        />
      }
      {...LIST}
      renderItem={renderVoucher}
    />
  );
}

/**
 * The key is the position in the array, so key 0 is "Semua". TabPage relies on this to give that
 * tab 40 rows and the other tabs three.
 */
const TABS = ['Semua', 'Direview', 'Disetujui', 'Ditolak'].map((title, key) => ({ key, title }));
const MANY = Array.from({ length: 40 }, (_, id) => ({ id, name: `Diskon ongkos kirim ${id + 1}` }));

function TabPage() {
  const [index, setIndex] = useState(0);
  return (
    <Page title="Voucher" borderless scrolls={false}>
      <TabView
        tabs={TABS}
        index={index}
        onIndexChange={setIndex}
        renderPage={({ key }) => (
          <AppList {...LIST} data={key === 0 ? MANY : ROWS} renderItem={renderVoucher} />
        )}
      />
    </Page>
  );
}

/**
 * Kept outside the components so that the lists receive the same function on every render.
 */
const renderVoucher = ({ item }: { item: Voucher }) => <VoucherCard {...item} />;

function VoucherCard({ name }: Voucher) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.note}>Berlaku sampai 31 Desember 2026</Text>
    </View>
  );
}

/**
 * Takes the list record itself as its props and passes it on whole. The empty picture and the
 * footer are given after the spread, so a record could not replace them.
 */
function Vouchers(list: ListRecord<Voucher>) {
  return (
    <ListPage
      title="Voucher"
      {...list}
      renderItem={renderVoucher}
      empty={
        <EmptyList
          picture={IlustrationNoResult}
          title="Belum ada voucher"
          description="Voucher yang Anda buat akan tampil di sini."
        />
      }
      footer={<ButtonMain title="Tambah Voucher" />}
    />
  );
}

const useStyles = makeStyles((c, text, card) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  card: { ...card, gap: 4, padding: 16 },
  name: text.bold14,
  note: { ...text.regular12, color: c.textAshen },
}));
