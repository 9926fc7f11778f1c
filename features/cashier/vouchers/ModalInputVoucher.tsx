/*
 * Draws the sheet in which a buyer's voucher is picked, while `useVoucherPicker` holds the text,
 * the choice and the checks. Typing and pressing a card go to the picker, which hands back the
 * cards to show and whether the apply button may be pressed. A check that succeeds reaches the
 * caller through `onSimpanVoucher`; the button that drops the voucher calls it directly, without a
 * result. Closing goes through the picker too, since it has to stop a running check before the
 * caller hears of it.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { Spinner } from '../../../components/base/Spinner';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { WithoutRows } from '../../../components/list/WithoutRows';
import { SearchBox } from '../../../components/search/SearchBox';
import { Sheet } from '../../../components/sheets/Sheet';
import { readable } from '../../../foundation/errors';
import { IconTickCircle } from '../../../foundation/icons/common';
import { makeStyles } from '../../../foundation/theme';
import type { BuyerVoucher } from '../../../services/types/offline';
import { getRemain } from './promo';
import { useVoucherPicker, type VoucherPickerProps } from './useVoucherPicker';

/** Finds a voucher for the buyer of a counter sale, from the list or by its code. */
export function ModalInputVoucher(props: VoucherPickerProps) {
  const styles = useStyles();
  // A text counts as a code from five characters on. With KASIR2RB in the list, "kasir" narrows
  // the cards and gets no tick, whereas a code that no card has is checked, and `isValidCode`
  // turns true once that check came back without an error. `error` may be undefined or '', and
  // both leave the footer without its line.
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
          {picker.isSearching && <Spinner size="small" />}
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
          <View style={styles.buttons}>
            {props.voucher !== '' && (
              <ButtonMain inverse title="Lepas Voucher" onPress={() => props.onSimpanVoucher()} />
            )}
            <ButtonMain
              title="Pakai Promo"
              onPress={picker.apply}
              isLoad={picker.isSubmitting}
              disabled={!picker.canApply}
            />
          </View>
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

/**
 * With one of three differently coded cards chosen, that one gets `isChosen` and the other two get
 * `isFaint`.
 */
type VoucherCardProps = {
  voucher: BuyerVoucher;
  /**
   * Decided by comparing codes, not objects, so a choice kept while the sheet was closed still
   * finds its card after the list has loaded anew.
   */
  isChosen: boolean;
  /** Another one is chosen. */
  isFaint: boolean;
  /**
   * Pressing the chosen card again takes the choice back, as `choose` compares the codes.
   */
  onPress: () => void;
};

/**
 * Faint cards can still be pressed, which moves the choice to them. An ended voucher keeps its
 * card as well: `getRemain` gives '' then, so just the text about its validity is empty.
 */
function VoucherCard({ voucher, isChosen, isFaint, onPress }: VoucherCardProps) {
  const styles = useStyles();
  return (
    <Press
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen, isFaint && styles.faint]}
    >
      <Text style={styles.name}>{voucher.name}</Text>
      <Text numberOfLines={2} style={styles.text}>
        {voucher.description}
      </Text>
      <Text numberOfLines={2} style={styles.text}>
        {getRemain(voucher.end_time)}
      </Text>
      <Text style={styles.code}>{voucher.voucher_code}</Text>
    </Press>
  );
}

/**
 * `card` has its border of 3 at all times, in the colour of its background, so `chosen` changes
 * the colour without moving the content. The code's strip ends the card, hence no padding below
 * it, and `overflow` clips the strip to the rounded corners.
 */
const useStyles = makeStyles((c, text) => ({
  valid: { borderWidth: 2, borderColor: c.secondary },
  tick: { backgroundColor: c.secondary },
  cards: { gap: 12, minHeight: 120 },
  footer: { flex: 1, gap: 8 },
  buttons: { flexDirection: 'row', gap: 12 },
  error: { ...text.regular12, color: c.danger },
  card: {
    overflow: 'hidden',
    gap: 4,
    paddingTop: 12,
    borderWidth: 3,
    borderRadius: 8,
    borderColor: c.card,
    backgroundColor: c.card,
  },
  chosen: { borderColor: c.secondary },
  faint: { opacity: 0.3 },
  name: { ...text.bold14, paddingHorizontal: 12 },
  text: { ...text.regular12, paddingHorizontal: 12, color: c.textAshen },
  code: {
    ...text.semiBold12,
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    color: c.secondary,
    backgroundColor: c.containerMilky,
  },
}));
