import { StyleSheet, View } from 'react-native';
import { DocumentsAlert } from '../badges/DocumentsAlert';
import { LoadingCover } from '../base/LoadingCover';
import { ButtonMain } from '../buttons/ButtonMain';
import { HeaderAction } from '../headers/HeaderAction';
import { AppList } from '../list/AppList';
import { EmptyList } from '../list/EmptyList';
import { NoneFound } from '../list/NoneFound';
import { Page } from '../page/Page';
import { TabView } from '../tabs/TabView';
import { RegisterSheets } from './RegisterSheets';
import type { Entry, RegisterOptions } from './register.types';
import { useRegisterPage, type RegisterRoute } from './useRegisterPage';

/** In the order of their approval status. */
const TABS = [
  { key: 'all', title: 'Semua' },
  { key: 'review', title: 'Direview' },
  { key: 'approve', title: 'Disetujui' },
  { key: 'reject', title: 'Ditolak' },
];

type RegisterPageProps<Row extends Entry> = RegisterOptions<Row> & { route: RegisterRoute };

/**
 * A list of what the seller keeps about the company: it shows the records, in approval tabs where
 * the admins verify them, and adds, changes and deletes them.
 */
export function RegisterPage<Row extends Entry>({ route, ...options }: RegisterPageProps<Row>) {
  const { title, hasTabs = false, pulls, add, opens, renderCard, children } = options;
  const { keepsRows = false, isQuiet = false } = options;
  const page = useRegisterPage(options, route);
  const { list, tab, open, isBlank, isCovered } = page;
  const hasNothingToSay = isBlank || (isQuiet && tab === 0);
  // Outside the page below, where each render would make another one of it.
  const renderItem = ({ item }: { item: Row }) => <>{renderCard(item, () => open(opens, item))}</>;
  const renderPage = () => (
    <View style={styles.fill}>
      {children}
      <View style={styles.fill}>
        {(!isCovered || (keepsRows && list.data?.length) || list.isLoadingMore) && (
          <AppList
            {...list}
            onRefresh={pulls && list.onRefresh}
            renderItem={renderItem}
            empty={
              hasNothingToSay ? undefined : <Nothing tab={tab} keyword={options.query?.keyword} />
            }
          />
        )}
        {isCovered && <LoadingCover isDark />}
      </View>
    </View>
  );
  return (
    <Page
      title={title}
      borderless={hasTabs}
      scrolls={false}
      actions={add?.isInHeader && <HeaderAction title={add.text} onPress={add.onPress} />}
      footer={add && !add.isInHeader && <ButtonMain title={add.text} onPress={add.onPress} />}
    >
      <DocumentsAlert style={styles.alert} />
      {hasTabs ? (
        <TabView
          tabs={TABS}
          index={tab}
          onIndexChange={page.setTab}
          pages="current"
          renderPage={renderPage}
        />
      ) : (
        renderPage()
      )}
      <RegisterSheets options={options} page={page} />
    </Page>
  );
}

/** What it is that there isn't: any record, one in this tab, or one that is searched for. */
function Nothing({ tab, keyword }: { tab: number; keyword?: string }) {
  if (keyword) return <NoneFound />;
  const state = tab > 0 && TABS[tab]?.title.toLowerCase();
  return <EmptyList title={state ? `Belum ada data yang ${state}.` : 'Belum ada data apapun.'} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, alert: { marginTop: 12 } });
