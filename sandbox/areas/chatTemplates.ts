/*
 * Lists, adds, changes and removes the chat templates kept on the account. Changing and removing
 * share one lookup by the id in the path, and adding and changing read the same two fields.
 */
import type { Context } from 'hono';
import { input } from '../input.ts';
import type { Api, Env } from '../marketplace.ts';
import { notFound, ok } from '../reply.ts';

const PATH = '/chat-core/shortcut-message';

const templateOf = (c: Context<Env>) =>
  c.var.account.chatTemplates.find(({ id }) => id === c.req.param('id')) ?? notFound('Template');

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
    // The lookup runs before the body is read. The template is changed in place and keeps its id,
    // since the body's id isn't among the fields read.
    return ok(c, Object.assign(templateOf(c), await sent(c)));
  });

  api.delete(`${PATH}/:id`, (c) => {
    const { account } = c.var;
    const gone = templateOf(c);
    // The found object itself is left out, by identity, and the account gets a new list.
    account.chatTemplates = account.chatTemplates.filter((template) => template !== gone);
    return ok(c);
  });
}
