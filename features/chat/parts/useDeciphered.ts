import { useEffect, useState } from 'react';
import { decryptedMessage } from '../../../foundation/decryptedMessage';
import type { Decipher } from '../types';

/**
 * A text as the seller reads it. One that came without `iv` and `tag` was never enciphered. The sign-in
 * brings the key.
 */
export function useDeciphered(
  text: string | null | undefined,
  key: string | null,
  decipher: Decipher | null | undefined,
) {
  const [plain, setPlain] = useState('');
  const { iv, tag } = decipher ?? {};
  const isPlain = !text || !iv || !tag;
  useEffect(() => {
    if (isPlain) return undefined;
    let isLatest = true;
    const read = async () => {
      const result = await decryptedMessage(text, key, iv, tag);
      if (isLatest) setPlain(result);
    };
    void read();
    return () => {
      isLatest = false;
    };
  }, [isPlain, text, key, iv, tag]);
  return isPlain ? (text ?? '') : plain;
}
