import { changeField, isSame, revalidate } from './fieldRule';
import type { FormField, FormState } from './formState';
import { VALID } from './validationResult';

export type Values<Form extends FormState> = { readonly [Key in keyof Form]?: Form[Key]['value'] };

export type FormAction<Form extends FormState> =
  | { kind: 'change'; key: string; value: unknown }
  | { kind: 'leave'; key: string }
  | { kind: 'amend'; key: string; more: Partial<FormField> }
  | { kind: 'fill'; values: Values<Form>; keepsChanged?: boolean }
  | { kind: 'override'; form: Form }
  | { kind: 'revalidate' };

export type HeldForm<Form extends FormState> = {
  form: Form;
  /** The form as it was last filled: what the seller leaves so isn't judged, nor a change. */
  filled: Form;
  /** How often all fields were checked at once. */
  checks: number;
};

export const filledWith = <Form extends FormState>(form: Form): HeldForm<Form> => ({
  form,
  filled: form,
  checks: 0,
});

/** The form with these values, unchecked. An undefined one leaves its field as it is. */
export function withValues<Form extends FormState>(form: Form, values: Values<Form>): Form {
  const next = Object.entries(form).map(([key, field]) => {
    const value = values[key];
    if (value === undefined) return [key, field];
    // The same again takes no blank from behind a word: the seller may be about to type the next one.
    const typed = value === field.value ? field.typed : undefined;
    return [key, { ...field, ...VALID, value, typed }];
  });
  return Object.fromEntries(next) as Form;
}

export function reduceForm<Form extends FormState>(
  state: HeldForm<Form>,
  action: FormAction<Form>,
): HeldForm<Form> {
  const { form, filled } = state;
  switch (action.kind) {
    case 'change':
      return { ...state, form: changeField(form, action.key, action.value, filled) };
    case 'leave': {
      const field = form[action.key];
      // A message that shows may be the server's, which no check would find again.
      if (!field || field.error) return state;
      return { ...state, form: changeField(form, action.key, field.value, filled) };
    }
    case 'amend': {
      const field = form[action.key];
      if (!field) return state;
      return { ...state, form: { ...form, [action.key]: { ...field, ...action.more } } };
    }
    case 'fill':
      return {
        ...state,
        form: withValues(
          form,
          action.keepsChanged ? forUnchanged(state, action.values) : action.values,
        ),
        filled: withValues(state.filled, action.values),
      };
    case 'override':
      return { ...state, form: action.form, filled: action.form };
    case 'revalidate':
      return { ...state, form: revalidate(form, filled), checks: state.checks + 1 };
  }
}

export const isFieldChanged = ({ form, filled }: HeldForm<FormState>, key: string) =>
  !isSame(form[key]?.value, filled[key]?.value);

export const isChanged = (state: HeldForm<FormState>) =>
  Object.keys(state.form).some((key) => isFieldChanged(state, key));

const forUnchanged = <Form extends FormState>(state: HeldForm<Form>, values: Values<Form>) =>
  Object.fromEntries(
    Object.entries(values).filter(([key]) => !isFieldChanged(state, key)),
  ) as Values<Form>;
