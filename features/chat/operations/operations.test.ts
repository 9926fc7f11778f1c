/*
 * Runs the chat's operations against a store and a simulated market, whose `control` refuses
 * requests and whose `act` plays the buyer. Most tests call `open` for a signed-in seller and then
 * `enter` to follow the seeded room. Listeners report in their own time, so the tests wait with
 * `until` for the state they expect. The word check and the ids are tested without a store.
 */
import { getProfile, setLogoutSuccess } from '../../../core/session/profile';
import type { Stop } from '../../../platform/cloud/cloud.types';
import { holdFile } from '../../../platform/files/heldFiles';
import { fileOf } from '../../../testing/device';
import { openStore } from '../../../testing/openStore';
import { until } from '../../../testing/until';
import {
  censor,
  countReadMessage,
  createRoomMessageByRoomId,
  createRoomUser,
  findRoom,
  firestoreGetList,
  getLatestMessages,
  getMessageRoomByRoomId,
  getPresenceStatusPartner,
  isCensored,
  readUnreadMessage,
  resetRoomConversation,
  sendFirestoreMessage,
  uid,
  uploadFileMessage,
} from '../actions';
import type { OutgoingChatMessage } from '../types';

const SELLER = 'seller-majujaya';
const ROOM = 'private:room-seller-majujaya-buyer-rina';

const stops: Stop[] = [];
afterEach(() => {
  // `splice(0)` empties the list while handing it over, so no listener is stopped again after a
  // later test.
  for (const stop of stops.splice(0)) stop();
});

async function open() {
  const app = await openStore({ signedIn: true });
  await app.dispatch(getProfile());
  // Reads the state anew at each call; a stored value would miss what the listeners bring later.
  const room = () => app.state().inboxChat;
  /** The room, open and with its messages. */
  async function enter(roomId = ROOM) {
    const found = await app.dispatch(getMessageRoomByRoomId(roomId));
    stops.push(await app.dispatch(getLatestMessages(found?.messageCollectionId ?? '')));
    // `getLatestMessages` resolves once the listener is set up, which can be before the first
    // messages have come.
    await until(() => room().data.length > 0);
  }
  return { ...app, room, enter };
}

const textTo = (room: OutgoingChatMessage['room'], message: string): OutgoingChatMessage => ({
  room,
  message,
  receiverId: 'buyer-rina',
  user: { id: SELLER, name: 'Maju Jaya' },
  products: null,
  image: null,
  document: null,
  location: null,
  replyQuote: null,
});

test('a room shows its messages, and what is sent comes back into it', async () => {
  const { market, dispatch, room, enter } = await open();
  await enter();
  const [first] = room().data;
  const callback = jest.fn();
  await dispatch(sendFirestoreMessage(textTo(room().roomConversation, 'Bisa'), callback));
  expect(callback.mock.calls).toEqual([['success']]);
  // The default lets a missing request fail at the comparison below instead of at the
  // destructuring.
  const [{ body } = { body: {} }] = market.control.requests('/chat-core/send-message');
  expect(body).toMatchObject({ receiver: { id: 'buyer-rina', role: 'buyer' }, encryptable: true });
  await until(() => room().data.length === 2);
  // The newest message comes first, so the sent one is at 0 and the former one has moved to 1.
  expect(room().data[0]).toMatchObject({ userId: SELLER, type: 'text' });
  // What says the same stays the same record, so that no bubble is rendered again.
  expect(room().data[1]).toBe(first);
});

test('a refused or lost send says why', async () => {
  const { market, dispatch, state, room, enter } = await open();
  await enter();
  const callback = jest.fn();
  const path = '/chat-core/send-message';
  market.control.route({ method: 'POST', path, refuse: 'Ditolak', times: 1 });
  await dispatch(sendFirestoreMessage(textTo(room().roomConversation, 'Bisa'), callback));
  expect(callback).toHaveBeenLastCalledWith('error', 'Ditolak');
  expect(room()).toMatchObject({ isError: true, message: 'Ditolak', isLoading: false });
  expect(state().CoreChat.errorMessageSendMessage).toBe('Ditolak');
});

test('a room that was left, or is another seller’s, changes nothing more', async () => {
  const { market, dispatch, state, room, enter } = await open();
  // Not awaited, so that the reset below falls in the middle of the lookup. The caller still gets
  // the room, but the store must not.
  const late = dispatch(getMessageRoomByRoomId(ROOM));
  dispatch(resetRoomConversation());
  expect(await late).toMatchObject({ roomId: ROOM });
  expect(room().roomConversation).toEqual({});

  await enter();
  stops.push(await dispatch(getPresenceStatusPartner('buyer-rina')));
  market.act.buyerComes('rina');
  await until(() => room().isPartnerOnline);
  dispatch(setLogoutSuccess());
  // Taken after the logout, so that only what the buyer does from here on could make a difference.
  const { inbox, inboxChat } = state();
  market.act.buyerWrites('rina', 'Halo?');
  market.act.buyerGoes('rina');
  // Nothing is expected to happen, so there is no state to wait for; a late report gets this long
  // to show itself.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(state()).toMatchObject({ inbox, inboxChat });
});

test('only what the buyer has written counts as unread, and is marked read', async () => {
  const { market, dispatch, room, enter } = await open();
  market.act.buyerWrites('rina', 'Kak?');
  await enter();
  await dispatch(sendFirestoreMessage(textTo(room().roomConversation, 'Ya')));
  const counts: number[] = [];
  stops.push(await dispatch(countReadMessage(ROOM, SELLER, (count) => counts.push(count))));
  // The seeded message and "Kak?" make 2; the seller's own "Ya" isn't counted. Only the last count
  // matters, as others may be reported on the way.
  await until(() => counts.at(-1) === 2);
  await dispatch(readUnreadMessage(ROOM));
  await until(() => counts.at(-1) === 0);
  const marks = () => room().data.map(({ read }) => read);
  await until(() => marks().length === 3);
  // Newest first: the seller's "Ya" stays unread, and the buyer's two messages are marked.
  expect(marks()).toEqual([false, true, true]);
});

test('a new room is found once its members are entered, and a failed search is a failure', async () => {
  const { market, dispatch } = await open();
  expect(await findRoom(SELLER, 'buyer-doni')).toBe('');
  expect(await dispatch(createRoomUser('private:room1', [SELLER, 'buyer-doni'], 'Halo'))).toBe(
    true,
  );
  expect(await dispatch(createRoomMessageByRoomId('private:room1'))).toEqual({
    id: expect.any(String),
  });
  expect(await dispatch(firestoreGetList(SELLER, 'buyer-doni'))).toBe('private:room1');

  market.control.route({ method: 'GET', path: '/cloud/records/*', refuse: 'No' });
  // `findRoom` passes the failure on, while `firestoreGetList` below turns the same failure into
  // the answer for no room.
  await expect(findRoom(SELLER, 'buyer-doni')).rejects.toThrow();
  expect(await dispatch(firestoreGetList(SELLER, 'buyer-doni'))).toBe('');
  // The refused write ends as undefined in `quietlyIn`, which `createRoomUser` reports as false.
  market.control.route({ method: 'PUT', path: '/cloud/records/*', refuse: 'No' });
  expect(await dispatch(createRoomUser('private:room2', [SELLER, 'buyer-doni'], 'Halo'))).toBe(
    false,
  );
});

test('a file’s name leads to no other folder, and a failed upload gives no address', async () => {
  const { market } = await open();
  const type = 'application/pdf';
  const file = { uri: holdFile(fileOf('a', type)), name: '../../surat.pdf', type };
  // Each slash has become a hyphen, so "../../surat.pdf" stays one name, "..-..-surat.pdf",
  // followed by a hyphen and an ending of word characters.
  expect(await uploadFileMessage(file)).toMatch(/\/\.\.-\.\.-surat\.pdf-\w+$/);
  market.control.route({ method: 'POST', path: '/cloud/files', refuse: 'No' });
  expect(await uploadFileMessage(file)).toBeUndefined();
});

// In turn: a hyphen doesn't hide a word, "bad" isn't found inside "badword", "*" needs at least
// one more letter, signs with a meaning in patterns are taken literally, and an empty entry is
// skipped while a lone "*" matches any word.
test.each([
  ["it's a bad-word", ['badword'], ['badword']],
  ["it's a bad-word", ['bad'], []],
  ['badly bad', ['bad*'], ['badly']],
  ['a+(b', ['a+('], ['a+(']],
  ['anything', ['', '*'], ['anything']],
])('%j holds of %j %j', (text, words, found) => {
  expect(censor(text, words)).toEqual(found);
  expect(isCensored(text, words)).toBe(found.length > 0);
});

test('ids hold the time', () => {
  jest.useFakeTimers({ now: new Date('2024-12-20T00:00:00.000Z') });
  // The clock stands at 1734652800000 milliseconds, which is "m4vzhmo0" in base 36; a given prefix
  // goes straight before it.
  expect([uid(), uid('private:room')]).toEqual(['m4vzhmo0', 'private:roomm4vzhmo0']);
  jest.useRealTimers();
});
