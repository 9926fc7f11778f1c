import { lookFor, makeSure } from '../../../core/state/makeSure';
import type { Outcome } from '../../../core/state/outcome';
import { ask } from '../../../core/state/send';
import { formatNsfp } from '../../../foundation/numbers';
import { TAX } from '../../../services/tax';
import type { NsfpRecord, NsfpStatusCount, NsfpStatusGroup } from '../../../services/types/tax';
import { ADD_NFSP, DELETE_NSFP } from '../actionTypes';
import { addNsfp, deleteNsfp } from '../nsfp';
import { storedLookUp, WHERE, type Ending } from './storedLookUp';

/** The records of one serial number. */
const search = async (serial_number: string): Promise<Outcome<NsfpRecord[]>> => {
  const found = await ask(() => TAX.getNsfpList({ status: 'all', keyword: serial_number }));
  if (!found.ok) return found;
  const groups: readonly NsfpStatusGroup[] = found.reply.data?.nsfpList ?? [];
  const records = groups.flatMap(({ items = [] }) => items);
  return {
    ok: true,
    reply: { data: records.filter((one) => one.serial_number === serial_number) },
  };
};

const totalOf = (counts: readonly NsfpStatusCount[] | undefined) =>
  counts?.find(({ status }) => status === 'all')?.count;

export const addNumbers =
  (body: Parameters<typeof addNsfp>[0]): Ending<{ message?: string }> =>
  (dispatch, getState) => {
    const [{ serial_number } = { serial_number: '' }] = body.nsfp;
    const ends = [...new Set([body.nsfp.at(0), body.nsfp.at(-1)])];
    return makeSure({
      about: `new nsfp ${serial_number} ${body.nsfp.length}`,
      name: `NSFP ${ends.map((end) => formatNsfp(end?.serial_number ?? '')).join(' - ')}`,
      where: WHERE,
      send: () => dispatch(addNsfp(body)),
      before: () => totalOf(getState().tax.status.data),
      lookUp: (total) =>
        dispatch(
          storedLookUp(ADD_NFSP, async () => {
            // A number that was there before is refused, and found all the same.
            const grown = await lookFor(
              ask(TAX.getStatus),
              (counts) => total === undefined || totalOf(counts) !== total,
            );
            return grown.ok ? lookFor(search(serial_number), (found) => !!found?.length) : grown;
          }),
        ),
    });
  };

export const deleteNumber =
  (id: string, serial_number: string): Ending =>
  (dispatch) =>
    makeSure({
      about: `delete nsfp ${id}`,
      name: `NSFP ${formatNsfp(serial_number)}`,
      done: 'dihapus',
      where: WHERE,
      send: () => dispatch(deleteNsfp(id)),
      lookUp: () =>
        dispatch(
          storedLookUp(DELETE_NSFP, () =>
            lookFor(search(serial_number), (found) => !found?.some(({ _id }) => _id === id)),
          ),
        ),
      isRefusedWhenDone: true,
    });
