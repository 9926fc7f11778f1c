/*
 * Keeps the entry for new serial numbers and turns it into a request with one item per number.
 * Changes to the entry's fields go through `enter`, which derives the error texts and the save
 * button's state from the merged entry, so they can't drift apart. Switching between one number
 * and a range, or closing the sheet, starts a fresh entry. Saving compares entry objects after the
 * reply, so a late answer leaves a newer form alone.
 */
import { analyticsLog } from '../../../core/reporting/analytics';
import { isAnswered } from '../../../core/state/outcome';
import { formatNsfp } from '../../../foundation/numbers';
import { digitsOf } from '../../../foundation/text';
import { addNumbers } from '../changes/numbers';
import { showOutcome } from './showOutcome';
import { noNumbers, type NewNsfp, type TaxScreenTools } from './state';

/**
 * Counts the separators too: 15 characters for 13 digits.
 */
const COMPLETE = '000-00.00000000'.length;
const TOO_SHORT = 'Jumlah karakter tidak sesuai. Pastikan Anda memasukkan 13 Digit NSFP.';
const WRONG_ORDER = 'Nomor akhir harus lebih besar dari nomor awal. Periksa kembali data Anda.';
/** Each number is written out in the request. */
const MOST = 10_000;

/** How many numbers the range holds; one when it has no end. */
export function countOf({ startNumber, endNumber }: NewNsfp): number {
  // From 0000000000001 to 0000000010000 is 10000 - 1 + 1 = 10,000. Thirteen digits stay within the
  // integers a number holds exactly.
  return Number(digitsOf(endNumber || startNumber)) - Number(digitsOf(startNumber)) + 1;
}

const say = (errorStartNumber: string, errorEndNumber: string) => ({
  errorStartNumber,
  errorEndNumber,
});

function errorsOf(entry: NewNsfp) {
  const { startNumber, endNumber } = entry;
  // An incomplete start is reported before an incomplete end. A number not yet entered gives no
  // message; `isReady` is what keeps the button off then.
  if (startNumber && startNumber.length < COMPLETE) return say(TOO_SHORT, '');
  if (endNumber && endNumber.length < COMPLETE) return say('', TOO_SHORT);
  if (!startNumber || !endNumber) return say('', '');
  // Equal numbers count as 1 and reversed ones as 0 or less, so a range needs at least two.
  if (countOf(entry) < 2) return say('', WRONG_ORDER);
  return say('', countOf(entry) > MOST ? 'Maksimum 10.000 nomor.' : '');
}

function isReady({ startNumber, endNumber, isChecked, errorEndNumber }: NewNsfp, mode: number) {
  // For a single number the start stands in for the end, so the missing end doesn't block saving.
  const last = mode === 0 ? startNumber : endNumber;
  return (
    startNumber.length === COMPLETE && last.length === COMPLETE && isChecked && !errorEndNumber
  );
}

function bodyOf(entry: NewNsfp) {
  const first = digitsOf(entry.startNumber);
  const issuance_date = entry.date.toISOString();
  // Adding drops the leading zeros and the padding restores them: 0000000000001 plus index 9
  // becomes 0000000000010.
  const nsfp = Array.from({ length: countOf(entry) }, (_, index) => ({
    issuance_date,
    serial_number: String(Number(first) + index).padStart(first.length, '0'),
  }));
  return { nsfp };
}

/** The sheet for new serial numbers. `onAdded` follows when they are stored. */
export function newNumbers({ view, dispatch }: TaxScreenTools, onAdded: () => void) {
  function enter(change: Partial<NewNsfp>) {
    const entry = { ...view.get().newNsfp, ...change };
    // The errors are spread last to replace the old ones, and `isReady` must see these new ones.
    const newNsfp = { ...entry, ...errorsOf(entry) };
    view.set({ newNsfp, disabledNewNsfp: !isReady(newNsfp, view.get().routeIndex) });
  }

  function handleChangeRouteIndex(routeIndex: number) {
    view.set({ routeIndex, newNsfp: noNumbers(), disabledNewNsfp: true });
  }

  function handleCloseModalAdd() {
    view.set({ modalAdd: false, showConfirmAddNsfp: false, showDatePicker: false });
    handleChangeRouteIndex(0);
  }

  return {
    handleChangeRouteIndex,
    handleCloseModalAdd,
    setStartNumber: (text: string) => enter({ startNumber: formatNsfp(text) }),
    setEndNumber: (text: string) => enter({ endNumber: formatNsfp(text) }),
    setNsfpCheckbox: (isChecked: boolean) => enter({ isChecked }),
    toggleDatePicker() {
      const { newNsfp, showDatePicker } = view.get();
      // The picker works on a copy, `newDate`; the entry's date changes only in `setNsfpDate`.
      view.set({ newDate: newNsfp.date, showDatePicker: !showDatePicker });
    },
    setNewDate: (newDate: Date) => view.set({ newDate }),
    setNsfpDate() {
      enter({ date: view.get().newDate });
      view.set({ showDatePicker: false });
    },
    async handleSaveAddNsfp() {
      const { newNsfp } = view.get();
      void analyticsLog('lanjutkan_tambah_nsfp');
      // Corrections keep the `draft`, so a retry from the same form carries the same one.
      const outcome = await dispatch(addNumbers(bodyOf(newNsfp), newNsfp.draft));
      if (outcome.end === 'outdated') return;
      // The seller may have closed the sheet meanwhile and started over.
      if (view.get().newNsfp === newNsfp) {
        // When `isAnswered` is false neither branch runs, and the confirmation stays open for
        // another press.
        if (outcome.ok) handleCloseModalAdd();
        // What was refused can be corrected.
        else if (isAnswered(outcome)) view.set({ showConfirmAddNsfp: false });
      }
      showOutcome(
        outcome,
        (outcome.ok && outcome.reply.data?.message) || 'NSFP berhasil ditambahkan',
      );
      if (outcome.ok) onAdded();
    },
  };
}
