import { runInNewContext } from 'node:vm';
import { openApp } from '../../../testing/openApp';
import { LiveChatJS } from './LiveChatJS';

test.each([true, false])('the screen opens, signed in or not: %s', async (signedIn) => {
  const app = await openApp('live-chat', { signedIn });
  expect(app.sees('Live Chat')).toBe(true);
});

/**
 * The match ends at the first closing tag, so an unescaped one in the settings would cut the
 * script short.
 */
const [, script = ''] = /<script>([^]*?)<\/script>/.exec(LiveChatJS) ?? [];

function openPage(window: Record<string, unknown>) {
  const added: { src?: string; onload?: () => void }[] = [];
  const document = {
    createElement: () => ({}),
    body: { appendChild: (element: object) => added.push(element) },
  };
  runInNewContext(script, { window, document });
  return added;
}

test('the page loads the service’s script unless it is there, then starts the widget', () => {
  const init = jest.fn();
  openPage({ agents: { init } });
  expect(init).toHaveBeenCalledWith(
    expect.objectContaining({ baseUrl: 'https://agents.example', buttonId: '</script>' }),
  );

  const later: Record<string, unknown> = {};
  const [added] = openPage(later);
  expect(added?.src).toBe('https://agents.example/5.0.js');
  // The object must be there before `onload` runs, because `start` looks it up in the window only
  // then.
  later.agents = { init };
  added?.onload?.();
  expect(init).toHaveBeenLastCalledWith(expect.objectContaining({ baseUrl: null }));
});
