/*
 * Puts the cases of all areas in the index through one break: the marketplace makes the change,
 * but its answer is dropped.
 */
import { screen } from '@testing-library/react-native';
import * as areas from './index';
import { pressAll } from './lostAnswer';

const CASES = Object.values(areas).flat();
const failures = () => screen.queryAllByText(/Koneksi Anda terputus|Gagal|gagal/).length;

test.each(CASES)('when $name and no answer comes, the screen tells the truth', async (lost) => {
  const { write, open, press, truth } = lost;
  const app = await open();
  const { control } = app.market;
  const sent = () => control.requests(write.path).filter(({ method }) => method === write.method);
  // Counted after opening, so that requests and error texts which were there before aren't blamed
  // on the press.
  const before = { sent: sent().length, failures: failures() };
  control.route({ ...write, drop: 'after', times: 1 });
  await (typeof press === 'function' ? press(app) : pressAll(app, ...press));
  await (typeof truth === 'function' ? truth(app) : app.waitFor(truth));
  // Nothing was changed twice, and nothing says that it failed.
  expect(sent()).toHaveLength(before.sent + 1);
  expect(failures()).toBeLessThanOrEqual(before.failures);
});
