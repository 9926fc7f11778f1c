import { PAGINATE_TYPE, SHOWN_PAGES, type PaginateType } from './constants/paging';
import { asText } from './text';

/** A list's query: its filters, and the page that `setPaginationParams` writes. */
export type PaginationParams = { page?: number | undefined; [member: string]: unknown };

type Paging = { page?: number; nextPage?: number | null };
type Kind = PaginateType | (string & {}) | null | undefined;

function pageOf(kind: Kind, { page, nextPage }: Paging) {
  if (kind === PAGINATE_TYPE.RESET) return 1;
  // A list that a failure has emptied is at no page.
  if (kind === SHOWN_PAGES) return page || 1;
  return kind === PAGINATE_TYPE.DISABLED ? page : (nextPage ?? undefined);
}

/** Writes the page to ask for into the query itself, which it gives back. */
export function setPaginationParams<Params extends PaginationParams>(
  params: Params,
  list: Paging,
  kind?: Kind,
): Params {
  params.page = pageOf(kind, list);
  return params;
}

export function setPaginationLoanParams<Params extends PaginationParams>(
  params: Params,
  list: { pagePo?: number; nextPagePo?: number | null },
  kind?: Kind,
): Params {
  params.page = pageOf(kind, { page: list.pagePo, nextPage: list.nextPagePo });
  return params;
}

// The server may leave out any field of its rows.
type Category = { _id?: string; name?: string; parent_data?: Category | null };
type Picked<Row> = Row & { value: string | undefined; label: string | undefined };
type PickedCategory<Row extends Category> = Picked<Row> & { is_nested_categories: boolean };

function asChoice<Row extends Category>(category: Row): Picked<Row> {
  const choice = { ...category, value: category._id, label: category.name };
  if (category.parent_data) choice.parent_data = asChoice(category.parent_data);
  return choice;
}

/** Product categories as a picker takes them, their parents too. */
export function setCategoriesData<Row extends Category>(
  categories?: readonly Row[] | null,
): PickedCategory<Row>[] {
  return (categories ?? []).map((category) => ({
    ...asChoice(category),
    is_nested_categories: 'parent_data' in category,
  }));
}

type PathLevel = Category & { value?: string; label?: string; parent_data?: PathLevel | null };

/** A search result behind the categories that it is in. */
export function categoryPath(result: PathLevel): PathLevel[] {
  const above = result.parent_data;
  return [above?.parent_data, above, result].flatMap((level) => level ?? []);
}

type Region = {
  region_id?: string | number;
  kelurahan?: string | null;
  kecamatan?: string | null;
  kab_kota?: string | null;
  propinsi?: string | null;
};

export function setRegisterNibAddressData<Row extends Region>(regions?: readonly Row[] | null) {
  return (regions ?? []).map((region) => ({
    ...region,
    id: region.region_id,
    name: [region.kelurahan, region.kecamatan, region.kab_kota, region.propinsi]
      .filter(Boolean)
      .join(', '),
  }));
}

type BusinessClass = { kbli?: string; judul?: string; uraian?: string };

export function setRegisterNibKbliData<Row extends BusinessClass>(rows?: readonly Row[] | null) {
  return (rows ?? []).map((row) => ({
    ...row,
    id: row.kbli,
    name: [row.judul, row.uraian].filter(Boolean).join(' - '),
  }));
}

/** The items of one month ("2024-03") together, in the order in which the months first come. */
export function setGroupingTransactionFee<Item extends { created_at?: string }>(
  items?: readonly Item[] | null,
) {
  const groups = new Map<string, { yearMonth: string; created_at: string; data: Item[] }>();
  for (const item of items ?? []) {
    const created_at = asText(item.created_at);
    const yearMonth = created_at.slice(0, 7);
    const group = groups.get(yearMonth);
    if (group) group.data.push({ ...item });
    else groups.set(yearMonth, { yearMonth, created_at, data: [{ ...item }] });
  }
  return [...groups.values()];
}

export function deleteArray<Item>(list: readonly Item[], index: number): Item[] {
  const rest = [...list];
  rest.splice(index, 1);
  return rest;
}
