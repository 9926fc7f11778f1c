import { live } from '../sandbox/life/live.ts';
import { serve } from '../sandbox/serve.ts';

/** The marketplace as somebody meets it who only uses the app: the others take part. */
export async function openMarket(folder?: string): Promise<string> {
  const port = Number(process.env.PORT ?? 4000);
  const { url, market } = await serve({ port, folder, control: true });
  market.control.setRemoteConfig({ is_whitelist_fund_disburs: 'all' });
  if (process.env.LIFE !== 'off') live(market);
  return url;
}
