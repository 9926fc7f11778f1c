/*
 * Fills the state as one seller, signs out and in again, and compares with the state taken at the
 * start. The link is set after the sign-out and before the sign-in, the moment at which it has to
 * survive.
 */
import { LOGIN_STATE } from '../core/session/actions';
import { setInfoUserData, setLogoutSuccess } from '../core/session/profile';
import { GET_TRANSACTION_SUMMARY } from '../features/orders/actionTypes';
import { setInitialUrl } from '../features/registration/actions';
import { openStore } from '../testing/openStore';

test('a new sign-in finds nothing of the former seller, but the link that waits for it', async () => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  const { transaction, infoUser } = state();
  const data = [{ type_id: 1, children: [{ status_id: 2, count: 7 }] }];
  dispatch(GET_TRANSACTION_SUMMARY.success({ data }));
  dispatch(setInfoUserData('hasPostpaid', true));
  // Makes sure the state really changed; otherwise the comparison after the sign-in would prove
  // nothing.
  expect(state().transaction).not.toEqual(transaction);

  dispatch(setLogoutSuccess());
  dispatch(setInitialUrl('vornaseller://loan-available'));
  dispatch(LOGIN_STATE.SUCCESS({ token: market.signIn() }));
  expect(state()).toMatchObject({ transaction, bankAccountReducer: transaction, infoUser });
  expect(state().register.initialUrl).toBe('vornaseller://loan-available');
});
