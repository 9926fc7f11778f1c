import { useState } from 'react';

/** The value itself while `isLive`, afterwards the last one from then. */
export function useLast<Value>(value: Value, isLive: boolean): Value {
  const [last, setLast] = useState(() => value);
  if (isLive && last !== value) setLast(() => value);
  return isLive ? value : last;
}
