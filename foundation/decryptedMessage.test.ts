/*
 * Enciphers a text with Node's own AES-GCM and checks that `decryptedMessage` gives it back, or
 * resolves to one fixed notice when a part is absent, malformed or doesn't match.
 */
import { createCipheriv } from 'node:crypto';
import { decryptedMessage } from './decryptedMessage';

/**
 * 32 bytes in hex, the length that aes-256-gcm demands.
 */
const key = '0f'.repeat(32);
const plain = 'Pesanan sudah dikirim, ya 👍🏽';

function enciphered() {
  const iv = Buffer.alloc(12, 7);
  const cipher = createCipheriv('aes-256-gcm', Buffer.from(key, 'hex'), iv);
  const text = cipher.update(plain, 'utf8', 'base64') + cipher.final('base64');
  // The tag exists only after `final()`, so it is read once the text is complete.
  return { text, iv: iv.toString('base64'), tag: cipher.getAuthTag().toString('base64') };
}

const { text, iv, tag } = enciphered();
const unreadable = 'Error during decryption';

test.each<[string, Parameters<typeof decryptedMessage>, string]>([
  ['the right key', [text, key, iv, tag], plain],
  ['another key', [text, 'ff'.repeat(32), iv, tag], unreadable],
  ['no key yet', [text, '', iv, tag], unreadable],
  ['a key that is none', [text, 'kunci', iv, tag], unreadable],
  ['the tag of another text', [text, key, iv, iv], unreadable],
  ['no vector', [text, key, undefined, tag], unreadable],
  ['a text that was never enciphered', ['Halo, apa kabar?', key, iv, tag], unreadable],
])('with %s', async (_case, parts, shown) => {
  expect(await decryptedMessage(...parts)).toBe(shown);
});
