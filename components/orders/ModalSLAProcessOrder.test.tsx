/*
 * Follows the notice through a whole app against a simulated marketplace: dismissed, refused,
 * acknowledged, and then gone for good. Each step starts from the state the one before has left,
 * so their order matters.
 */
import { useState } from 'react';
import { screenCode } from '../../core/navigation/screenCode';
import { pressBackdrop } from '../../testing/gestures';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';
import { ButtonMain } from '../buttons/ButtonMain';
import { ModalSLAProcessOrder } from './ModalSLAProcessOrder';

const TITLE = 'Proses Pesanan Maks. 6x24 Jam';

/** A list that is built again. */
function List() {
  // A new number changes the notice's key, so React drops the old one and mounts another with
  // fresh state, as a new visit would.
  const [visit, setVisit] = useState(0);
  return (
    <>
      <ButtonMain title="Buka lagi" onPress={() => setVisit(visit + 1)} />
      <ModalSLAProcessOrder key={visit} />
    </>
  );
}

test('the notice comes back until the seller has acknowledged it', async () => {
  screenCode.know({ help: async () => List });
  const app = await openApp('help', { signedIn: true });
  const { seller } = app.market.account().user;
  await app.waitFor(TITLE);
  await pressBackdrop();
  await app.waitUntilGone(TITLE);

  await app.press('Buka lagi');
  await app.waitFor(TITLE);
  const path = '/seller/profile/flagging';
  // Refuses just once: the first press fails and has to leave the notice open, the second goes
  // through.
  app.market.control.route({ method: 'PUT', path, refuse: 'Server penuh', times: 1 });
  await app.press('Saya Mengerti');
  await app.waitFor('Server penuh');
  expect(app.sees(TITLE)).toBe(true);
  await app.press('Saya Mengerti');
  await app.waitUntilGone(TITLE);
  expect(seller?.flagging).toContain('sla_process_order');

  await app.press('Buka lagi');
  // Longer than the 500 ms the notice waits before it shows; checked sooner, its absence would
  // prove nothing.
  await settle(1000);
  expect(app.sees(TITLE)).toBe(false);
});
