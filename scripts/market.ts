import { live } from '../sandbox/life/live.ts';
import { serve } from '../sandbox/serve.ts';

/** The marketplace as somebody meets it who only uses the app: the others take part. */
export async function openMarket(folder?: string): Promise<string> {
  const port = Number(process.env.PORT ?? 4000);
  const { url, market } = await serve({ port, folder, control: true });
  const network_log = folder ? 'closed' : 'open';
  market.control.setRemoteConfig({ is_whitelist_fund_disburs: 'all', network_log });
  if (process.env.LIFE !== 'off') live(market);
  return url;
}
