import type { Context } from 'hono';
import { Refusal } from './reply.ts';

type Kinds = {
  text: string;
  number: number;
  boolean: boolean;
  list: unknown[];
  /** A form's field that may be sent several times. */
  texts: string[];
  record: Record<string, unknown>;
  file: File;
  files: File[];
};
type Kind = keyof Kinds;
type Wanted = Kind | `${Kind}?`;
type Value<W extends Wanted> = W extends `${infer K extends Kind}?`
  ? Kinds[K] | undefined
  : W extends Kind
    ? Kinds[W]
    : never;

export type Fields = Record<string, unknown>;

/** The body's fields, whether it came as JSON or as a form; a name sent twice gives a list. */
export async function fields(c: Context): Promise<Fields> {
  const type = c.req.header('content-type') ?? '';
  try {
    if (/multipart|urlencoded/.test(type)) return await c.req.parseBody({ all: true });
    const body: unknown = await c.req.json();
    return body !== null && typeof body === 'object' ? (body as Fields) : {};
  } catch {
    return {};
  }
}

/**
 * The named fields of the body, checked as the marketplace checks them.
 *
 *     const { email, note } = await input(c, { email: 'text', note: 'text?' });
 */
export async function input<Shape extends Record<string, Wanted>>(
  c: Context,
  shape: Shape,
): Promise<{ [Name in keyof Shape]: Value<Shape[Name]> }> {
  const body = await fields(c);
  const checked = Object.entries(shape).map(([name, wanted]) => [name, check(name, wanted, body)]);
  return Object.fromEntries(checked);
}

function check(name: string, wanted: Wanted, body: Fields) {
  const sent = body[name];
  if (sent === undefined || sent === null || sent === '') {
    if (wanted.endsWith('?')) return undefined;
    throw new Refusal(`${name} wajib diisi`);
  }
  const value = read(wanted.replace('?', '') as Kind, sent);
  if (value === undefined) throw new Refusal(`${name} tidak sesuai`);
  return value;
}

/** Forms carry everything but files as text. */
function read(kind: Kind, sent: unknown): unknown {
  switch (kind) {
    case 'text':
      return typeof sent === 'string' ? sent : undefined;
    case 'number':
      return typeof sent !== 'boolean' && Number.isFinite(Number(sent)) ? Number(sent) : undefined;
    case 'boolean':
      return ({ true: true, false: false, 1: true, 0: false } as Fields)[String(sent)];
    case 'list':
      return Array.isArray(sent) ? sent : undefined;
    case 'texts':
      return [sent].flat().every((one) => typeof one === 'string') ? [sent].flat() : undefined;
    case 'record':
      return typeof sent === 'object' && !Array.isArray(sent) ? sent : undefined;
    case 'files':
      return [sent].flat().every(isFile) ? [sent].flat() : undefined;
    case 'file':
      return isFile(sent) ? sent : undefined;
  }
}

export function isFile(value: unknown): value is File {
  return value !== null && typeof value === 'object' && 'arrayBuffer' in value;
}
