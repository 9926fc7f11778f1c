/*
 * Puts the cursor or a selection into a number, presses keys and compares the text and cursor with
 * what the table in KEYS expects. A separate first step does the same for a cash amount, where
 * taps move the selection.
 */
import { equal } from 'node:assert/strict';
import { FIELDS, KEYS, marksIn } from '../../keys.ts';
import { fault } from '../faults.ts';
import { controls, later, press, pressField, see, signIn, type } from '../hands.ts';
import { choose, markedText, pressKey } from '../keyboard.ts';

/** Types amid the digits of amounts and other numbers. */
export async function road() {
  await signIn();
  await retypeCash();
  for (const [name, from, keys, to] of KEYS) {
    const { screen, params, first } = FIELDS[name];
    // Rows for the same screen go on in the form that is already open.
    if (controls().screen() !== screen) {
      controls().open(screen, params);
      for (const button of first) await press(button);
    }
    const { text, start, end } = marksIn(from);
    await type(name, text);
    choose(start, end);
    await later(300);
    for (const key of keys) {
      pressKey(key);
      await later(100);
    }
    const became = markedText();
    if (became !== to) fault(`${name}: ${keys.join(' ')} made ${became} of ${from}, not ${to}`);
  }
}

/** The first tap selects the amount; the next ones, left of it, lead behind its last digit. */
async function retypeCash() {
  controls().open('konfirmasi-cash', { totalTransaksi: 20_000 });
  await pressField('Uang Diterima');
  for (const key of '27500') pressKey(key);
  await later(300);
  // This is the change: 27,500 received less the total of 20,000.
  await see('Rp7.500');
  await pressField('Uang Diterima');
  // The cursor is put at the very front, yet Backspace must take the last digit, so 27500 becomes
  // 2750.
  choose(0, 0);
  await later(300);
  pressKey('Backspace');
  await later(300);
  equal(markedText(), 'Rp2.750|');
}
