import { useReducer } from 'react';
import { changeField, revalidate } from './fieldRule';
import type { FormOf, FormState } from './formState';

type Action<Form extends FormState> =
  | { kind: 'reset' }
  | { kind: 'revalidate' }
  | { kind: 'override'; form: Form }
  | { kind: 'change'; key: string; value: unknown }
  | { kind: 'require'; key: string; required: boolean };

type Change<Form extends FormState> = {
  (key: '@reset' | '@revalidate'): void;
  (key: '@override', form: Form): void;
  <Key extends keyof Form & string>(key: Key, value: Form[Key]['value']): void;
};

type SetRequired<Form extends FormState> = (key: keyof Form & string, required: unknown) => void;

/**
 * The fields of a form, the function that changes them and the one that makes a field required:
 *
 *     const [form, change] = useForm({ email: { ...initialForm, label: 'Email' } });
 *     <FormText {...form.email} onChangeText={(text) => change('email', text)} />
 *
 * Every change checks its field. "@reset" brings the first fields back, "@override" takes a whole
 * form, "@revalidate" checks all fields. A field that a change leaves alone stays the same record,
 * so that only the changed one is drawn again.
 */
export function useForm<Fields extends FormState>(
  initial: Fields,
): [form: FormOf<Fields>, change: Change<FormOf<Fields>>, setRequired: SetRequired<Fields>] {
  type Form = FormOf<Fields>;
  const first = initial as unknown as Form;
  // Written here and not outside, as "@reset" takes the fields of the latest drawing.
  const [form, dispatch] = useReducer((form: Form, action: Action<Form>): Form => {
    if (action.kind === 'reset') return first;
    if (action.kind === 'override') return action.form;
    if (action.kind === 'revalidate') return revalidate(form);
    if (action.kind === 'change') return changeField(form, action.key, action.value);
    const field = form[action.key];
    if (!field) return form;
    const required = { ...field, required: action.required, error: false, message: '' };
    return { ...form, [action.key]: required };
  }, first);

  const change = (key: string, value?: unknown) => {
    if (key === '@reset') dispatch({ kind: 'reset' });
    else if (key === '@revalidate') dispatch({ kind: 'revalidate' });
    else if (key === '@override') dispatch({ kind: 'override', form: value as Form });
    else dispatch({ kind: 'change', key, value });
  };
  const setRequired = (key: string, required: unknown) =>
    dispatch({ kind: 'require', key, required: Boolean(required) });
  return [form, change, setRequired];
}
