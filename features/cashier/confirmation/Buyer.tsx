import { Text, View } from 'react-native';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { PlainInput } from '../../../components/fields/PlainInput';
import { makeStyles, useColors } from '../../../foundation/theme';
import { BuyerNames } from './BuyerNames';
import { FoundBuyers } from './FoundBuyers';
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

const useStyles = makeStyles((c, text) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: c.border,
  },
  field: {
    ...text.regular14,
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: c.border,
  },
  wrong: { borderColor: c.danger },
  hint: { ...text.regular12, marginTop: 4, color: c.danger },
}));
