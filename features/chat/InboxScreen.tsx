/*
 * Shows the seller's chat rooms with a search field above them. `useInbox` supplies the rooms, the
 * loading and failure states and the actions, and `AppList` picks from these what to draw. The
 * outer component exists just to start the inner one over.
 */
import { useState } from 'react';
import { DocumentsAlert } from '../../components/badges/DocumentsAlert';
import { AppList } from '../../components/list/AppList';
import { EmptyList } from '../../components/list/EmptyList';
import { Page } from '../../components/page/Page';
import { InputTextSearch } from '../../components/search/InputTextSearch';
import { IMAGE_OSS } from '../../foundation/illustrations';
import { makeStyles } from '../../foundation/theme';
import { InboxRow } from './parts/ListChat';
import { ListChatLoading } from './parts/ListChatLoading';
import { useInbox } from './useInbox';
import { useToday } from './useToday';

/** The Chat tab: whom the seller writes with. */
export function Inbox() {
  // Serves as the key of `Rooms`: a new number makes React drop the old instance with all its
  // state and mount a fresh one, so its hooks start from nothing.
  const [attempt, setAttempt] = useState(0);
  return <Rooms key={attempt} restart={() => setAttempt(attempt + 1)} />;
}

function Rooms({ restart }: { restart: () => void }) {
  const styles = useStyles();
  // `restart` goes into the hook, which thereby can have the very component it runs in replaced.
  const { rooms, isLoading, failure, isSearching, ...actions } = useInbox(restart);
  // Read once here and passed down, so that all rows measure their dates against the same day.
  const today = useToday();
  return (
    <Page title="Kotak Masuk" hasBack={false} scrolls={false} white>
      <DocumentsAlert style={styles.notice} />
      <AppList
        data={rooms}
        keyExtractor={({ roomId }) => roomId}
        renderItem={({ item }) => <InboxRow room={item} today={today} />}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <InputTextSearch
            placeholder="Cari Percakapan"
            debounce={1000}
            onChangeText={actions.search}
          />
        }
        isLoading={isLoading}
        skeleton={<ListChatLoading />}
        empty={<NoRooms isSearching={isSearching} />}
        failure={failure}
        onRetry={actions.retry}
        onRefresh={actions.refresh}
      />
    </Page>
  );
}

/**
 * An empty search result must not read as if the seller had no conversations at all.
 */
const NoRooms = ({ isSearching }: { isSearching: boolean }) => (
  <EmptyList
    picture={{ uri: isSearching ? IMAGE_OSS.ChatSearchEmpty : IMAGE_OSS.ChatEmpty }}
    title={isSearching ? 'Pesan yang anda cari tidak ditemukan.' : 'Belum ada percakapan'}
  />
);

const useStyles = makeStyles(() => ({
  notice: { marginTop: 16, marginBottom: 0 },
  list: { gap: 0 },
}));
