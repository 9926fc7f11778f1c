/*
 * Plays the practice sheet's tours from start to end through the real store, checking both the
 * tips on screen and the flags that reach the seller's account. `open` prepares those flags before
 * the sheet is drawn, and `reopen` closes and opens it again with enough time between for the
 * profile to load.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getProfile } from '../../../core/session/profile';
import { openStore } from '../../../testing/openStore';
import { settle } from '../../../testing/time';
import { ModalSelfShipment } from './ModalSelfShipment';

/**
 * The flags are set on the account first and then loaded into the store, because a tour looks them
 * up at the moment it would start.
 */
async function open(flagging: string[] = []) {
  const { market, store, state } = await openStore({ signedIn: true });
  const { seller } = market.account().user;
  if (seller) seller.flagging = flagging;
  await store.dispatch(getProfile());
  const show = (visible: boolean) => (
    <Provider store={store}>
      <ModalSelfShipment visible={visible} onClose={jest.fn()} />
    </Provider>
  );
  await render(show(true));
  const reopen = async () => {
    await screen.rerender(show(false));
    // 700 ms outlasts the 350 ms after which the closed sheet loads the profile, so the next
    // opening knows the new flags.
    await settle(700);
    await screen.rerender(show(true));
  };
  return { seller, state, reopen };
}

/** Once the tip before has left. */
const press = async (name: string) => userEvent.press(await screen.findByText(name));
const sees = (text: string) => screen.queryByText(text) !== null;

test('a tour that is skipped twice never starts again', async () => {
  const { seller, state, reopen } = await open();
  await press('Lewati');
  // The first skip is just counted. The flag that stops the tour comes with the second one, below.
  expect(state().core.walkthrough.countSelfMethodSkipped).toBe(1);
  expect(seller?.flagging).toEqual([]);
  await reopen();
  await press('Selanjutnya');
  await press('Lewati');
  await waitFor(() => expect(seller?.flagging).toEqual(['s_shpmnt_method']));
  await reopen();
  // A tour starts 350 ms after its step appears. Waiting 500 ms makes its absence mean that it
  // won't start, not that it is still to come.
  await settle(500);
  expect(sees('Lewati')).toBe(false);
});

test('each courier has its own fields and tour, which starts once while the sheet is open', async () => {
  // These two flags silence the tours of the first step and of the courier list, leaving those
  // that a chosen courier starts.
  const { seller } = await open(['s_shpmnt_method', 's_shpmnt_choose']);
  await press('Tidak, saya menggunakan pihak ketiga');
  // This count belongs to the step itself, 1/2 before a courier is chosen; the 1/3 and 1/4 below
  // count tips.
  expect(sees('1/2')).toBe(true);
  await press('J&T');
  await screen.findByText('1/3');
  await press('Selanjutnya');
  await press('Selanjutnya');
  await press('Selesai');
  await waitFor(() => expect(seller?.flagging).toContain('s_shmpnt_pt'));
  await press('Lainnya');
  await screen.findByText('1/4');
  await press('Lewati');
  expect(sees('Cek')).toBe(false);
  expect(sees('Upload Bukti Nomor Resi')).toBe(true);
  // TIKI shares its tour with J&T, and that one has already run, so no 1/3 appears.
  await press('TIKI');
  expect(sees('Cek')).toBe(true);
  expect(sees('1/3')).toBe(false);
  // A second press on the chosen courier clears it, which brings back 1/2 and hides the fields.
  await press('TIKI');
  expect(sees('1/2')).toBe(true);
  expect(sees('Cek')).toBe(false);
});
