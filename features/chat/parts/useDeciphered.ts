import { useEffect, useState } from 'react';
import { decryptedMessage } from '../../../foundation/decryptedMessage';

type Enciphered = {
  text: string | undefined;
  /** In hex, "" until the sign-in has brought it. */
  key: string;
  iv: string;
  tag: string;
};

/** A text as the seller reads it. One that came without `iv` and `tag` was never enciphered. */
export function useDeciphered({ text, key, iv, tag }: Enciphered): string | undefined {
  const [plain, setPlain] = useState('');
  const isPlain = text === '' || iv === '' || tag === '';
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
  return isPlain ? text : plain;
}
