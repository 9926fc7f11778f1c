import { live } from '../sandbox/life/live.ts';
import type { Marketplace } from '../sandbox/marketplace.ts';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices.ts';
import { addOrdersToSend } from '../sandbox/seed/toSend.ts';
import { serve } from '../sandbox/serve.ts';

/** How to meet it. */
export const SIGN_IN = 'Sign in as budi@majujaya.example, password Rahasia123';

export const hasLife = process.env.LIFE !== 'off';

/** The marketplace as somebody meets it who only uses the app: the others take part. */
export async function openMarket(folder?: string): Promise<string> {
  const port = Number(process.env.PORT ?? 4000);
  const { url, market } = await serve({ port, folder, control: true });
  const network_log = folder ? 'closed' : 'open';
  market.control.setRemoteConfig({ is_whitelist_fund_disburs: 'all', network_log });
  const account = market.account();
  addOrdersToSend(account);
  account.user.seller?.flagging.push(...ORDER_NOTICES, ...SHIPPING_HINTS);
  if (process.env.FEATURES !== 'off') showEverything(market);
  if (hasLife) live(market);
  return url;
}

/** What is built but switched off in releases. */
const FEATURES = [
  'EFAKTUR',
  'EFAKTUR_REVISION',
  'EFAKTUR_CANCEL',
  'PO_FINANCING',
  'BULK_ACCEPT_ORDER',
  'BULK_SENT_ORDER',
];

function showEverything({ control }: Marketplace) {
  const switches = Object.fromEntries(FEATURES.map((feature) => [feature, true]));
  control.setRemoteConfig({
    feature_flags: JSON.stringify(switches),
    efaktur_user_whitelist: 'all',
  });
}

/** With those of the orders, the hints that would come before a seller's first steps. */
const SHIPPING_HINTS = ['info_active_self_courier', 'info_radius_self_courier'];

if (import.meta.main) {
  await openMarket();
  console.log(SIGN_IN);
}
