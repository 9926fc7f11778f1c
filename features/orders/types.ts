import type { FilterOption } from '../../foundation/constants/orders';

/** A choice submitted from the filter sheet; its `param` goes into every order list's query. */
export type FilterChoice = Pick<FilterOption, 'param'> & Partial<FilterOption>;

export type SelectedStatus = {
  /** The summary tab in view. */
  type_id: number | '' | null;
  /** The status chosen in each tab. */
  status_id: Record<string, number | null>;
};

export type SelectedStatusChange =
  | { key: 'type_id'; value: SelectedStatus['type_id'] }
  | { key: 'status_id'; value: { key: number | ''; value: number | null } };

export type SelectedStatusArguments = {
  [Change in SelectedStatusChange as Change['key']]: [key: Change['key'], value: Change['value']];
}[SelectedStatusChange['key']];
