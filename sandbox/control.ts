import type { Context } from 'hono';
import { type Fields, isFile } from './input.ts';
import type { Mail } from './state.ts';

/** What a route does instead of, or before, its usual answer. */
export type Rule = {
  /** "*" for any. */
  method: string;
  /** As the app asks for it, "/seller/profile"; ":id" stands for one segment, "*" for the rest. */
  path: string;
  delayMs?: number;
  /** Refuse with this message. */
  refuse?: string;
  /** The code of the refusal, 400 unless said otherwise. */
  code?: number;
  /** Further fields of the refusal's `meta`. */
  meta?: Record<string, unknown>;
  /** Fail with this HTTP status. */
  status?: number;
  /**
   * Break the connection off: before the work, or after it, so that only the answer is lost. 'late'
   * starts the work some seconds after the app's time-out has ended the request, 'early' some seconds
   * after the break, or `delayMs` after it; 'cut' does it, and lets nothing through from then on, until
   * the rules are cleared.
   */
  drop?: boolean | 'after' | 'late' | 'early' | 'cut';
  /** Do nothing and answer with a page, as a gateway in between does; with `status`, else with 200. */
  page?: boolean | 'record';
  /** Do the work, but answer without `data`. */
  withoutData?: boolean;
  /** Laid over the answer's own `data`: a record's fields take the place of those it names. */
  data?: unknown;
  /** For how many requests it holds; for all when left out. */
  times?: number;
};

type LoggedRequest = {
  method: string;
  path: string;
  query: Record<string, string | undefined>;
  headers: Record<string, string | undefined>;
  body: Fields;
};

export type PushMessage = {
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
};

const SECRET = /password|passphrase|private_?key|token|authorization|cookie|otp|pin$/i;

export function createControl(outbox: () => Mail[], remoteConfig: () => Record<string, string>) {
  let requests: LoggedRequest[] = [];
  let rules: Rule[] = [];
  let pushes: { id: number; message: PushMessage; devices?: readonly string[] }[] = [];
  // Never starts again: a browser keeps asking for what came after the last one it saw.
  let lastPush = 0;

  return {
    /** What was asked, oldest first: everything, or what went to one path, as rules have it. */
    requests: (path?: string) =>
      path === undefined ? requests : requests.filter((request) => matches(path, request.path)),
    clearRequests() {
      requests = [];
    },
    outbox,
    /** A newer rule goes before an older one. */
    route(rule: Rule) {
      rules = [{ ...rule }, ...rules];
    },
    clearRoutes() {
      rules = [];
    },
    remoteConfig,
    setRemoteConfig(values: Record<string, string>) {
      Object.assign(remoteConfig(), values);
    },
    /** To these devices; left out, to every phone and browser. */
    push(message: PushMessage, devices?: readonly string[]) {
      lastPush += 1;
      pushes = [...pushes, { id: lastPush, message, devices }];
    },
    pushesSince: (since: number, device = '') => ({
      messages: pushes
        .filter(({ id, devices }) => id > since && (devices?.includes(device) ?? true))
        .map(({ id, message }) => ({ id, message })),
      last: lastPush,
    }),

    log(c: Context, path: string, body: Fields) {
      const { method } = c.req;
      const query = hideSecrets(c.req.query());
      const headers = hideSecrets(c.req.header());
      requests.push({ method, path, query, headers, body: hideSecrets(body) });
    },
    ruleFor(method: string, path: string) {
      const rule = rules.find(
        (r) => ['*', method].includes(r.method.toUpperCase()) && matches(r.path, path),
      );
      if (rule?.times !== undefined) {
        rule.times -= 1;
        if (rule.times <= 0) rules = rules.filter((other) => other !== rule);
      }
      return rule;
    },
    forget() {
      requests = [];
      rules = [];
      pushes = [];
    },
  };
}

export type Control = ReturnType<typeof createControl>;

function matches(pattern: string, path: string) {
  const asked = path.split('/');
  const wanted = pattern.replace(/^\/api(?=\/)/, '').split('/');
  const open = wanted.at(-1) === '*';
  if (open) wanted.pop();
  return (
    (open ? asked.length > wanted.length : asked.length === wanted.length) &&
    wanted.every((part, index) => part.startsWith(':') || part === asked[index])
  );
}

/** Says that a secret was sent, not which. */
function hideSecrets<Values extends Fields>(values: Values): Values {
  const shown = Object.entries(values).map(([name, value]) => {
    if (SECRET.test(name)) return [name, '***'];
    if (isFile(value)) return [name, { name: value.name, type: value.type, size: value.size }];
    return [name, value];
  });
  return Object.fromEntries(shown);
}
