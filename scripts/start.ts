/*
 * Waits for the web build before a local marketplace opens on it, then prints its address, the
 * sign-in and whether orders come in by themselves.
 */
import { freshWeb, WEB } from './build.ts';
import { hasLife, openMarket, SIGN_IN } from './market.ts';

await freshWeb();
const url = await openMarket(WEB);
console.log(`
Vorna UMKM runs on ${url}
${SIGN_IN}
${hasLife ? 'New orders come in, and buyers, banks and admins answer after some seconds; LIFE=off keeps them still.' : 'No orders come in, and nobody answers: LIFE is off.'}
Mails that it would send, with their links, are listed on ${url}/control/outbox
Everything that the marketplace keeps is gone when you stop it (Ctrl+C).`);
