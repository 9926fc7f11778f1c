import type { Context } from 'hono';
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { ok, Refusal } from '../reply.ts';

const PATH = '/chat-core/shortcut-message';

const sent = (c: Context) => input(c, { order: 'number', template: 'text' });

/** The seller's ready-made sentences for the chat. */
export function chatTemplates(api: Api) {
  api.get(PATH, (c) => ok(c, c.var.account.chatTemplates));

  api.post(PATH, async (c) => {
    const template = { id: crypto.randomUUID(), ...(await sent(c)) };
    c.var.account.chatTemplates.push(template);
    return ok(c, template);
  });

  api.put(`${PATH}/:id`, async (c) => {
    const template = c.var.account.chatTemplates.find(({ id }) => id === c.req.param('id'));
    if (!template) throw new Refusal('Template tidak ditemukan', 404);
    return ok(c, Object.assign(template, await sent(c)));
  });

  api.delete(`${PATH}/:id`, (c) => {
    const { account } = c.var;
    const others = account.chatTemplates.filter(({ id }) => id !== c.req.param('id'));
    if (others.length === account.chatTemplates.length) {
      throw new Refusal('Template tidak ditemukan', 404);
    }
    account.chatTemplates = others;
    return ok(c);
  });
}
