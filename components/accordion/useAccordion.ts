import { useStateFrom } from '../base/useStateFrom';

/** The open sections of an accordion; a new `active` list starts them anew. */
export function useAccordion(active: readonly number[]) {
  const [activeSections, updateSections] = useStateFrom(active);
  return { activeSections, updateSections };
}
