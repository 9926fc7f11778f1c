/*
 * Checks what hideSecrets leaves to be seen in objects, JSON text and forms.
 */
import { hideSecrets } from './networkLog';

// Names match in upper or lower case and inside nested lists; JSON text comes back parsed, and
// text that can't be parsed comes back unchanged.
test.each([
  [
    { Authorization: 'Bearer x', platform: 'web' },
    { Authorization: '***', platform: 'web' },
  ],
  ['{"email":"a@b.c","password":"x","otp":"1"}', { email: 'a@b.c', password: '***', otp: '***' }],
  [
    { data: [{ id_token: 'x', access_token: 'x', passphrase: 'x', privateKey: 'x', id: 1 }] },
    {
      data: [{ id_token: '***', access_token: '***', passphrase: '***', privateKey: '***', id: 1 }],
    },
  ],
  ['{broken', '{broken'],
])('%j is shown as %j', (sent, shown) => {
  expect(hideSecrets(sent)).toEqual(shown);
});

test('a form shows its texts, not its files or secrets', () => {
  const form = new FormData();
  form.append('name', 'Toko');
  form.append('password', 'x');
  // A file shows as (file), whatever its name or content.
  form.append('file', new Blob(['pdf']), 'a.pdf');
  expect(hideSecrets({ body: form })).toEqual({
    body: { name: 'Toko', password: '***', file: '(file)' },
  });
});
