/*
 * Loses the answers to adding and to deleting a chat template. Each `open` ends on the sheet or
 * question whose button sends the request.
 */
import { openApp } from '../openApp';
import { loseAnswers } from './lostAnswer';

const PATH = '/chat-core/shortcut-message';
const FIELD = 'Tulis template chat dengan maksimal 50 karakter';

loseAnswers([
  {
    name: 'a chat template is added',
    write: { method: 'POST', path: PATH },
    async open() {
      const app = await openApp('help', { signedIn: true });
      // Gaps would be closed first.
      app.market
        .account()
        .chatTemplates.forEach((one, at) => Object.assign(one, { order: at + 1 }));
      // The app starts on another screen so that the templates are numbered 1, 2, 3 and so on
      // before this one opens.
      await app.open('template-chat');
      await app.press('Tambah Template');
      await app.type(FIELD, 'Segera dikirim');
      return app;
    },
    press: ['Simpan'],
    truth: 'Berhasil tambah template chat',
  },
  {
    name: 'a chat template is deleted',
    write: { method: 'DELETE', path: `${PATH}/:id` },
    async open() {
      // Pressing "Hapus" only brings up the question; "Ya, hapus" sends the request.
      const app = await openApp('template-chat', { signedIn: true });
      await app.press(/^Hapus /);
      return app;
    },
    press: ['Ya, hapus'],
    truth: 'Berhasil hapus template chat',
  },
]);
