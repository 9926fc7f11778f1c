import { useEffect, useRef, useState } from 'react';
import {
  useAppDispatch,
  useAppSelector,
  type AppState,
  type Thunk,
} from '../../core/state/appState';
import type { Outcome } from '../../core/state/outcome';
import { useOwnLoad } from '../../core/state/useOwnLoad';
import type { MasterQuery } from '../../services/types/master';
import type { ChooseItem } from '../choices/ChooseItem';
import { FormDropdown } from '../choices/FormDropdown';
import { Field, type FieldProps } from './Field';

type ItemOf<Value> = Value extends readonly (infer Item)[] ? Item : Value;

type LookupFieldProps<Value> = Pick<FieldProps, 'ref'> & {
  title: string;
  isOptional?: boolean;
  /** In the field until something is chosen, "Pilih" when left out. */
  placeholder?: string;
  /** "Cari" with the title when left out. */
  placeholderSearch?: string;
  lookup: Lookup<ItemOf<NonNullable<Value>>>;
  /** The chosen option; a list takes several. */
  value: Value;
  onChange: (value: NonNullable<Value>) => void;
  message?: string;
  /** Its list opens over a sheet. */
  nested?: boolean;
};

/** Adds an option to the chosen ones, or takes it away. */
function toggle(chosen: readonly ChooseItem[], item: ChooseItem) {
  const others = chosen.filter(({ value }) => value !== item.value);
  return others.length < chosen.length ? others : [...chosen, item];
}

/** A field for options of the marketplace: `<LookupField {...bind('area')} lookup={areaLookup} />`. */
export function LookupField<Value extends ChooseItem | readonly ChooseItem[] | null>({
  ref,
  title,
  isOptional = false,
  value,
  ...props
}: LookupFieldProps<Value>) {
  const [isOpen, setOpen] = useState(false);
  const lookup = useLookup(props.lookup);
  const isList = Array.isArray(value);
  const choose = (item: ChooseItem) =>
    props.onChange((isList ? toggle(value, item) : item) as NonNullable<Value>);
  return (
    <Field ref={ref} label={title} tags={[isOptional ? 'Optional' : 'Wajib']} error={props.message}>
      <FormDropdown
        {...lookup}
        titleModal={title}
        customFieldName={props.placeholder}
        placeholderSearch={props.placeholderSearch ?? `Cari ${title}`}
        open={isOpen}
        setOpen={setOpen}
        multiple={isList}
        nested={props.nested}
        selItem={value}
        setSelItem={choose}
      />
    </Field>
  );
}

/** A list of the marketplace to choose from, as a slice holds it. */
export type Lookup<Item> = {
  /** "init" and "search" load the first page, "loadmore" the next one. */
  load: (query: MasterQuery, kind: 'init' | 'search' | 'loadmore') => Thunk<Promise<Outcome>>;
  list: (state: AppState) => readonly Item[];
  isLoading: (state: AppState) => boolean;
  hasNextPage: (state: AppState) => boolean;
};

const PAUSE_MS = 800;
const SHORTEST = 3;
const NONE: readonly never[] = [];

/** Such a list for a picker: searched at the marketplace, and growing as the seller scrolls. */
function useLookup<Item>(lookup: Lookup<Item>) {
  const dispatch = useAppDispatch();
  const { load, failure, isLoading: isPending } = useOwnLoad(lookup.load);
  const data = useAppSelector(lookup.list);
  const isLoading = useAppSelector(lookup.isLoading);
  const hasNextPage = useAppSelector(lookup.hasNextPage);
  const [keyword, setKeyword] = useState('');
  /** What the options were found by that are there. */
  const [found, setFound] = useState('');
  if (!isPending && failure === undefined && found !== keyword) setFound(keyword);
  // After a failure what a search has found would pass for all there are, and any others for what the
  // failed search has found.
  const options = failure !== undefined && (keyword || found) ? NONE : data;
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const reload = (text = '') => {
    clearTimeout(pause.current);
    setKeyword(text);
    if (text) load({ keyword: text }, 'search');
    else load({}, 'init');
  };

  return {
    data: options,
    isLoading,
    failure,
    onRetry: () => reload(keyword),
    onSearch: (text: string) => {
      clearTimeout(pause.current);
      // A picker that opens reports its empty search: the list that shows is the whole one already.
      if (!text && !keyword && options.length > 0) return;
      pause.current = setTimeout(() => reload(text.length < SHORTEST ? '' : text), PAUSE_MS);
    },
    onBottomReached: () => {
      if (!hasNextPage || isLoading || options !== data) return;
      void dispatch(lookup.load(keyword ? { keyword } : {}, 'loadmore'));
    },
    /** The next opening starts from the whole list again. */
    onReset: () => reload(),
  };
}
