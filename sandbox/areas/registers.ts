/*
 * Builds the same list, detail, add, change and delete routes for several registers of company
 * data, from one table that gives each its fields and method. Changes to most of them go through
 * `propose` or `proposeDeletion`; those with `isFree` are written directly. Files are stored first
 * and replaced by what `keepFile` returns. `entriesOf` hands out the account's own arrays, so the
 * handlers save by changing them. The capital is a single record with two routes of its own.
 */
import { propose, proposeDeletion } from '../approval.ts';
import { keepFile } from '../files.ts';
import { input, isFile } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { contains, notFound, ok, page, type Query } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import type { Registers } from '../seed/registers.ts';
import type { Verified } from '../seed/types.ts';

type Shape = Parameters<typeof input>[1];
type Entry = Verified<Record<string, unknown>>;

/**
 * `rows` serves twice: it picks the account's array and names the list in the reply.
 */
type Resource = {
  rows: keyof Registers;
  fields: Shape;
  change: 'put' | 'patch';
  /** Its changes count at once, and yet its records carry the status of a review. */
  isFree?: boolean;
};

/**
 * The key is the last part of the path, which can differ from the name in `rows`.
 */
const RESOURCES: Record<string, Resource> = {
  shareholders: {
    rows: 'shareholders',
    fields: { name: 'text', percentage: 'number', type: 'number', citizenship: 'number' },
    change: 'put',
  },
  'human-resource': {
    rows: 'human_resources',
    fields: { name: 'text', type: 'number', field: 'text', experience: 'number', resume: 'file' },
    change: 'patch',
  },
  'work-experience': {
    rows: 'work_experiences',
    fields: {
      job_name: 'text',
      employer: 'text',
      job_value: 'number',
      year: 'number',
      evidence: 'file',
    },
    change: 'patch',
    isFree: true,
  },
  'machine-equipment': {
    rows: 'machine_equipments',
    fields: { machinery_name: 'text', amount: 'number', production_year: 'text' },
    change: 'put',
    isFree: true,
  },
  'balance-sheet': {
    rows: 'balance_sheets',
    fields: {
      year: 'text',
      asset: 'number',
      liability: 'number',
      equity: 'number',
      net_turnover: 'number',
    },
    change: 'put',
  },
  'annual-tax': {
    rows: 'annual_taxes',
    fields: { year: 'text', tax_number: 'text', attachment: 'file' },
    change: 'patch',
  },
};

const IN_REVIEW = { approval_status: 1 } as const;
/**
 * The status number is the index, so 1 gives "Direview". The empty text fills index 0, which
 * `shown` doesn't look up.
 */
const STATUS = ['', 'Direview', 'Disetujui', 'Ditolak'];

/**
 * The description is added to a copy, so it never gets into the stored record.
 */
const shown = (entry: Entry) =>
  entry.approval_status ? { ...entry, status_desc: STATUS[entry.approval_status] } : entry;

/** What the seller keeps about the company; the admins look at most of it. */
export function registers(api: Api, market: Marketplace) {
  for (const [name, resource] of Object.entries(RESOURCES))
    addResource(api, market, name, resource);

  api.get('/seller/capital', (c) => ok(c, c.var.account.capital));
  api.put('/seller/capital', async (c) => {
    const sent = await input(c, { authorized_capital: 'number', issued_capital: 'number' });
    // The current record goes in along with the new values, and the result takes its place.
    c.var.account.capital = propose(c.var.account.capital, sent);
    return ok(c, c.var.account.capital, 'Modal berhasil disimpan');
  });
}

function addResource(api: Api, market: Marketplace, name: string, resource: Resource) {
  const { rows, fields, change, isFree } = resource;
  const path = `/seller/${name}`;

  api.get(path, (c) => {
    // Filtering and sorting work on the stored entries; the description is added afterwards.
    const entries = found(entriesOf(c.var.account, rows), c.req.query());
    return ok(c, page(c, rows, entries.map(shown)));
  });

  api.get(`${path}/:id`, (c) => ok(c, shown(entryOf(c.var.account, rows, c.req.param('id')))));

  api.post(path, async (c) => {
    const values = await stored(market, await input(c, fields));
    const _id = crypto.randomUUID();
    // There is no earlier record to propose against, hence the undefined. A free entry takes its
    // values at once and is just given the review status.
    const entry = isFree
      ? { ...values, ...IN_REVIEW }
      : propose<Record<string, unknown>>(undefined, values);
    // Adding at the front keeps the newest first, the order that `found` falls back on.
    entriesOf(c.var.account, rows).unshift({ _id, ...entry });
    return ok(c, null, 'Data berhasil disimpan');
  });

  api.on(change.toUpperCase(), `${path}/:id`, async (c) => {
    // The entry is looked up before the body is read, so an unknown id stores no file.
    const entry = entryOf(c.var.account, rows, c.req.param('id'));
    // A change without a file keeps the stored one.
    const values = await stored(market, await input(c, withoutFiles(fields)));
    // Both branches write into the stored object, so its `_id` and any field not sent remain.
    if (isFree) Object.assign(entry, values, IN_REVIEW);
    else Object.assign(entry, propose(entry, values));
    return ok(c, null, 'Data berhasil diubah');
  });

  api.delete(`${path}/:id`, (c) => {
    const entry = entryOf(c.var.account, rows, c.req.param('id'));
    if (isFree) {
      const entries = entriesOf(c.var.account, rows);
      // The array is the account's own and is changed in place. The entry was just found in it, so
      // the index is never -1, which would remove the last one.
      entries.splice(entries.indexOf(entry), 1);
    } else {
      // The entry stays in the array here; the deletion is only proposed.
      proposeDeletion(entry);
    }
    return ok(c, null, 'Data berhasil dihapus');
  });
}

/**
 * This is the live array and not a copy: adding to it or cutting from it changes the account.
 */
export const entriesOf = ({ registers: own }: Account, rows: keyof Registers) =>
  own[rows] as Entry[];

const entryOf = (account: Account, rows: keyof Registers, id: string): Entry =>
  entriesOf(account, rows).find(({ _id }) => _id === id) ?? notFound('Data');

/** `sort` names a field and its direction: "experience_desc". */
function found(entries: Entry[], { approval_status, keyword, sort = '' }: Query) {
  // "experience_desc" gives the field "experience" and the direction "desc"; other directions sort
  // upwards. Without `sort` the field is empty, no entry has it, and the stable sort keeps the
  // stored order. A status filter that is missing, 0 or not a number lets all entries through.
  const [field = '', direction] = sort.split('_');
  const sign = direction === 'desc' ? -1 : 1;
  return entries
    .filter(
      (entry) => !Number(approval_status) || entry.approval_status === Number(approval_status),
    )
    .filter((entry) => contains(String(entry.name ?? ''), keyword))
    .toSorted((a, b) =>
      // The newest are first already.
      field in a && field in b ? sign * compare(a[field], b[field]) : 0,
    );
}

/**
 * Numeric comparison puts 9 before 10, where plain text order would put 10 first.
 */
const compare = (a: unknown, b: unknown) =>
  String(a).localeCompare(String(b), undefined, { numeric: true });

/**
 * Only the kind "file" becomes optional; the other fields are still required as declared.
 */
const withoutFiles = (fields: Shape): Shape =>
  Object.fromEntries(
    Object.entries(fields).map(([key, kind]) => [key, kind === 'file' ? 'file?' : kind]),
  );

/** The values as records keep them: a file by its address, and nothing that wasn't sent. */
async function stored(market: Marketplace, sent: Record<string, unknown>) {
  // Dropping undefined values matters for changes: `Object.assign` would copy them over the stored
  // ones.
  const given = Object.entries(sent).filter(([, value]) => value !== undefined);
  const values = given.map(async ([key, value]) => [
    key,
    isFile(value) ? await keepFile(market, value) : value,
  ]);
  // The files are kept side by side. If one fails the whole call fails, and the callers stop
  // before they change a record.
  return Object.fromEntries(await Promise.all(values)) as Record<string, unknown>;
}
