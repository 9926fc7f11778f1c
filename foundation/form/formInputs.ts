import { weakMapMemoize } from '@reduxjs/toolkit';
import type { HostInstance } from 'react-native';
import { scrollIntoView } from '../../platform/scrollIntoView';
import type { FormField } from './formState';

/** What an input is given beside its field. */
export type InputProps<Value> = {
  onChangeText: (value: Value) => void;
  onBlur: () => void;
  ref: (place: HostInstance | null) => void;
};

type Events = {
  change: (key: string, value: unknown) => void;
  leave: (key: string) => void;
};

/** The inputs of one form. An input's props stay the same record for as long as its field does. */
export function formInputs({ change, leave }: Events) {
  const places = new Map<string, HostInstance | null>();
  return {
    propsOf: weakMapMemoize((field: FormField, key: string): FormField & InputProps<unknown> => ({
      ...field,
      onChangeText: (value) => change(key, value),
      onBlur: () => leave(key),
      ref: (place) => void places.set(key, place),
    })),
    show(key: string) {
      const place = places.get(key);
      if (place) scrollIntoView(place);
    },
  };
}
