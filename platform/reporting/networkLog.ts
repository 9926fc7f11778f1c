/*
 * Keeps a list of the latest requests in memory and tells its watchers of every change. A request
 * enters the list when it begins, without headers or bodies; the id it gets then is used to fill
 * in the answer, whose contents first pass through hideSecrets. That function walks the value and
 * builds a new one, so what the app sends or receives is left as it is.
 */
import { listeners } from '../listeners';
import { SECRET_NAME } from '../storage/secrets';

export type LoggedRequest = {
  id: number;
  method: string;
  address: string;
  startedAt: number;
  /** Missing while the answer is awaited. */
  ms?: number;
  /** 0 when no answer came. */
  status?: number;
  sent: { headers: unknown; body: unknown };
  received?: unknown;
};

const KEPT = 200;

let requests: readonly LoggedRequest[] = [];
let count = 0;
const watchers = listeners();

function setRequests(next: readonly LoggedRequest[]) {
  // The list is replaced and never changed in place, so a watcher can tell a new one by comparing
  // references.
  requests = next;
  watchers.notify();
}

/** The developer's record of the app's requests, newest first. It never holds a secret. */
export const networkLog = {
  requests: () => requests,
  watch: watchers.add,
  begin(request: Pick<LoggedRequest, 'method' | 'address'>): number {
    const id = ++count;
    const sent = { headers: undefined, body: undefined };
    // The newest stands in front, so the cut drops the oldest: the 201st request pushes out the
    // first.
    setRequests([{ ...request, id, startedAt: Date.now(), sent }, ...requests].slice(0, KEPT));
    return id;
  },
  end(id: number, { status, sent, received }: Pick<LoggedRequest, 'status' | 'sent' | 'received'>) {
    setRequests(
      requests.map((request) => {
        // When the request was cleared or has dropped out, no id matches and its answer is not
        // kept.
        if (request.id !== id) return request;
        const ms = Date.now() - request.startedAt;
        return { ...request, ms, status, sent: hideSecrets(sent), received: hideSecrets(received) };
      }),
    );
  },
  clear: () => setRequests([]),
};

/** A copy for showing: of secrets and files only the names. */
export function hideSecrets<Value>(value: Value): Value {
  // The type is only a promise to the caller: JSON text given as a string comes back as an object
  // or array.
  return copy(value, 0) as Value;
}

function copy(value: unknown, depth: number): unknown {
  if (typeof value === 'string') return textOf(value, depth);
  if (typeof value !== 'object' || value === null) return value;
  // Ends the walk through an object that contains itself.
  if (depth > 20) return '…';
  if (Array.isArray(value)) return value.map((item) => copy(item, depth + 1));
  if (typeof FormData !== 'undefined' && value instanceof FormData) return formOf(value);
  if (typeof Blob !== 'undefined' && value instanceof Blob) return '(file)';
  // The name is tested before the value is looked at, so a whole object under a secret name
  // becomes '***'.
  const fields = Object.entries(value).map(([name, field]) => [
    name,
    SECRET_NAME.test(name) ? '***' : copy(field, depth + 1),
  ]);
  return Object.fromEntries(fields);
}

/** A body is sent as JSON text. */
function textOf(text: string, depth: number): unknown {
  // Only text that starts with { or [ is parsed, so '12' stays text and doesn't become a number.
  if (!/^\s*[[{]/.test(text)) return text;
  try {
    return copy(JSON.parse(text), depth + 1);
  } catch {
    return text;
  }
}

function formOf(form: FormData): unknown {
  const fields: Record<string, unknown> = {};
  // The phone's form knows its parts by another name.
  const parts: [string, unknown][] =
    'getParts' in form
      ? (form as unknown as PhoneForm).getParts().map((part) => [part.fieldName, part.string])
      : [...form.entries()];
  for (const [name, value] of parts) {
    if (SECRET_NAME.test(name)) fields[name] = '***';
    else fields[name] = typeof value === 'string' ? value : '(file)';
  }
  return fields;
}

type PhoneForm = { getParts: () => { fieldName: string; string?: string }[] };
