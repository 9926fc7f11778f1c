import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { PlainInput } from '../../../components/fields/PlainInput';
import { AppScrollView } from '../../../components/list/AppScrollView';
import { readable } from '../../../foundation/errors';
import { makeStyles, outlined, row, useColors } from '../../../foundation/theme';
import type { OfflineBuyer } from '../../../services/types/offline';
import type { useBuyer } from './useBuyer';

/** The buyer's number, until a buyer is chosen by it. */
export function Buyer({ buyer }: { buyer: ReturnType<typeof useBuyer> }) {
  const { textPlaceholder } = useColors();
  const styles = useStyles();
  if (buyer.phoneSelected) {
    return (
      <View style={styles.card}>
        <BuyerNames buyer={buyer.phoneSelected} />
        <ButtonText title="Ubah" onPress={buyer.forget} />
      </View>
    );
  }
  return (
    <View>
      <PlainInput
        value={buyer.phone}
        onChangeText={buyer.type}
        placeholder="No. HP Pembeli"
        placeholderTextColor={textPlaceholder}
        aria-label="No. HP Pembeli"
        keyboardType="number-pad"
        maxLength={17}
        style={[styles.field, buyer.isTooShort && styles.wrong]}
      />
      {buyer.isTooShort && <Text style={styles.hint}>No. Hp minimal 8 angka</Text>}
      {buyer.isFinding && <FoundBuyers buyer={buyer} />}
    </View>
  );
}

const ROW = 50;

/** The buyers with the typed number, over what is above the field. */
function FoundBuyers({ buyer }: { buyer: ReturnType<typeof useBuyer> }) {
  const styles = useStyles();
  const { data = [], isLoading, failure, onEndReached, onRetry } = buyer.found;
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
              // Nothing says that a page is missing: the next scroll to the end asks for it again.
              onReachEnd={failure === undefined ? onEndReached : onRetry}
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

function BuyerNames({ buyer: { name, phone_number } }: { buyer: OfflineBuyer }) {
  const styles = useStyles();
  return (
    <>
      <Text aria-hidden style={styles.initial}>
        {name?.charAt(0)}
      </Text>
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.phone}>{phone_number}</Text>
      </View>
    </>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  card: { ...row, ...outlined(c), gap: 12, padding: 8, borderRadius: 5 },
  field: { ...text.regular14, ...outlined(c), height: 44, paddingHorizontal: 12, borderRadius: 5 },
  wrong: { borderColor: c.danger },
  hint: { ...text.regular12, marginTop: 4, color: c.danger },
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
  row: { ...row, gap: 12, height: ROW },
  text: text.regular12,
  initial: {
    ...text.bold14,
    overflow: 'hidden',
    width: 32,
    lineHeight: 32,
    borderRadius: 16,
    textAlign: 'center',
    color: c.secondary,
    backgroundColor: c.containerMilky,
  },
  names: { flex: 1 },
  name: text.semiBold14,
  phone: { ...text.regular12, color: c.textAshen },
}));
