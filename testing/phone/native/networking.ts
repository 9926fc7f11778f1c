/*
 * Plays React Native's networking and blob modules against the market, which answers in place of a
 * server. A request is brought to one form for both platforms, its body is turned into text, bytes
 * or form parts, and the answer goes back to the app as events that carry the request's id. Blobs
 * live in one map by id, shared by request bodies, received answers and blobs that the app builds
 * itself. A failure on the way ends the request with an error event instead of a thrown error.
 */
import { isAndroid } from '../device.ts';
import { emit } from '../events.ts';
import { fault } from '../faults.ts';
import { follow, market, type Part } from '../market.ts';
import { bytesAt } from './fileStore.ts';
import { listening, silent } from './silent.ts';

type Pair = [name: string, value: string];
/** Android gets a list, an iPhone a record. */
type Headers = Pair[] | Record<string, string>;
type FormPart = {
  fieldName: string;
  headers: Headers;
  string?: string;
  uri?: string;
  name?: string;
};
/** A request's body, as React Native hands it over. */
type Body = {
  string?: string;
  formData?: FormPart[];
  base64?: string;
  blob?: BlobPart;
  uri?: string;
};
type Request = { method: string; url: string; headers: Headers; data?: Body; responseType: string };

const blobs = new Map<string, Uint8Array>();
type BlobPart = { blobId: string; offset?: number; size?: number };

let stored = 0;

/**
 * The bytes stay in the map until release is called with this id.
 */
export function storeBlob(bytes: Uint8Array) {
  const blobId = `blob-${++stored}`;
  blobs.set(blobId, bytes);
  return blobId;
}

/**
 * Gives a view on the same memory, not a copy. Offset 2 and size 3 give bytes 2 to 4, a size past
 * the end is cut short, and an unknown id gives undefined.
 */
const bytesOf = ({ blobId, offset = 0, size = Infinity }: BlobPart) =>
  blobs.get(blobId)?.subarray(offset, offset + size);

const pairs = (headers: Headers) => (Array.isArray(headers) ? headers : Object.entries(headers));

/**
 * Header names are compared without regard to case, and the first match counts.
 */
const typeIn = (headers: Headers) =>
  pairs(headers).find(([name]) => name.toLowerCase() === 'content-type')?.[1];

function partOf({ fieldName: name, headers, string, uri, name: file }: FormPart): Part {
  // Compared with undefined because an empty text field is still a field.
  if (string !== undefined) return { name, text: string };
  if (!uri) throw new Error('Unrecognized FormData part.');
  const type = typeIn(headers);
  if (!type) throw new Error('Binary FormData part needs a content-type header.');
  const bytes = bytesAt(uri);
  if (!bytes) throw new Error(`Could not retrieve file for uri ${uri}`);
  return { name, bytes, type, file: file ?? '' };
}

function bodyOf({ method, headers, data = {} }: Request) {
  // What is sent with these is left out.
  if (/^(get|head)$/i.test(method)) return undefined;
  // The first kind of body that is present wins, in the order string, base64, blob, uri, form. An
  // empty string counts as a body, an empty base64 doesn't.
  const { string, formData, base64, blob, uri } = data;
  if (string !== undefined) return string;
  if (base64) return Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
  if (blob) return bytesOf(blob);
  if (uri) return bytesAt(uri);
  if (!formData) return undefined;
  const type = typeIn(headers);
  // Android's client refuses a form of any other type; without one it sets its own.
  if (isAndroid && type && !type.startsWith('multipart/')) throw new Error(`multipart != ${type}`);
  return formData.map(partOf);
}

/** What can't be sent reads as a lost connection in the app, so it is noted here. */
function readBody(request: Request) {
  try {
    return bodyOf(request);
  } catch (error) {
    // The error is thrown on after it is noted, so that send can still tell the app that the
    // request failed.
    fault(`the phone couldn't send ${request.method} ${request.url}`, error);
    throw error;
  }
}

const base64 = (bytes: Uint8Array) =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));

/**
 * Text is the fallback: any type but base64 and blob is decoded as UTF-8. For a blob the app gets
 * only a reference, and the bytes stay here.
 */
function received(bytes: Uint8Array, type: string) {
  if (type === 'base64') return base64(bytes);
  if (type !== 'blob') return new TextDecoder().decode(bytes);
  return { blobId: storeBlob(bytes), offset: 0, size: bytes.length };
}

/**
 * The app expects the response first, then the data, then the completion. A plain answer sends all
 * three from one timer; a streamed one sends the response and leaves the rest to follow.
 */
async function send(id: number, request: Request) {
  const { method, url, headers, responseType } = request;
  try {
    const sent = { method, url, headers: pairs(headers), body: readBody(request) };
    const { status, headers: heard, bytes, stream } = await market.receive(sent);
    const end = () => emit('didCompleteNetworkResponse', [id, null, false]);
    setTimeout(() => {
      emit('didReceiveNetworkResponse', [id, status, Object.fromEntries(heard), url]);
      if (stream !== undefined) return;
      emit('didReceiveNetworkData', [id, received(bytes, responseType)]);
      end();
    }, 5);
    if (stream === undefined) return;
    // The response's timer was set earlier with the same delay, so it fires before the first part.
    // A call without a part marks the end of the stream and completes the request.
    follow(stream, (part) =>
      setTimeout(() => {
        if (part) emit('didReceiveNetworkIncrementalData', [id, received(part, 'text'), 0, -1]);
        else end();
      }, 5),
    );
  } catch (error) {
    // An error text in the second place is what tells a failed request from a finished one, where
    // it is null.
    setTimeout(() => emit('didCompleteNetworkResponse', [id, String(error), false]), 5);
  }
}

let lastId = 0;

const common = {
  ...listening,
  abortRequest: silent,
  clearCookies: (answer: (removed: boolean) => void) => answer(false),
};

/**
 * The platforms call it differently: on Android the app chooses the id and passes separate values,
 * on an iPhone it passes one object and is told the id.
 */
export const Networking = isAndroid
  ? {
      ...common,
      sendRequest: (
        method: string,
        url: string,
        id: number,
        headers: Headers,
        data: Body,
        responseType: string,
      ) => void send(id, { method, url, headers, data, responseType }),
    }
  : {
      ...common,
      sendRequest(request: Request, answer: (id: number) => void) {
        const id = ++lastId;
        // The app must know the id before the first event that carries it, so the answer comes
        // before the sending.
        answer(id);
        void send(id, request);
      },
    };

export const BlobModule = {
  ...listening,
  getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }),
  addNetworkingHandler: silent,
  // The app brings the id itself here. Text is encoded as UTF-8, blobs add their slice, and the
  // parts are joined in order: "ab" and a blob of 3 bytes make 5. A blob that isn't in the map
  // adds nothing.
  createFromParts(parts: { type: string; data: string | BlobPart }[], id: string) {
    const bytes = parts.flatMap(({ data }) => [
      ...(typeof data === 'string' ? new TextEncoder().encode(data) : (bytesOf(data) ?? [])),
    ]);
    blobs.set(id, new Uint8Array(bytes));
  },
  release: (id: string) => blobs.delete(id),
};

export const RNCNetInfo = {
  ...listening,
  getCurrentState: async () => ({
    type: 'wifi',
    isConnected: true,
    isInternetReachable: true,
    details: { isConnectionExpensive: false },
  }),
  configure: silent,
};
