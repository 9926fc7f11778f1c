/*
 * Brings cart, buyer, voucher and payment together for one sale and starts its payment by QRIS or
 * in cash. An edit, a forgotten buyer or going back drops the voucher. QRIS first looks for a
 * channel and then stores the sale from here, while cash hands its data on to the next screen. A
 * guard ends a QRIS payment whose seller left during the search.
 */
import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useBackKey } from '../../../core/navigation/useBackKey';
import { useOnArrival, useOnLeave } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import { readable } from '../../../foundation/errors';
import { showSnackbar } from '../../../foundation/notices';
import { showAlert } from '../../../platform/views/alert';
import type { PromoCheckResult } from '../../../services/types/offline';
import { itemsOf, totalOf } from '../cart';
import { selectCart } from '../selectors';
import { findQrisChannel, getPaymentMethod } from '../store/sale';
import { useCreateSale } from '../useCreateSale';
import { reducedTotal } from '../vouchers/promo';
import { useBuyer } from './useBuyer';
import { useEdits } from './useEdits';

/** A sale before it is paid: its lines, its buyer with a voucher, and the ways of paying. */
export function useKonfirmasi() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const cart = useAppSelector(selectCart);
  const [payloadVoucher, setPayloadVoucher] = useState<PromoCheckResult>();
  /** It was granted for this cart and this buyer. */
  const dropVoucher = () => {
    // Without a voucher nothing is said, so callers needn't ask first.
    if (payloadVoucher) {
      const { voucher_code = '' } = payloadVoucher.data ?? {};
      showSnackbar({ text: `Voucher ${voucher_code} dilepas. Pasang lagi sebelum membayar.` });
    }
    setPayloadVoucher(undefined);
  };
  const buyer = useBuyer(dropVoucher);
  // An edit changes what is being sold, so the ways of paying are fetched again too.
  const edits = useEdits(() => {
    dropVoucher();
    void dispatch(getPaymentMethod());
  });
  const sale = useCreateSale();
  const [isPreparing, setPreparing] = useState(false);
  // The initializer runs once, so all renders share one guard.
  const [guard] = useState(loadGuard);
  useOnLeave(guard.end);
  // Whoever leaves while the sale is being stored would miss its payment.
  useBackKey(() => {
    if (!sale.isBusy) dropVoucher();
    return sale.isBusy;
  });
  useOnArrival(() => void dispatch(getPaymentMethod()));

  const voucher = payloadVoucher?.data?.voucher_code ?? '';
  const total = totalOf(cart);
  const product_items = itemsOf(cart);
  const buyer_phone = buyer.phoneSelected?.phone_number ?? buyer.phone;
  const buyer_user_id = buyer.phoneSelected?.user_id ?? '';

  async function payByQris() {
    // An empty number passes; one of 5 digits is refused and marked as too short.
    if (!buyer.check()) return;
    const isLatest = guard.beginMore();
    if (!isLatest) return;
    setPreparing(true);
    const { productCode, gatewayRegistery, failure } = await dispatch(findQrisChannel());
    // Cleared before the returns below, or a search without a result would leave the screen busy.
    setPreparing(false);
    // Who has left meanwhile sells nothing.
    if (!isLatest()) return;
    if (!productCode) return showAlert(readable(failure));
    const order = {
      product_items,
      payment_method: productCode,
      payment_gateway_registery: gatewayRegistery,
      buyer_user_id,
      buyer_phone,
      voucher_code: voucher,
    };
    // With a total of 100000 and a reduced one of 90000, 90000 is paid. `??` keeps a reduced total
    // of 0 and falls back to the full one only where there is none.
    const paid = reducedTotal(total, payloadVoucher) ?? total;
    await sale.create(order, { isCash: false }, paid);
  }

  /** Cash knows neither vouchers nor the buyer's account. */
  function payInCash() {
    if (!buyer.check()) return;
    // These stay empty even when a voucher is set, which is why the next screen gets the full
    // total; the buyer's number still goes along.
    const none = { payment_gateway_registery: '', buyer_user_id: '', voucher_code: '' };
    const data = { product_items, payment_method: 'CASH', buyer_phone, ...none };
    nav.navigate('konfirmasi-cash', { totalTransaksi: total, data });
  }

  return {
    cart,
    total,
    edits,
    buyer,
    payloadVoucher,
    voucher,
    setPayloadVoucher,
    payload: { buyer_user_id, products: product_items },
    isBusy: isPreparing || sale.isBusy,
    payByQris,
    payInCash,
    goBack() {
      // Only storing holds the seller here. During the search for a channel he may go, and the
      // guard ends that payment.
      if (sale.isBusy) return;
      dropVoucher();
      nav.goBack();
    },
  };
}
