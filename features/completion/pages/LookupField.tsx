/*
 * Joins a labelled field with a dropdown whose rows, search and paging come from `useLookup`. The
 * component itself holds just whether the dropdown is open; the selection belongs to the caller.
 */
import { useState } from 'react';
import type { ChooseItem } from '../../../components/choices/ChooseItem';
import { Field } from '../../../components/fields/Field';
import { FormDropdown } from '../../../components/form';
import { useLookup, type Lookup } from './useLookup';

type LookupFieldProps<Item extends ChooseItem> = {
  title: string;
  isOptional?: boolean;
  placeholderSearch: string;
  lookup: Lookup<Item>;
  /** The chosen option, or for several a list of them. */
  selItem: Item | Item[] | null;
  /**
   * Receives a single item even when several can be chosen, so the caller has to merge it into its
   * list.
   */
  setSelItem: (item: Item) => void;
};

/** A field for options of the marketplace. */
export function LookupField<Item extends ChooseItem>(props: LookupFieldProps<Item>) {
  const { title, isOptional = false, selItem, setSelItem } = props;
  const [isOpen, setOpen] = useState(false);
  const lookup = useLookup(props.lookup);
  // The shape of `selItem` picks the mode: an empty array still means several, null means one. A
  // caller with a multiple choice must therefore start from `[]`.
  return (
    <Field label={title} tags={[isOptional ? 'Optional' : 'Wajib']}>
      <FormDropdown
        {...lookup}
        titleModal={title}
        placeholderSearch={props.placeholderSearch}
        open={isOpen}
        setOpen={setOpen}
        multiple={Array.isArray(selItem)}
        selItem={selItem}
        setSelItem={setSelItem}
      />
    </Field>
  );
}
