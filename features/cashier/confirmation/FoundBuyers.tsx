/*
 * Draws the buyers found by the typed number in a panel that floats over the content above the
 * field. It shows either a loading text or the result, which is a short scrolling list or a
 * message, followed by the button that keeps the typed number. Choosing, paging and keeping all go
 * back to `useBuyer`, which owns the state.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { AppScrollView } from '../../../components/list/AppScrollView';
import { readable } from '../../../foundation/errors';
import { makeStyles } from '../../../foundation/theme';
import { BuyerNames } from './BuyerNames';
import type { useBuyer } from './useBuyer';

/**
 * Height of a row, and the unit of the list's height: two buyers make 100, five make 150 and
 * scroll.
 */
const ROW = 50;

/** The buyers with the typed number, over what is above the field. */
export function FoundBuyers({ buyer }: { buyer: ReturnType<typeof useBuyer> }) {
  const styles = useStyles();
  const { data = [], isLoading, hasMore, failure, onEndReached } = buyer.found;
  // Taps are let through while the keyboard is open, so the first one already chooses a buyer. The
  // end of the list asks for more only if there is more.
  return (
    <View style={styles.panel}>
      {isLoading ? (
        <Text style={styles.text}>Loading....</Text>
      ) : (
        <>
          {data.length > 0 ? (
            <AppScrollView
              style={{ height: Math.min(data.length, 3) * ROW }}
              bottomPadding={20}
              onReachEnd={() => hasMore && onEndReached()}
              keyboardShouldPersistTaps="handled"
            >
              {data.map((row, index) => (
                <Press
                  key={row.user_id ?? row.phone_number ?? index}
                  style={styles.row}
                  onPress={() => buyer.choose(row)}
                >
                  <BuyerNames buyer={row} />
                </Press>
              ))}
            </AppScrollView>
          ) : (
            <Text style={styles.text}>
              {readable(failure ?? 'Nomer yang Anda cari tidak ditemukan')}
            </Text>
          )}
          <ButtonText title="Tambah Pembeli Baru" onPress={buyer.keepTyped} />
        </>
      )}
    </View>
  );
}

/**
 * `bottom: '100%'` puts the panel's lower edge at the upper edge of its parent, so it grows
 * upwards and moves nothing.
 */
const useStyles = makeStyles((_, text, card) => ({
  panel: {
    ...card,
    position: 'absolute',
    right: 0,
    bottom: '100%',
    left: 0,
    gap: 8,
    marginBottom: 4,
    padding: 12,
    boxShadow: '0 0 12px #00000024',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: ROW },
  text: text.regular12,
}));
