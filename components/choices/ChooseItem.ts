/** An option of a choice list. Owners may add fields; they come back with the choice. */
export type ChooseItem = {
  label?: string | number | null;
  /**
   * What the option is known by. An area is a record known by its `district_id`; the options of a
   * multiple choice have texts.
   */
  value?: unknown;
  /** A second line in the list. */
  desc?: string | null;
};

const districtOf = (value: unknown) =>
  typeof value === 'object' && value !== null && 'district_id' in value
    ? value.district_id
    : undefined;

/** Whether the option is the chosen one: numbers and texts are compared as texts. */
export function isChosen(option: ChooseItem, chosen: ChooseItem | null | undefined) {
  if (!chosen?.value) return false;
  const district = districtOf(chosen.value);
  if (district) return String(districtOf(option.value)) === String(district);
  const isPlain = typeof option.value === 'number' || typeof option.value === 'string';
  return isPlain && String(option.value) === String(chosen.value);
}
