import { useStateFrom } from '../base/useStateFrom';

/** The open sections of an accordion; a new `active` list replaces them. */
export function useAccordion(active: readonly number[]) {
  const [activeSections, updateSections] = useStateFrom(active);
  return { activeSections, updateSections };
}
