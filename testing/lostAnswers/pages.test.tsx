/*
 * Runs the gathered cases against a server that answers their write with a page, and demands that
 * success does not show. Each case opens the app, sets up that answer, presses and then looks for
 * its truth, which must fail.
 */
import { settle } from '../time';
import * as areas from './index';
import { pressAll } from './lostAnswer';

const CASES = Object.values(areas).flat();

// A gateway answers so during maintenance, a hotel's network before the login.
test.each(CASES)(
  'a page with status 200 is no answer: it never reads as if $name',
  async (lost) => {
    const { write, open, press, truth } = lost;
    const app = await open();
    const { control } = app.market;
    // Drops the requests that open made, so the check at the end sees those sent after it.
    control.clearRequests();
    control.route({ ...write, page: true });
    // Press and truth share one promise, so a failure in either rejects it.
    async function change() {
      await (typeof press === 'function' ? press(app) : pressAll(app, ...press));
      await settle(1000);
      await (typeof truth === 'function' ? truth(app) : app.waitFor(truth));
    }
    await expect(change()).rejects.toThrow();
    // A press that failed before sending would reject as well, so this proves that the write went
    // out. The method is compared because one path can serve several.
    const sent = control.requests(write.path).filter(({ method }) => method === write.method);
    expect(sent).not.toHaveLength(0);
  },
);
