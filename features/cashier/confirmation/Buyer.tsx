/*
 * Shows who buys in a counter sale: a field for the phone number, the buyers found by it, and the
 * one chosen. Nothing is stored here; both exported parts draw the same `useBuyer` result and call
 * back into it. Typing feeds the search, pressing a found row chooses it, and the field then gives
 * way to a card until the choice is forgotten.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { PlainInput } from '../../../components/fields/PlainInput';
import { readable } from '../../../foundation/errors';
import { makeStyles, outlined, row, useColors } from '../../../foundation/theme';
import type { OfflineBuyer } from '../../../services/types/offline';
import { keyOf, type useBuyer } from './useBuyer';

/** The buyer's number, until a buyer is chosen by it. */
export function Buyer({ buyer }: { buyer: ReturnType<typeof useBuyer> }) {
  // Both hooks run before the early return, since their order must stay the same when a buyer gets
  // chosen.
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
  // No `maxLength` is passed: a pasted "(+62) 812-3456-7890" has 19 characters for 13 digits, and
  // a limit would cut the number before `buyer.type` gets it.
  return (
    <View>
      <PlainInput
        value={buyer.phone}
        onChangeText={buyer.type}
        placeholder="No. HP Pembeli"
        placeholderTextColor={textPlaceholder}
        aria-label="No. HP Pembeli"
        keyboardType="number-pad"
        style={[styles.field, buyer.isTooShort && styles.wrong]}
      />
      {buyer.isTooShort && <Text style={styles.hint}>No. Hp minimal 8 angka</Text>}
    </View>
  );
}

/** The buyers with the typed number, in the cart's place until one is chosen. */
export function FoundBuyers({ buyer }: { buyer: ReturnType<typeof useBuyer> }) {
  const styles = useStyles();
  // `data` is missing until the first answer, hence the empty list.
  const { data = [], isLoading, failure } = buyer.found;
  if (isLoading) return <Text style={styles.text}>Loading....</Text>;
  // A failure is shown only when there are no rows, so buyers already found stay in place if a
  // further page fails. The button is there in both cases, as the typed number may belong to
  // somebody new.
  return (
    <>
      {data.map((row) => (
        <Press key={keyOf(row)} style={styles.row} onPress={() => buyer.choose(row)}>
          <BuyerNames buyer={row} />
        </Press>
      ))}
      {data.length === 0 && (
        <Text style={styles.text}>
          {readable(failure ?? 'Nomer yang Anda cari tidak ditemukan')}
        </Text>
      )}
      <ButtonText title="Tambah Pembeli Baru" onPress={buyer.keepTyped} />
    </>
  );
}

/**
 * A fragment, so the two parts become children of the card or row around them and take its layout.
 * The initial is hidden from screen readers because the name follows it.
 */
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

/**
 * The initial becomes a disc by a radius of half its width of 32; a line height of 32 centres the
 * letter vertically.
 */
const useStyles = makeStyles((c, text) => ({
  card: { ...row, ...outlined(c), gap: 12, padding: 8, borderRadius: 5 },
  field: { ...text.regular14, ...outlined(c), height: 44, paddingHorizontal: 12, borderRadius: 5 },
  wrong: { borderColor: c.danger },
  hint: { ...text.regular12, marginTop: 4, color: c.danger },
  row: { ...row, gap: 12, height: 50 },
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
