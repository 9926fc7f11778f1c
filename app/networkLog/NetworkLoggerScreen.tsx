/*
 * Lists the requests held in `networkLog` and follows the log while the screen is open. The screen
 * subscribes to the log and hands each request to a `Row`, which keeps for itself whether its
 * details are open. Clearing goes to the log, and the list follows from there.
 */
import { useState, useSyncExternalStore } from 'react';
import { Button, FlatList, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useNav } from '../../core/navigation/navigation';
import { fonts, lineBelow, makeStyles } from '../../foundation/theme';
import { Pressable } from '../../platform/input/Pressable';
import { networkLog, type LoggedRequest } from '../../platform/reporting/networkLog';

/** The requests of this run. A press on one opens what was sent and received. */
export function NetworkLoggerScreen() {
  const styles = useStyles();
  const nav = useNav();
  // React compares the results of `networkLog.requests` by identity, so it must return the same
  // array until the log changes; a new one at each call would render without end.
  const requests = useSyncExternalStore(networkLog.watch, networkLog.requests);
  return (
    <SafeAreaView style={styles.page}>
      <Button title="Back" onPress={() => nav.goBack()} />
      <FlatList
        data={requests}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Row request={item} />}
        ListFooterComponent={<Button title="Clear" onPress={networkLog.clear} />}
      />
    </SafeAreaView>
  );
}

function Row({ request }: { request: LoggedRequest }) {
  const styles = useStyles();
  // Kept per row. The list's key is the request's id, so the open state stays with its request
  // when others are added.
  const [isOpen, setOpen] = useState(false);
  const { method, address, status = '…', ms, sent, received } = request;
  // Status 0 stands for a request that ended without a response. So 0 and 404 count as failed, 304
  // doesn't, and neither does the '…' of a request still running.
  const hasFailed = typeof status === 'number' && (status === 0 || status >= 400);
  return (
    <Pressable role="button" style={styles.row} onPress={() => setOpen(!isOpen)}>
      <View style={styles.line}>
        <Text style={[styles.method, hasFailed && styles.failed]}>{`${method} ${status}`}</Text>
        <Text style={styles.time}>{ms === undefined ? '' : `${ms} ms`}</Text>
      </View>
      <Text style={styles.address}>{address}</Text>
      {isOpen && (
        <Text selectable style={styles.details}>
          {JSON.stringify({ sent, received }, null, 2)}
        </Text>
      )}
    </Pressable>
  );
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1, backgroundColor: c.container },
  row: { ...lineBelow(c), minHeight: 44, padding: 12 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  method: { ...fonts.mdMediumU, color: c.success },
  failed: { color: c.danger },
  time: { ...fonts.sm3, color: c.textInactive },
  address: { ...fonts.sm3, color: c.text },
  details: { ...fonts.sm3, marginTop: 8, color: c.text },
}));
