/*
 * Tests the chat between the seller and buyers: kinds of message, encryption, the room's newest
 * message, transcripts, phone notifications, read marks and presence. ask acts as the seller and
 * act as the buyer, while cloud reads the stored records directly. One marketplace serves all
 * tests and is reset before each, so the helpers look rooms and messages up at each call instead
 * of keeping them.
 */
import { decryptedMessage } from '../foundation/decryptedMessage';
import type { Doc } from '../platform/cloud/cloud.types.ts';
import { asker } from './ask.ts';
import { roomOf } from './chatRoom.ts';
import { createMarketplace } from './marketplace.ts';

const market = createMarketplace();
/**
 * Both are taken out once and used after every reset, so reset must keep these same objects.
 */
const { cloud, act } = market;
const ask = asker(market);

beforeEach(() => market.reset());

const SELLER = 'seller-majujaya';
const online = (user: string) => cloud.one('user-presence', user)?.isOnline;
const room = (buyer = 'buyer-rina') => roomOf(cloud, SELLER, buyer);
const messages = () => cloud.all('room-conversation', room().conversation, 'messages');
const roomRecord = (roomId: string) =>
  cloud.all('room-users').find(({ data }) => data.roomId === roomId)?.data;
const send = (more = {}) => {
  // The route calls the conversation messageCollectionId. more comes last in the body, so a test
  // can replace either key and aim at another room.
  const { roomId, conversation: messageCollectionId } = room();
  return ask('POST', '/chat-core/send-message', { roomId, messageCollectionId, ...more });
};

const transcript = (startDate: string, endDate: string) =>
  ask('POST', '/chat-core/generate-pdf', { messageChatId: room().roomId, startDate, endDate });

async function plain(text: unknown, decipher: unknown) {
  // Each message has its own iv and tag, stored beside it in decipher; the key is the account's
  // and the same for all.
  const { iv, tag } = decipher as { iv: string; tag: string };
  return decryptedMessage(String(text), market.account().chatKey, iv, tag);
}
const textOf = ({ data }: Doc) => plain(data.message, data.decipher);

// An attachment decides the kind even when there is text too: 'Ini' with a product is expected as
// 'product'.
test.each([
  [{ message: 'Halo' }, 'text'],
  [{ message: 'Ini', products: ['product-1'] }, 'product'],
  [{ message: '', image: 'https://a/b.png' }, 'image'],
  [{ message: '', document: 'https://a/b.pdf' }, 'document'],
  [{ message: '', location: { latitude: 1, longitude: 2 } }, 'location'],
])('what the seller sends, %j, is a message of the kind %s', async (body, type) => {
  const known = messages().map(({ id }) => id);
  // products and image start as null and the case may replace them, so a null must count as no
  // attachment.
  expect(await send({ products: null, image: null, ...body })).toMatchObject({ code: 200 });
  // The new message is the one whose id wasn't there before, so neither the seed's messages nor
  // their order matter.
  const [written] = messages().filter(({ id }) => !known.includes(id));
  expect(written?.data).toMatchObject({ type, userId: SELLER, read: false });
});

test('a room shows its newest message, also when its record comes a moment later', async () => {
  await send({ message: 'Sudah dikirim' });
  // The room's record holds the text encrypted as well, with a decipher of its own.
  const { lastMessage, decipher } = roomRecord(room().roomId) ?? {};
  expect(await plain(lastMessage, decipher)).toBe('Sudah dikirim');

  // Writing records takes the chat token, not the sign-in that ask sends.
  const headers = {
    authorization: `Bearer ${(await ask('GET', '/firebase-chat-custom-token')).data.token}`,
  };
  const write = (path: string, fields: object) =>
    market.app.request(`/cloud/records/${path}`, {
      method: 'PUT',
      headers,
      body: JSON.stringify(fields),
    });
  await write('room-conversation/c', { roomId: 'new' });
  await send({ message: 'Pertama', roomId: 'new', messageCollectionId: 'c' });
  // The order of these three steps is the point: the message is sent while the room has no record
  // yet. The record then arrives with '-' and must still end up showing 'Pertama'.
  await write('room-users/r', { roomId: 'new', userId: [SELLER, 'buyer-doni'], lastMessage: '-' });
  const late = roomRecord('new');
  expect(await plain(late?.lastMessage, late?.decipher)).toBe('Pertama');
});

test('a message for no room, and a transcript of a silent time, are refused', async () => {
  const missing = 'Conversation not found';
  expect(await send({ roomId: 'another' })).toMatchObject({ message: missing });
  expect(await transcript('2020-01-01', '2020-02-01')).toMatchObject({ message: missing });
  await send({ message: 'Halo' });
  // Both ends are the same moment, later than the message, so a transcript is found only if the
  // range covers the whole day.
  const today = new Date().toISOString();
  expect((await transcript(today, today)).data).toMatch(/^https:.*\.pdf$/);
});

test('the seller’s phone hears of a message that isn’t read at once', () => {
  // The fake clock must be in place before the messages are written, so that the waiting time
  // before a notification runs on it.
  jest.useFakeTimers();
  market.signIn();
  market.account().devices.push('phone');
  const { roomId, conversation } = room();
  const read = act.buyerWrites('rina', 'Halo?');
  // The first message is read before the clock moves, so it must cause no notification.
  cloud.set(['room-conversation', conversation, 'messages', read], { read: true });
  act.buyerWrites('rina', 'Ada yang merah?');
  jest.advanceTimersByTime(5000);
  // Fake timers would stay on for the tests that follow.
  jest.useRealTimers();
  const data = market.control.pushesSince(0, 'phone').messages.map(({ message }) => message.data);
  // Two messages but one notification, for the unread one. The room's key is packed as JSON text
  // inside the data.
  expect(data).toEqual([{ channel: JSON.stringify({ channel_url: roomId }) }]);
});

test('the buyer writes, reads, comes and goes', async () => {
  act.buyerWrites('rina', 'Ada yang merah?');
  const texts = await Promise.all(messages().map(textOf));
  expect(texts).toContain('Ada yang merah?');
  await send({ message: 'Ada' });
  const own = () => messages().filter(({ data }) => data.userId === SELLER);
  // The seed's room has no message from the seller, so the list holds just the one sent here.
  expect(own().map(({ data }) => data.read)).toEqual([false]);
  act.buyerReads('rina');
  expect(own().map(({ data }) => data.read)).toEqual([true]);

  act.buyerComes('rina');
  await ask('POST', '/chat-core/presence/im-coming');
  // The buyer comes through act and the seller through a request, yet both must show in the same
  // presence records.
  expect([online('buyer-rina'), online(SELLER)]).toEqual([true, true]);
  act.buyerGoes('rina');
  await ask('POST', '/chat-core/presence/see-you');
  expect([online('buyer-rina'), online(SELLER)]).toEqual([false, false]);
});
