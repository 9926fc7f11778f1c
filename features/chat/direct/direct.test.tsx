/*
 * Checks the reading room and its actions against a store with a simulated market behind it.
 * `open` signs in, loads the profile and finds the buyer's room; the tests then write messages on
 * the buyer's side, render the room or a single message, and compare the screen with the
 * `CoreChat` state.
 */
import { screen } from '@testing-library/react-native';
import { getProfile } from '../../../core/session/profile';
import { pressButton } from '../../../testing/gestures';
import { openStore } from '../../../testing/openStore';
import { openView } from '../../../testing/openView';
import { settle } from '../../../testing/time';
import { FIRESTORE_SEND_MESSAGE_STATUS as MAIN_SEND } from '../actionTypes';
import type { ChatMessage, OutgoingChatMessage } from '../types';
import { CardItemChat } from './CardItemChat';
import { DirectChatRoom } from './DirectChatRoom';
import { createRoomUser, sendFirestoreMessage } from './actions';

async function open() {
  const app = await openStore({ signedIn: true });
  await app.dispatch(getProfile());
  // Reads the cloud anew at each call, so a room created later in a test is seen, too.
  const rooms = () => app.market.cloud.all('room-users').map(({ data }) => data);
  // The room whose id ends in `rina` is the one that `buyerWrites('rina', …)` fills.
  const roomId = String(rooms().find(({ roomId: id }) => String(id).endsWith('rina'))?.roomId);
  const showRoom = (item: { roomId?: string; title: string }) =>
    openView(
      app.store,
      <DirectChatRoom route={{ key: 'direct', name: 'inbox-chat', params: { item } }} />,
    );
  return { ...app, rooms, roomId, showRoom, state: () => app.store.getState().CoreChat };
}

/**
 * Gives the messages in the order of the list's data, newest first. `getAllByText` throws when
 * there are none, so an empty list needs `queryByText`.
 */
const texts = () => screen.getAllByText(/^Pesan/).map(({ props }) => String(props.children));

test('the ten newest messages show, live, until the room is left', async () => {
  const { market, roomId, showRoom, state } = await open();
  // Puts each message `count` seconds ahead of now, which fixes their order by time even though
  // the loop writes them at nearly the same moment.
  const write = (count: number) =>
    market.act.buyerWrites('rina', {
      message: `Pesan ${count}`,
      timestamp: { $time: new Date(Date.now() + count * 1000).toISOString() },
    });
  for (let count = 1; count <= 25; count += 1) write(count);
  await showRoom({ roomId, title: 'Rina' });
  await screen.findByText('Pesan 25');
  // Ten of the 25 are left by the feed's limit: index 0 gives 25 and index 9 gives 16.
  expect(texts()).toEqual(Array.from({ length: 10 }, (_, index) => `Pesan ${25 - index}`));
  write(26);
  await screen.findByText('Pesan 26');
  // Number 26 pushes out the oldest of the ten, so the list now runs from 26 to 17.
  expect(texts()).not.toContain('Pesan 16');

  await screen.unmount();
  // Leaving keeps the ten messages in the store.
  expect(state()).toMatchObject({ roomConversation: {}, lastMessage: { length: 10 } });
  const left = state();
  write(27);
  await settle(100);
  // `toBe` compares the object itself: a feed still running would have put a new slice state in
  // its place.
  expect(state()).toBe(left);

  // Nobody reads there what belongs to the room before.
  await showRoom({ title: 'Sinar' });
  await screen.findByText('Sinar');
  expect(screen.queryByText(/^Pesan/)).toBeNull();
  // Without a `roomId` the messages are reset and no lookup starts, so nothing is loading either.
  expect(state()).toMatchObject({ lastMessage: [], isLoadingLastMessage: false });
});

const PRODUCT = { image: '', name: 'Kertas A4', price: 150_000 };
/**
 * The stored form of an enciphered message. The same one serves two rows below: without a key it
 * shows as stored, with a key that doesn't fit it shows the error text.
 */
const SEALED = { message: 'c2FuZGk=', decipher: { iv: 'aXY=', tag: 'dGFn' } };

// A row holds the end of the test's name, the message's fields, the private key in hex and the
// texts that must be on screen.
test.each<[string, Partial<ChatMessage>, string | null, string[]]>([
  ['without a writer is the seller’s', { message: 'Baik' }, null, ['Toko Sari', 'Baik']],
  ['of the buyer', { userId: 'buyer', message: 'Halo', type: 'x' }, null, ['Rina', 'Halo']],
  ['stays as stored until the key is there', SEALED, null, ['c2FuZGk=']],
  ['that can’t be read says so', SEALED, 'ab'.repeat(32), ['Error during decryption']],
  [
    'about a product',
    { type: 'detail_product', message: JSON.stringify([{ product: PRODUCT, message: 'Ada?' }]) },
    null,
    ['Kertas A4', 'Rp150.000', 'Ada?'],
  ],
  ['about no readable product', { type: 'detail_product', message: '[]' }, null, ['[]']],
])('a message %s', async (_, message, privateKey, texts) => {
  const { store } = await open();
  const user = { seller: { _id: 'seller', name: 'Toko Sari' } };
  const item = { id: 'm', ...message };
  await openView(store, <CardItemChat {...{ item, user, privateKey }} otherUserName="Rina" />);
  // `texts` is the row's list here, not the helper above. The search waits, as a deciphered text
  // may come after the first render.
  for (const text of texts) expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('a picture opens over the whole screen', async () => {
  const { store } = await open();
  // It has no `userId` and the user no seller, so it counts as the seller's own, with an empty
  // name line.
  const item = { id: 'm', type: 'image', image: 'https://files.example/foto.png' };
  await openView(
    store,
    <CardItemChat item={item} user={{}} privateKey={null} otherUserName="Rina" />,
  );
  await pressButton('Lihat gambar');
  expect(screen.getByLabelText('Lihat media')).toBeOnTheScreen();
});

test('a message is sent as from the other room, whose sends count here, too', async () => {
  const { market, dispatch, rooms, state } = await open();
  // Both calls below get this one callback, so its record also shows their order: the room's
  // success, then the send's error.
  const callback = jest.fn();
  const members = ['seller-majujaya', 'buyer-new'];
  await dispatch(createRoomUser('private:new', members, 'Halo', callback));
  expect(rooms()).toContainEqual(
    expect.objectContaining({ roomId: 'private:new', userId: members, lastMessage: 'Halo' }),
  );

  // The place of a conversation that exists is paired with a room id that doesn't, which makes the
  // send fail.
  const { id } = market.cloud.all('room-conversation')[0] ?? {};
  const message: OutgoingChatMessage = {
    room: { roomId: 'private:none', messageCollectionId: id },
    message: 'Halo',
    receiverId: 'buyer-new',
    user: { id: 'seller-majujaya' },
    products: null,
    image: null,
    document: null,
    location: null,
    replyQuote: null,
  };
  await dispatch(sendFirestoreMessage(message, callback));
  expect(callback.mock.calls.map(([result]) => String(result))).toEqual(['success', 'error']);
  expect(state()).toMatchObject({
    isLoadingSendMessage: false,
    errorMessageSendMessage: 'Conversation not found',
  });
  // The request went out before the failure. The receiver's role and `encryptable` aren't in the
  // message above; the sender adds them.
  expect(market.control.requests('/chat-core/send-message')[0]?.body).toMatchObject({
    receiver: { id: 'buyer-new', role: 'buyer' },
    encryptable: true,
  });
  // The other room's success is the very action this slice listens to, so it clears the error left
  // by the failed send.
  dispatch(MAIN_SEND.success({ data: {} }));
  expect(state().errorMessageSendMessage).toBe('');
});
