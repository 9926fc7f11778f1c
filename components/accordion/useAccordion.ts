import { useState } from 'react';

/** The open sections of an accordion; a new `active` list starts them anew. */
export function useAccordion(active: readonly number[] | undefined) {
  const [given, setGiven] = useState(active);
  const [activeSections, setActiveSections] = useState(() => [...(active ?? [])]);
  if (active !== given) {
    setGiven(active);
    setActiveSections([...(active ?? [])]);
  }
  return {
    activeSections,
    updateSections: (sections: readonly number[]) => setActiveSections([...sections]),
  };
}
