/*
 * Checks two things the header decides by itself: whether the suspension notice shows, which
 * depends on both the seller's status in the store and the route's name, and whether there is a
 * back button. Each case opens its own store.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { dispatcher } from '../../core/session/actions';
import { openStore } from '../../testing/openStore';
import { HeaderComponent } from './HeaderComponent';

// Status 5 shows the notice on "companySetting" but not on the other three routes; status 3 shows
// none even there.
test.each([
  ['companySetting', 5, true],
  ['companyProfile', 5, false],
  ['formCompanySdm', 5, false],
  ['register-nib-form', 5, false],
  ['companySetting', 3, false],
])('on "%s" a seller of status %i sees the suspension: %s', async (name, status, isShown) => {
  const { store } = await openStore();
  store.dispatch(dispatcher.profileSuccess({ seller: { status } }));
  await render(
    <Provider store={store}>
      <NavigationRouteContext value={{ key: name, name, params: undefined }}>
        <HeaderComponent title="Judul" />
      </NavigationRouteContext>
    </Provider>,
  );
  expect(screen.queryByText('Akun Perusahaan Anda Telah Disuspend') !== null).toBe(isShown);
});

test('the back button is there only where one can go back', async () => {
  const { store } = await openStore();
  const goBack = jest.fn();
  // The same tree is rendered twice with only the answer of `canGoBack` changed, so the button's
  // appearance can come from nothing else.
  const view = (canGoBack: boolean) => (
    <Provider store={store}>
      <HeaderComponent nav={{ canGoBack: () => canGoBack, goBack }} title="Judul" />
    </Provider>
  );
  await render(view(false));
  expect(screen.queryByRole('button')).toBeNull();
  await screen.rerender(view(true));
  await userEvent.press(screen.getByRole('button', { name: 'Kembali' }));
  expect(goBack).toHaveBeenCalledTimes(1);
});
