import { useState } from 'react';
import { ButtonMain } from '../../components/basic';

/** Sheets of which one is open at a time, with a button for each. */
export function useSheets<Name extends string>(...names: Name[]) {
  const [open, setOpen] = useState<Name>();
  const buttons = names.map((name) => (
    <ButtonMain key={name} inverse title={name} onPress={() => setOpen(name)} />
  ));
  return { open, close: () => setOpen(undefined), buttons };
}
