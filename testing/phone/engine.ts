import { runInNewContext } from 'node:vm';

/** What V8 has and the phone's engine lacks (Hermes of React Native 0.88; asked of the engine itself). */
const LACKING = `
  Array.fromAsync Array.prototype.toSorted
  ArrayBuffer.prototype.resize ArrayBuffer.prototype.transfer ArrayBuffer.prototype.transferToFixedLength
  RegExp.escape RegExp.prototype.unicodeSets JSON.rawJSON JSON.isRawJSON Math.f16round
  Symbol.dispose Symbol.asyncDispose
  Intl.DisplayNames Intl.DurationFormat Intl.ListFormat Intl.Locale Intl.PluralRules
  Intl.RelativeTimeFormat Intl.Segmenter Intl.supportedValuesOf
  Atomics SharedArrayBuffer WebAssembly Float16Array DisposableStack AsyncDisposableStack SuppressedError
`;
const LACKING_OF_TYPED_ARRAYS = ['toReversed', 'toSorted', 'with'];

/** Of what Node.js adds to the language. */
const KEPT = ['TextDecoder', 'TextEncoder', 'atob', 'btoa'];

/** Takes away what the app must not find on a phone. */
export function becomePhone() {
  const language: string[] = runInNewContext('Object.getOwnPropertyNames(globalThis)');
  const known = new Set([...language, ...KEPT]);
  for (const name of Object.getOwnPropertyNames(globalThis)) {
    if (!known.has(name)) Reflect.deleteProperty(globalThis, name);
  }
  for (const path of LACKING.trim().split(/\s+/)) {
    const names = path.split('.');
    const last = names.pop() ?? '';
    const owner = names.reduce<object>((from, name) => Reflect.get(from, name), globalThis);
    Reflect.deleteProperty(owner, last);
  }
  const typedArray = Object.getPrototypeOf(Uint8Array.prototype);
  for (const name of LACKING_OF_TYPED_ARRAYS) Reflect.deleteProperty(typedArray, name);
}
