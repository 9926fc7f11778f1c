/*
 * Draws the foot of the confirmation: the amount to pay, the way to a voucher, and the two ways of
 * payment. The parts hold no state and decide nothing about the sale; they get the total, the
 * checked voucher and the flags from the page, and report presses to it. The same voucher result
 * drives the reduced amount and the text of the voucher row, so the two agree.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { IconTickCircle } from '../../../foundation/icons/common';
import { IconArrowRight } from '../../../foundation/icons/controls';
import { IconMoney, IconQris, IconTicket } from '../../../foundation/icons/orders';
import { rupiah } from '../../../foundation/money';
import { makeStyles, outlined, row, useColors } from '../../../foundation/theme';
import type { PromoCheckResult } from '../../../services/types/offline';
import { totalText } from '../money';
import { discountOf, reducedTotal } from '../vouchers/promo';

// The foot of the confirmation.

type SaleTotalProps = { total: number; promo: PromoCheckResult | undefined };

export function CartTotal({ total, promo }: SaleTotalProps) {
  const styles = useStyles();
  // Undefined means that no reduction applies. It is compared with undefined below because a total
  // reduced to 0 must still be shown. With a voucher of Rp2.000, 15.000 is struck through and
  // 13.000 stands beside it.
  const reduced = reducedTotal(total, promo);
  return (
    <View style={[styles.row, styles.amounts]}>
      <Text style={[styles.label, styles.amountLabel]}>Total Transaksi:</Text>
      <Text style={reduced === undefined ? styles.total : styles.former}>{totalText(total)}</Text>
      {reduced !== undefined && <Text style={styles.total}>{totalText(reduced)}</Text>}
    </View>
  );
}

type VoucherRowProps = { promo: PromoCheckResult | undefined; onPress: () => void };

export function VoucherRow({ promo, onPress }: VoucherRowProps) {
  const styles = useStyles();
  // A press does the same with and without a voucher, so an applied one can be exchanged or taken
  // off.
  return (
    <Press style={[styles.row, styles.voucher]} onPress={onPress}>
      {promo ? <IconTickCircle /> : <IconTicket />}
      <Text style={styles.label}>
        {promo ? `Voucher Diskon ${rupiah(discountOf(promo))}` : 'Punya Kode Voucher?'}
      </Text>
      <IconArrowRight width={20} height={20} />
    </Press>
  );
}

type PaymentButtonsProps = {
  isBusy: boolean;
  disabled: boolean;
  onQris: () => void;
  onCash: () => void;
};

export function PaymentButtons({ isBusy, disabled, onQris, onCash }: PaymentButtonsProps) {
  const colors = useColors();
  const styles = useStyles();
  // The icons get their colour here to match an inactive button. It follows `disabled` alone, not
  // `isBusy`.
  const look = {
    color: disabled ? colors.textInactive : colors.container,
    width: 20,
    height: 20,
  };
  // While a sale is under way, QRIS shows the loading state and Cash is disabled, so a second way
  // of payment can't be started beside the first.
  return (
    <View style={styles.payment}>
      <Text style={styles.label}>Pilih Pembayaran:</Text>
      <View style={styles.row}>
        <ButtonMain
          title="QRIS"
          iconLeft={<IconQris {...look} />}
          onPress={onQris}
          isLoad={isBusy}
          disabled={disabled}
        />
        <ButtonMain
          title="Cash"
          iconLeft={<IconMoney {...look} />}
          onPress={onCash}
          disabled={disabled || isBusy}
        />
      </View>
    </View>
  );
}

/**
 * `amountLabel` has to come after `label` in the style list: it replaces the zero basis of `flex:
 * 1`, with which the label would shrink instead of making the amounts wrap.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 8 },
  label: { ...text.regular14, flex: 1 },
  // Two long amounts go below their name.
  amounts: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  amountLabel: { flexGrow: 1, flexBasis: 'auto' },
  total: text.bold16,
  former: { ...text.regular12, color: c.textInactive, textDecorationLine: 'line-through' },
  voucher: { ...outlined(c), minHeight: 44, paddingHorizontal: 12, borderRadius: 5 },
  payment: { gap: 8 },
}));
