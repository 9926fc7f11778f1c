import { weakMapMemoize } from '@reduxjs/toolkit';
import type { HostInstance, TextInputInstance } from 'react-native';
import { scrollIntoView } from '../../platform/input/scrollIntoView';
import type { FormField } from './formState';

type Report = 'onChange' | 'onChangeText' | 'onDateChange' | 'onImageChange' | 'onSelectChange';

/** What an input is given beside its field. Each kind of input reports by a name of its own. */
export type InputProps<Value> = Record<Report, (value: Value) => void> & {
  onBlur: () => void;
  /** The keyboard's "next" leads to the next text of the form. */
  onSubmit: () => void;
  returnKeyType: 'next' | 'done';
  ref: (place: HostInstance | null) => void;
  inputRef: (input: TextInputInstance | null) => void;
};

/** The message pushes the page down: the press that took the focus away has to land before. */
const PRESS_MS = 200;

type Events = {
  change: (key: string, value: unknown) => void;
  leave: (key: string) => void;
};

/** The inputs of a form with these fields, in their order on the page. */
export function formInputs(keys: readonly string[], { change, leave }: Events) {
  const places = new Map<string, HostInstance | null>();
  const texts = new Map<string, TextInputInstance | null>();

  function goOn(key: string) {
    const next = keys.slice(keys.indexOf(key) + 1).find((other) => texts.get(other));
    if (next) texts.get(next)?.focus();
    else texts.get(key)?.blur();
  }

  function propsOf(field: FormField, key: string): FormField & InputProps<unknown> {
    const report = (value: unknown) => change(key, value);
    return {
      ...field,
      value: field.typed ?? field.value,
      onChange: report,
      onChangeText: report,
      onDateChange: report,
      onImageChange: report,
      onSelectChange: report,
      onBlur: () => {
        if (field.checksOnBlur) setTimeout(() => leave(key), PRESS_MS);
      },
      onSubmit: () => goOn(key),
      returnKeyType: key === keys.at(-1) ? 'done' : 'next',
      ref: (place) => void places.set(key, place),
      inputRef: (input) => void texts.set(key, input),
    };
  }

  return {
    /**
     * The same record for as long as the field is the same, so that its input isn't rendered again.
     */
    propsOf: weakMapMemoize(propsOf),
    show(key: string) {
      const place = places.get(key);
      if (place) scrollIntoView(place);
    },
  };
}
