import { weakMapMemoize } from '@reduxjs/toolkit';
import type { HostInstance } from 'react-native';
import { scrollIntoView } from '../../platform/scrollIntoView';
import type { FormField } from './formState';

/** What an input is given beside its field. Each kind of input reports by a name of its own. */
export type InputProps<Value> = Record<(typeof REPORTS)[number], (value: Value) => void> & {
  onBlur: () => void;
  ref: (place: HostInstance | null) => void;
};

const REPORTS = [
  'onChange',
  'onChangeText',
  'onDateChange',
  'onImageChange',
  'onSelectChange',
] as const;

/** The message pushes the page down: the press that took the focus away has to land before. */
const PRESS_MS = 200;

type Events = {
  change: (key: string, value: unknown) => void;
  leave: (key: string) => void;
};

/** The inputs of one form. An input's props stay the same record for as long as its field does. */
export function formInputs({ change, leave }: Events) {
  const places = new Map<string, HostInstance | null>();
  return {
    propsOf: weakMapMemoize((field: FormField, key: string) => {
      const report = (value: unknown) => change(key, value);
      return {
        ...field,
        ...(Object.fromEntries(REPORTS.map((name) => [name, report])) as InputProps<unknown>),
        onBlur: () => {
          if (field.checksOnBlur) setTimeout(() => leave(key), PRESS_MS);
        },
        ref: (place: HostInstance | null) => void places.set(key, place),
      };
    }),
    show(key: string) {
      const place = places.get(key);
      if (place) scrollIntoView(place);
    },
  };
}
