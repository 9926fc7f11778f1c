import { act } from '@testing-library/react-native';
import { endSession } from '../../core/session/signIn';
import { changeAppState } from '../../platform/app/appState';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';

const become = (activity: 'active' | 'background') => act(async () => changeAppState(activity));

test('the chat is told when the seller comes and goes', async () => {
  const app = await openApp('help', { signedIn: true });
  const sent = () =>
    app.market.control
      .requests()
      .flatMap(({ path }) => path.split('/chat-core/presence/').slice(1))
      .join(' ');
  expect(sent()).toBe('im-coming');
  await become('background');
  expect(sent()).toBe('im-coming see-you');
  await become('active');
  expect(sent()).toBe('im-coming see-you im-coming im-coming');

  await act(async () => app.store.dispatch(endSession()));
  await settle(1000);
  await become('background');
  await become('active');
  expect(sent()).toBe('im-coming see-you im-coming im-coming see-you');
});
