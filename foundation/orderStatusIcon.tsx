/*
 * Turns the status that an order shows into the icon beside it, using the same choice between
 * order and payout as the status texts, so that icon and text agree.
 */
import type { ReactElement } from 'react';
import {
  IconBoxTime,
  IconBoxTimeOrder,
  IconCancelOrder,
  IconCancelOrderAuto,
  IconChangeOrderReject,
  IconNewOrder,
  IconOrderDone,
  IconPaymentVerified,
  IconRejectInvoice,
  IconRejectOrder,
  IconRequestChangeOrder,
  IconSentOrder,
  IconTaskSquare,
  IconWaitingPayment,
  IconWalletAdd,
  IconWalletPrimary,
  IconWalletRemove,
} from './icons';
import { shownStatus, type OrderWithStatus, type StatusRecord } from './orderStatus';

/**
 * Keyed by status id. Ids 61 to 64 have no entry in STEP; here they get wallet icons.
 */
const ICONS: Readonly<Record<number, typeof IconBoxTime>> = {
  3: IconBoxTimeOrder,
  5: IconBoxTimeOrder,
  6: IconSentOrder,
  7: IconNewOrder,
  8: IconBoxTimeOrder,
  9: IconCancelOrder,
  10: IconRejectOrder,
  11: IconOrderDone,
  18: IconRejectInvoice,
  20: IconOrderDone,
  21: IconPaymentVerified,
  24: IconWaitingPayment,
  29: IconRejectInvoice,
  30: IconRequestChangeOrder,
  31: IconChangeOrderReject,
  32: IconChangeOrderReject,
  34: IconCancelOrderAuto,
  35: IconTaskSquare,
  36: IconBoxTime,
  37: IconSentOrder,
  38: IconSentOrder,
  43: IconBoxTimeOrder,
  61: IconWalletPrimary,
  62: IconWalletAdd,
  63: IconWalletRemove,
  64: IconWalletRemove,
};

export function getDetailStatusIcon(
  order: OrderWithStatus,
  payout?: StatusRecord | null,
): ReactElement | undefined {
  // A status without an id looks up 0, which has no entry, so it ends like an unknown id.
  const Icon = ICONS[shownStatus(order, payout).id ?? 0];
  // An id without an icon yields undefined, so callers must cope with nothing to render.
  return Icon && <Icon />;
}
