/*
 * Checks the marketplace's late drop: the app gives up unanswered first, and the change is stored
 * afterwards.
 */
import { ask } from '../core/state/send';
import { PROFILE } from '../services/profile';
import { openStore } from './openStore';
import { fakeClock, settle } from './time';

test("a late change comes some seconds after the app's time-out", async () => {
  fakeClock();
  const { market } = await openStore({ signedIn: true });
  const path = '/seller/profile/flagging';
  market.control.route({ method: 'PUT', path, drop: 'late', times: 1 });
  const isStored = () => market.account().user.seller?.flagging?.includes('seen');

  // Not awaited yet: the request ends only as the faked clock moves on. After 10 seconds nothing
  // is stored, after 15 it is.
  const outcome = ask(() => PROFILE.putProfileFlagging({ flagging: 'seen' }));
  await settle(10_000);
  expect((await outcome).end).toBe('unanswered');
  expect(isStored()).toBe(false);
  await settle(5000);
  expect(isStored()).toBe(true);
});
