/*
 * Follows one invoice through signing and stamping, with `market.act` playing the signing service
 * between the seller's requests.
 */
import { asker } from './ask.ts';
import { createMarketplace } from './marketplace.ts';

test('a document is signed and stamped by a seller with an account, each once', async () => {
  const market = createMarketplace();
  const ask = asker(market);
  const { invoice_number } = market.order('receivedTempo');
  const order = `/seller/fulfillment/esign/orders/${invoice_number}`;
  const sign = (sign_type: string) =>
    ask('POST', `${order}/doc-signing`, { sign_type, type_doc: 'invoice' });
  const status = async () => {
    const { data } = await ask('GET', order);
    return (data as { files: { status: string }[] }).files[0]?.status;
  };

  // The seller has no account with the signer yet, so the request is refused.
  expect((await sign('sign')).code).toBe(400);
  const person = { email: 'budi@majujaya.example', phone_number: '081234567890' };
  await ask('POST', '/seller/fulfillment/esign/register-user-privy', person);
  market.act.signerReceivesAccount();
  market.act.signerAcceptsAccount();

  const seen = [await status()];
  for (const kind of ['sign', 'stamp']) {
    expect((await sign(kind)).code).toBe(200);
    seen.push(await status());
    market.act.signerFinishesDocument(invoice_number, 'invoice');
    // The same step is refused once it is finished, while the next round may still stamp the
    // signed document.
    expect((await sign(kind)).code).toBe(400);
    seen.push(await status());
  }
  // The first status precedes the loop; each round then adds one while the signer works and one
  // after it finishes.
  expect(seen).toEqual(['not_signed', 'process', 'signed', 'process', 'completed']);
});
