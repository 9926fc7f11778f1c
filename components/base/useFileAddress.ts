import { useEffect, useEffectEvent, useState } from 'react';
import { fileUrl } from '../../foundation/files';
import { asText } from '../../foundation/text';
import { files, isKept } from '../../platform/files/files';

/**
 * Where a view finds a stored file. Nothing while a draft's file is being looked up, nor after
 * `onGone`, when it isn't there any more.
 */
export function useFileAddress(given: string | undefined, onGone?: () => void) {
  const stored = asText(given) || undefined;
  const [kept, setKept] = useState({ stored: '', address: '' });
  const gone = useEffectEvent(() => onGone?.());
  useEffect(() => {
    if (!stored || !isKept(stored)) return undefined;
    let isShown = true;
    files.locate(stored).then(
      (address) => isShown && setKept({ stored, address }),
      () => isShown && gone(),
    );
    return () => {
      isShown = false;
    };
  }, [stored]);
  if (!stored || !isKept(stored)) return stored && fileUrl(stored);
  return kept.stored === stored ? kept.address : undefined;
}
