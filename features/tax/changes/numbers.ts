/*
 * Adds and deletes serial numbers in such a way that a lost answer can be settled by searching the
 * stored ones. Both changes rely on `search` for ids, and not merely for whether the number
 * exists: adding waits for an id that is new, deleting for its own to be gone.
 */
import { dataOf, lookFor } from '../../../core/state/makeSure';
import { ask } from '../../../core/state/send';
import { formatNsfp } from '../../../foundation/numbers';
import { TAX } from '../../../services/tax';
import type { NsfpStatusGroup } from '../../../services/types/tax';
import { ADD_NFSP, DELETE_NSFP } from '../actionTypes';
import { addNsfp, deleteNsfp } from '../nsfp';
import { makeStored, storedLookUp, WHERE, type Ending } from './storedLookUp';

/** The ids of the records that one serial number has. */
const search = (serial_number: string) =>
  lookFor(
    ask(() => TAX.getNsfpList({ status: 'all', keyword: serial_number })),
    (found) => {
      const groups: readonly NsfpStatusGroup[] = found?.nsfpList ?? [];
      // A keyword can match more than the number asked for, so only exact matches are kept, from
      // all groups.
      return groups
        .flatMap(({ items = [] }) => items)
        .filter((one) => one.serial_number === serial_number)
        .map(({ _id }) => _id);
    },
  );

/** `draft` belongs to the form that the numbers were entered in. */
export const addNumbers =
  (body: Parameters<typeof addNsfp>[0], draft: string): Ending<{ message?: string }> =>
  (dispatch) => {
    // They are stored together or not at all.
    const [{ serial_number } = { serial_number: '' }] = body.nsfp;
    // With one number, first and last are the same object and the set keeps it once, so the name
    // shows one number; with three it shows the first and the third.
    const ends = [...new Set([body.nsfp.at(0), body.nsfp.at(-1)])];
    return dispatch(
      makeStored(ADD_NFSP, {
        about: `new nsfp ${draft}`,
        name: `NSFP ${ends.map((end) => formatNsfp(end?.serial_number ?? '')).join(' - ')}`,
        where: WHERE,
        entered: body,
        // With `[a]` before, a later `[a]` proves nothing, while `[a, b]` means that the numbers
        // were stored.
        before: () => dataOf(search(serial_number)),
        sendOnce: () => dispatch(addNsfp(body)),
        find: (before) =>
          dispatch(
            storedLookUp(ADD_NFSP, () =>
              lookFor(search(serial_number), (ids = []) => ids.some((id) => !before.includes(id))),
            ),
          ),
      }),
    );
  };

export const deleteNumber =
  (id: string, serial_number: string): Ending =>
  (dispatch) =>
    dispatch(
      makeStored(DELETE_NSFP, {
        about: `delete nsfp ${id}`,
        name: `NSFP ${formatNsfp(serial_number)}`,
        done: 'dihapus',
        where: WHERE,
        send: () => dispatch(deleteNsfp(id)),
        isDone: () =>
          dispatch(
            storedLookUp(DELETE_NSFP, () =>
              lookFor(search(serial_number), (ids) => !ids?.includes(id)),
            ),
          ),
      }),
    );
