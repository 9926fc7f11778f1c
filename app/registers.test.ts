/*
 * Puts six record stores through the same life of a record, without any screen: load, create,
 * update, remove, a refused removal and a reset. The table pairs each store with a body it
 * accepts, and its key completes the address under /seller/. Two smaller tables then pin which
 * message and outcome a store reports for different kinds of answers, from a business code or an
 * HTTP error to a lost connection.
 */
import { annualTaxes } from '../features/finance-records/annualTax/store';
import { balanceSheets } from '../features/finance-records/balance/store';
import { experience } from '../features/registers/experience/store';
import { machines } from '../features/registers/machines/store';
import { shareholders } from '../features/registers/shareholders/store';
import { staff } from '../features/registers/staff/store';
import type { Form } from '../platform/files/form';
import { openStore } from '../testing/openStore';

const file = {
  uri: '/files/seed/berkas.pdf',
  name: 'berkas.pdf',
  type: 'application/pdf',
};
const sheet = { year: '2023', asset: 150, liability: 100, equity: 50, net_turnover: 200 };
const owner = { name: 'Pemilik Uji', percentage: 40, type: 1, citizenship: 1 };
const machine = { machinery_name: 'Bor', amount: 2, production_year: '2020' };
/**
 * Bodies with a file are lists of name and value pairs, in which numbers are written as text;
 * those without a file are plain objects.
 */
const person: Form = [
  ['name', 'Pegawai Uji'],
  ['type', '2'],
  ['field', 'Arsitek'],
  ['experience', '5'],
  ['resume', file],
];
const job: Form = [
  ['job_name', 'Renovasi'],
  ['employer', 'Sekolah'],
  ['job_value', '1000'],
  ['year', '2023'],
  ['evidence', file],
];
const spt: Form = [
  ['year', '2023'],
  ['tax_number', '1'],
  ['attachment', file],
];

/**
 * The key serves as the end of the address, as the title of the test and, further down, to look up
 * a store by name.
 */
const REGISTERS = {
  shareholders: [shareholders, owner],
  'human-resource': [staff, person],
  'work-experience': [experience, job],
  'machine-equipment': [machines, machine],
  'balance-sheet': [balanceSheets, sheet],
  'annual-tax': [annualTaxes, spt],
} as const;

/**
 * Each store takes a body of its own type, so a union of them could not be called with any one
 * body. With `never` as the parameter one shape fits all, at the price of a cast at each call.
 */
type Any = Pick<typeof shareholders, 'load' | 'remove' | 'reset' | 'select' | 'selectRows'> & {
  create: (body: never) => ReturnType<typeof shareholders.create>;
  update: (body: never, id: string) => ReturnType<typeof shareholders.update>;
};

test.each(Object.entries(REGISTERS))(
  '%s: a record is stored once, changed and deleted, and a refusal is told',
  async (name, [store, body]) => {
    const register = store as unknown as Any;
    const { market, dispatch, state } = await openStore({ signedIn: true });
    const path = `/seller/${name}`;
    await dispatch(register.load({}, 'init'));
    // Counted after the first load, because loads and creations go to the same address.
    const before = market.control.requests(path).length;
    // Both calls start before either is answered, like a double tap on the save button. Only one
    // may send a request: with one counted before, two are expected, not three.
    const [first] = await Promise.all([
      dispatch(register.create(body as never)),
      dispatch(register.create(body as never)),
    ]);
    expect(first).toMatchObject({ ok: true });
    expect(market.control.requests(path)).toHaveLength(before + 1);

    // Loads again so that the rows include what was just stored, then takes the first row for the
    // update and the deletion.
    await dispatch(register.load());
    const id = register.selectRows(state())?.[0]?._id ?? '';
    expect(await dispatch(register.update(body as never, id))).toMatchObject({ ok: true });
    expect(await dispatch(register.remove(id))).toMatchObject({ ok: true });

    market.control.route({ method: 'DELETE', path: `${path}/:id`, refuse: 'Tidak boleh' });
    expect(await dispatch(register.remove(id))).toMatchObject({
      ok: false,
      message: 'Tidak boleh',
    });
    expect(register.select(state())).toMatchObject({ isError: true, message: 'Tidak boleh' });
    // `toBe` below compares by reference: a reset clears the error and its message but must leave
    // the very same rows, or everything that reads them would see a change.
    const rows = register.selectRows(state());
    dispatch(register.reset());
    expect(register.select(state())).toMatchObject({ isError: false, message: '', trigger: '' });
    expect(register.selectRows(state())).toBe(rows);
  },
);

// A message alone does not mean failure: code 202 counts as stored and 400 does not, though both
// carry a text that ends up in the state.
test.each([
  [{ refuse: 'Menunggu', code: 202 }, true, 'Menunggu'],
  [{ refuse: 'Nama sudah ada', code: 400 }, false, 'Nama sudah ada'],
  [{ status: 500, refuse: 'Server penuh' }, false, 'Server penuh'],
  [{ drop: true }, false, 'Network Error'],
])('a shareholder whose storing is answered with %j', async (rule, isStored, message) => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  market.control.route({ method: 'POST', path: '/seller/shareholders', ...rule });
  const outcome = await dispatch(shareholders.create(owner));
  expect(outcome.ok).toBe(isStored);
  expect(state().CompanyShareHolder).toMatchObject({ message, isLoading: false });
});

test.each([
  ['work-experience', 'Data ditolak'],
  ['machine-equipment', 'Data ditolak'],
  ['human-resource', 'Nama terlalu panjang'],
] as const)('%s: of a refusal by HTTP status the seller reads "%s"', async (name, message) => {
  const { market, dispatch } = await openStore({ signedIn: true });
  // Takes the place of the whole marketplace, so the answer is an HTTP 422 that holds two
  // different messages, one in `meta` and one in `data`.
  market.app.request = () =>
    Response.json(
      { meta: { code: 422, message: 'Data ditolak' }, data: { message: 'Nama terlalu panjang' } },
      { status: 422 },
    );
  const outcome = await dispatch((REGISTERS[name][0] as unknown as Any).remove('1'));
  // The table shows which one wins: the staff store tells the message in `data`, the other two the
  // one in `meta`.
  expect(outcome).toMatchObject({ ok: false, message });
});
