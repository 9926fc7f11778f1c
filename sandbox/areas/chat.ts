/*
 * Hands out the chat token, accepts messages, produces transcripts and records who is online.
 * Rooms, messages and presence live in the market's shared cloud store, while the account supplies
 * the identity and the chat key. The token route also notes in the cloud's users which user a
 * token belongs to.
 */
import {
  chatBuyer,
  chatUser,
  conversationsOf,
  messagesOf,
  writeMessage,
  writtenAt,
} from '../chatRoom.ts';
import { dayOf } from '../clock.ts';
import { drawn } from '../files.ts';
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { ok, refuse } from '../reply.ts';
import type { SendMessageBody } from '../seed/types.ts';

const CENSORED = ['rekening pribadi', 'transfer langsung', 'goblok*'];

/** What the marketplace does for the chat; rooms and messages themselves are in the cloud. */
export function chat(api: Api, market: Marketplace) {
  const { cloud } = market;

  api.get('/firebase-chat-custom-token', (c) => {
    const { account } = c.var;
    const { id: uid } = chatUser(account);
    // The token has the three dotted parts of a JWT: two are encoded JSON and the third is a
    // random UUID, so two requests by the same user give different tokens.
    const parts = [{ alg: 'RS256' }, { uid, claims: { privateKey: account.chatKey } }];
    const [head, body] = parts.map((part) =>
      Buffer.from(JSON.stringify(part)).toString('base64url'),
    );
    const token = [head, body, crypto.randomUUID()].join('.');
    // This entry ties the token to the user; tokens handed out earlier keep theirs.
    market.state.cloud.users[token] = uid;
    return ok(c, { token });
  });

  api.get('/user/:id', (c) => ok(c, chatBuyer(c.req.param('id'))));

  api.post('/chat-core/send-message', async (c) => {
    const { messageCollectionId, roomId } = await input(c, {
      messageCollectionId: 'text',
      roomId: 'text',
    });
    // The conversation must belong to the named room, or nothing is written.
    if (!conversationsOf(cloud, roomId).includes(messageCollectionId)) {
      return refuse(c, 'Conversation not found');
    }
    const body = await c.req.json<SendMessageBody>();
    // The parts are picked by name, so other fields of the body, such as the room's id, stay out
    // of the message.
    const { message, products, image, document, location, replyQuote } = body;
    const sent = { message, products, image, document, location, replyQuote };
    const key = c.var.account.chatKey;
    writeMessage(cloud, messageCollectionId, chatUser(c.var.account), { ...sent, key });
    return ok(c);
  });

  api.post('/chat-core/generate-pdf', async (c) => {
    const wanted = { messageChatId: 'text', startDate: 'text', endDate: 'text' } as const;
    const { messageChatId, startDate, endDate } = await input(c, wanted);
    // The id is used as a room's id, so the messages of all its conversations are looked through.
    const written = conversationsOf(cloud, messageChatId)
      .flatMap((conversation) => messagesOf(cloud, conversation))
      .map((message) => dayOf(writtenAt(message)))
      .some((day) => day >= dayOf(startDate) && day <= dayOf(endDate));
    if (!written) return refuse(c, 'Conversation not found');
    // The first ten characters of an ISO time are its date, which keeps the time of day out of the
    // file name. Days were compared above with both ends included.
    return ok(c, `https://${drawn(`transkrip-${startDate.slice(0, 10)}.pdf`)}`);
  });

  api.get('/chat-core/word-censor', (c) => ok(c, CENSORED));

  for (const [path, isOnline] of Object.entries({ 'im-coming': true, 'see-you': false })) {
    api.post(`/chat-core/presence/${path}`, (c) => {
      const userId = chatUser(c.var.account).id;
      // The path of the record holds the user's id, so a later call for the same user addresses
      // the same record.
      cloud.set(['user-presence', userId], { userId, isOnline });
      return ok(c);
    });
  }
}
