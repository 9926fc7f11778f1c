import { useState } from 'react';

/** State that starts from a prop, and starts over whenever that changes. */
export function useStateFrom<Value>(start: Value) {
  const [given, setGiven] = useState(start);
  const [value, setValue] = useState(start);
  if (start !== given) {
    setGiven(start);
    setValue(start);
  }
  return [value, setValue] as const;
}
