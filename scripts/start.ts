import { serve } from '../sandbox/serve.ts';
import { freshWeb, WEB } from './build.ts';

const port = Number(process.env.PORT ?? 4000);

await freshWeb();
const { url } = await serve({ port, folder: WEB, control: true });
console.log(`
Vorna UMKM runs on ${url}
Sign in as budi@majujaya.example with the password Rahasia123.
Mails that it would send, with their links, are listed on ${url}/control/outbox
Everything that the marketplace keeps is gone when you stop it (Ctrl+C).`);
