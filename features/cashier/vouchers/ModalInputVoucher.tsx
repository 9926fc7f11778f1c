import { ActivityIndicator, Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { WithoutRows } from '../../../components/list/WithoutRows';
import { SearchBox } from '../../../components/search/SearchBox';
import { Sheet } from '../../../components/sheets/Sheet';
import { readable } from '../../../foundation/errors';
import { IconTickCircle } from '../../../foundation/icons/common';
import { makeStyles, useColors } from '../../../foundation/theme';
import { VoucherCard } from './VoucherCard';
import { useVoucherPicker, type VoucherPickerProps } from './useVoucherPicker';

/** Finds a voucher for the buyer of a counter sale, from the list or by its code. */
export function ModalInputVoucher(props: VoucherPickerProps) {
  const { secondary } = useColors();
  const styles = useStyles();
  const { list, shown, chosen, error, ...picker } = useVoucherPicker(props);
  return (
    <Sheet
      visible={props.visible}
      title="Pilihan Voucher"
      onClose={picker.close}
      header={
        <SearchBox
          bordered
          placeholder="Cari Kode Voucher"
          autoCapitalize="characters"
          autoCorrect={false}
          value={picker.text}
          onChangeText={picker.type}
          styleContainer={picker.isValidCode && styles.valid}
        >
          {picker.isSearching && <ActivityIndicator size="small" color={secondary} />}
          {picker.isValidCode && (
            <View role="img" aria-label="Kode berlaku">
              <IconTickCircle style={styles.tick} />
            </View>
          )}
        </SearchBox>
      }
      footer={
        <View style={styles.footer}>
          {Boolean(error) && <Text style={styles.error}>{readable(error ?? '')}</Text>}
          <ButtonMain
            title="Pakai Promo"
            onPress={picker.apply}
            isLoad={picker.isSubmitting}
            disabled={!picker.canApply}
          />
        </View>
      }
    >
      <View style={styles.cards}>
        {shown.map((voucher, index) => (
          <VoucherCard
            key={voucher.voucher_code ?? index}
            voucher={voucher}
            isChosen={voucher.voucher_code === chosen?.voucher_code}
            isFaint={chosen !== undefined && voucher.voucher_code !== chosen.voucher_code}
            onPress={() => picker.choose(voucher)}
          />
        ))}
        {shown.length === 0 && (
          <WithoutRows isLoading={list.isLoading} failure={list.failure} onRetry={list.onRetry} />
        )}
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((c, text) => ({
  valid: { borderWidth: 2, borderColor: c.secondary },
  tick: { backgroundColor: c.secondary },
  cards: { gap: 12, minHeight: 120 },
  footer: { flex: 1, gap: 8 },
  error: { ...text.regular12, color: c.danger },
}));
