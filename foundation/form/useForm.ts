import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { revalidate } from './fieldRule';
import { formInputs, type InputProps } from './formInputs';
import {
  filledWith,
  isChanged,
  isFieldChanged,
  reduceForm,
  type FormAction,
  type HeldForm,
  type Values,
} from './formReducer';
import {
  firstBlocking,
  isSubmitDisabled,
  type FormField,
  type FormOf,
  type FormState,
} from './formState';
import { VALID } from './validationResult';

type Change<Form extends FormState> = {
  (key: '@reset' | '@revalidate'): void;
  (key: '@override', form: Form): void;
  <Key extends keyof Form & string>(key: Key, value: Form[Key]['value']): void;
};

type SetRequired<Form extends FormState> = (key: keyof Form & string, required: unknown) => void;

type FormTools<Form extends FormState> = {
  form: Form;
  change: Change<Form>;
  setRequired: SetRequired<Form>;
  /**
   * Changes a field apart from its value: what it is called, or what the server says of it, as in
   * `amend('email', { error: true, message: 'Sudah terdaftar' })`.
   */
  amend: (key: keyof Form & string, more: Partial<Omit<FormField, 'value'>>) => void;
  /** The props of a field's input: `<FormMain {...bind('name')} />`. */
  bind: <Key extends keyof Form & string>(key: Key) => Form[Key] & InputProps<Form[Key]['value']>;
  /** Puts known values into their fields, unchecked. */
  fill: (values: Values<Form>) => void;
  /** The same for a late answer: what the seller has changed stays, as a change of these values. */
  fillUnchanged: (values: Values<Form>) => void;
  /** Scrolls to a field. */
  show: (key: string) => void;
  /**
   * For "Simpan": checks all fields, shows the first wrong one and returns whether there is none.
   */
  validate: () => boolean;
  /** Whether a value differs from what the form was last filled with. */
  isChanged: boolean;
  /** The same of one field: what others may have changed meanwhile is sent only if he has, too. */
  hasChanged: (key: keyof Form & string) => boolean;
  /** The fields as they were last filled: a change by the seller leaves the same records there. */
  filled: Form;
};

/**
 * The fields of a form and what changes them:
 *
 *     const { form, bind, validate } = useForm({
 *       email: { ...initialForm, label: 'Email' },
 *       year: { ...initialForm, label: 'Tahun', check: validateYear },
 *     });
 *     <FormMain {...bind('email')} />
 *     <ButtonMain title="Simpan" onPress={() => validate() && send(form)} />
 *
 * Every change checks its field: by its own `check`, else by the rule of its key (see `fieldRule`).
 * Fields that a change leaves alone stay the same records, and `bind` gives the same props, so that
 * only the input typed into is rendered again.
 *
 * The first three also come as a list: `const [form, change, setRequired] = useForm(...)`. To
 * `change`, "@reset" restores the first fields, "@override" takes a whole form and "@revalidate"
 * checks all fields.
 */
export function useForm<Fields extends FormState>(initial: Fields) {
  type Form = FormOf<Fields>;
  const first = initial as unknown as Form;
  const [state, dispatch] = useReducer(
    // Written here and not outside, as "@reset" takes the fields of the latest render.
    (now: HeldForm<Form>, action: FormAction<Form> | { kind: 'reset' }) =>
      reduceForm(now, action.kind === 'reset' ? { kind: 'override', form: first } : action),
    first,
    filledWith,
  );
  const { form, checks } = state;
  const [inputs] = useState(() =>
    formInputs(Object.keys(initial), {
      change: (key, value) => dispatch({ kind: 'change', key, value }),
      leave: (key) => dispatch({ kind: 'leave', key }),
    }),
  );

  const showWrong = useEffectEvent(() => {
    const key = firstBlocking(form);
    if (key) inputs.show(key);
  });
  useEffect(() => {
    if (checks > 0) showWrong();
  }, [checks]);

  const change = (key: string, value?: unknown) => {
    if (key === '@reset') dispatch({ kind: 'reset' });
    else if (key === '@revalidate') dispatch({ kind: 'revalidate' });
    else if (key === '@override') dispatch({ kind: 'override', form: value as Form });
    else dispatch({ kind: 'change', key, value });
  };
  const amend: FormTools<Form>['amend'] = (key, more) => dispatch({ kind: 'amend', key, more });
  const setRequired = (key: string, required: unknown) =>
    amend(key, { ...VALID, required: Boolean(required) });

  const tools: FormTools<Form> = {
    form,
    change,
    setRequired,
    amend,
    bind: (key) => inputs.propsOf(form[key], key) as never,
    fill: (values) => dispatch({ kind: 'fill', values }),
    fillUnchanged: (values) => dispatch({ kind: 'fill', values, keepsChanged: true }),
    show: inputs.show,
    validate: () => {
      dispatch({ kind: 'revalidate' });
      return !isSubmitDisabled(revalidate(form, state.filled));
    },
    isChanged: isChanged(state),
    hasChanged: (key) => isFieldChanged(state, key),
    filled: state.filled,
  };
  return Object.assign([form, tools.change, tools.setRequired] as const, tools);
}
