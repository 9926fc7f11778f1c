import { freshWeb, WEB } from './build.ts';
import { openMarket } from './market.ts';

await freshWeb();
const url = await openMarket(WEB);
console.log(`
Vorna UMKM runs on ${url}
Sign in as budi@majujaya.example with the password Rahasia123.
New orders come in, and buyers, banks and admins answer after some seconds; LIFE=off keeps them still.
Mails that it would send, with their links, are listed on ${url}/control/outbox
Everything that the marketplace keeps is gone when you stop it (Ctrl+C).`);
