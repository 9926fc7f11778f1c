import { follow, market, type Received } from '../market.ts';
import { expoModule, SharedObject } from './expo.ts';
import { bytesIn } from './fileStore.ts';
import { storeBlob } from './networking.ts';

const GONE = new TextEncoder().encode('File not found');

/** It takes an address for a path: a file with a blank in its name is never found. */
function readFile(url: string): Received {
  const bytes = bytesIn(url.replace('file://', ''));
  return { status: bytes ? 200 : 404, headers: [], bytes: bytes ?? GONE };
}

/** Expo's own response extends it, and has getters of its own for some of these. */
class NativeResponse extends SharedObject {
  answer: Received = { status: -1, headers: [], bytes: new Uint8Array() };
  address = '';

  get url() {
    return this.address;
  }
  get redirected() {
    return false;
  }
  get statusText() {
    return '';
  }
  get status() {
    return this.answer.status;
  }
  get _rawHeaders() {
    return this.answer.headers;
  }
  async arrayBuffer() {
    return new Uint8Array(this.answer.bytes).buffer;
  }
  async text() {
    return new TextDecoder().decode(this.answer.bytes);
  }
  async startStreaming() {
    const { stream, bytes } = this.answer;
    if (stream === undefined) return bytes;
    follow(stream, (part) => {
      if (part) this.emit('didReceiveResponseData', part);
      else this.emit('didComplete');
    });
    return null;
  }
  cancelStreaming() {}
}

type Settings = { method: string; headers?: [string, string][] };

class NativeRequest extends SharedObject {
  #response: NativeResponse;

  constructor(response: NativeResponse) {
    super();
    this.#response = response;
  }
  async start(url: string, { method, headers = [] }: Settings, body: Uint8Array | null) {
    const sent = { method, url, headers, body: body ?? undefined };
    this.#response.address = url;
    this.#response.answer = url.startsWith('file:') ? readFile(url) : await market.receive(sent);
    return this.#response;
  }
  cancel() {}
}

export const ExpoFetchModule = expoModule({
  NativeResponse,
  NativeRequest,
  /** Keeps the bytes where React Native's own blobs are. */
  unstable_createBlobData: async (bytes: Uint8Array) => storeBlob(bytes),
});
