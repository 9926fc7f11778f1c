import { isAndroid } from '../device.ts';
import { begin, fault } from '../faults.ts';
import { controls, later, see, seeNo, signIn } from '../hands.ts';
import { market } from '../market.ts';
import { SCREENS, TABS } from '../screens.ts';
import { LOADING } from '../seen.ts';

/** Opens each screen with records of the seller's, and looks for what it alone shows. */
export async function road() {
  await signIn();
  const seller = await market.account();
  const openings = new Map(Object.entries({ ...TABS, ...SCREENS }));
  for (const name of new Set([...openings.keys(), ...controls().screens()])) {
    // iPhones have no tab for loans.
    if (name === 'Pinjaman' && !isAndroid) continue;
    begin(`the screen "${name}"`);
    const opening = openings.get(name);
    const [shows, given] = Array.isArray(opening) ? opening : [opening];
    const params = await given?.(seller);
    if (name in TABS) controls().open('drawer', { screen: name });
    else controls().open(name, params);
    if (shows) await see(shows).catch(fault);
    // What its first answers lead to comes after them.
    await later(500);
    if (!shows) await seeNo(LOADING).catch(fault);
  }
}
