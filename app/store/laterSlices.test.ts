/*
 * Plays the same actions to two stores and expects equal states: one gets the seller slices after
 * the actions, the other before them. addSlices reaches the store that was created last, so the
 * order of the calls decides which one is filled. A sign-in among the actions empties what is
 * remembered, and one more follows after the catching up.
 */
import { LOGIN_STATE } from '../../core/session/actions';
import { setInfoUserData } from '../../core/session/profile';
import { GET_TRANSACTION_SUMMARY } from '../../features/orders/actionTypes';
import { sellerSlices } from '../sellerSlices';
import { addSlices } from './laterSlices';
import { createStore } from './store';

const summaryOf = (count: number) =>
  GET_TRANSACTION_SUMMARY.success({ data: [{ type_id: 1, children: [{ status_id: 2, count }] }] });

test('slices that come late are where they would have been from the beginning', async () => {
  const [early, late] = [createStore(), createStore()].map(({ store }) => store);
  if (!early || !late) throw new Error('No store');
  const happens = [
    summaryOf(3),
    LOGIN_STATE.SUCCESS({ token: 'of-another-seller' }),
    summaryOf(7),
    setInfoUserData('hasPostpaid', true),
  ];
  for (const action of happens) late.dispatch(action);
  const before = late.getState();
  // The newest store is the app's own.
  addSlices(sellerSlices);
  expect(late.getState()).toMatchObject(before);

  const whole = createStore().store;
  addSlices(sellerSlices);
  for (const action of happens) whole.dispatch(action);
  expect(late.getState()).toEqual(whole.getState());
  // Two stores without a summary would be equal as well, so this proves that the replay reached
  // the slice.
  expect(whole.getState().transaction.summary).toBeDefined();

  whole.dispatch(LOGIN_STATE.SUCCESS({ token: 'of-the-next' }));
  late.dispatch(LOGIN_STATE.SUCCESS({ token: 'of-the-next' }));
  expect(late.getState()).toEqual(whole.getState());
});
