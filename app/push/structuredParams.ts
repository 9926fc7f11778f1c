/*
 * Decides whether a value from a push message may become a parameter of a screen. The types work
 * out from RouteParams which parameters are structured, and so force the table to name each of
 * them with its kind. At run time the table becomes a map of checks, which mayTake asks for one
 * parameter at a time.
 */
import type { RouteKey, RouteParams } from '../../core/navigation/params';

const KINDS = {
  /** No message can carry one. */
  callback: () => false,
  list: Array.isArray,
  // typeof gives "object" for null too, so null passes here; the tap handler turns it into
  // undefined before it asks.
  record: (value: unknown) => typeof value === 'object' && !Array.isArray(value),
};

/**
 * The brackets keep never from vanishing in the conditional type, so it ends as a record.
 * Functions and lists are tested first, since both would otherwise fall to the last case.
 */
type Kind<Value> = [Value] extends [never]
  ? 'record'
  : Value extends (...given: never[]) => unknown
    ? 'callback'
    : Value extends readonly unknown[]
      ? 'list'
      : 'record';

/**
 * A parameter that also allows a text, such as string | object, isn't structured, because a text
 * can't break it. Neither is one of type unknown or any.
 */
type IsStructured<Value> = unknown extends Value
  ? false
  : [Extract<Value, string | number | boolean>] extends [never]
    ? true
    : false;

/** Of a screen's parameters those that are no texts, numbers or switches. */
type Structured<Params> = {
  /**
   * A name mapped to never drops out, which leaves just the structured ones.
   */
  [Name in keyof Params as IsStructured<Params[Name]> extends true ? Name : never]: Kind<
    Params[Name]
  >;
};

type ParamsOf<Key extends RouteKey> = [RouteParams[Key]] extends [undefined]
  ? object
  : Required<NonNullable<RouteParams[Key]>>;

/**
 * Screens without a structured parameter drop out as well. A new one in RouteParams therefore
 * fails to compile until the table has it.
 */
type Screens = {
  [Key in RouteKey as keyof Structured<ParamsOf<Key>> extends never ? never : Key]: Structured<
    ParamsOf<Key>
  >;
};

/**
 * as const keeps the type at the literal "record"; a plain string wouldn't fit the table.
 */
const item = { item: 'record' } as const;
const detail = { detail: 'record' } as const;

/** A screen can't render with a text in place of one of these. The types want them all named. */
const STRUCTURED: Screens = {
  addProduct: { value: 'record' },
  'address-coordinate': { coordinate: 'record', callback: 'callback' },
  'choose-category': {
    selected: 'list',
    prodType: 'record',
    setSelect: 'callback',
    setChildSelect: 'callback',
    setGrandSelect: 'callback',
  },
  deliveryStatus: detail,
  detailChange: detail,
  detailTransaction: { statusFundDisburs: 'record', callback: 'callback' },
  documentForm: item,
  documentView: { data: 'record' },
  drawer: { params: 'record', state: 'record' },
  'form-bulk-transaction': { callback: 'callback' },
  formAwb: { ...detail, callback: 'callback' },
  formBalance: item,
  formCompanySdm: item,
  formCompanyShareHolder: item,
  formJobExp: item,
  formSPT: item,
  formTools: item,
  'image-editor': { data: 'record', callback: 'callback' },
  'inbox-chat': item,
  'income-balance-detail': { backHandlerBalance: 'callback' },
  'konfirmasi-cash': { data: 'record' },
  'loan-compare': { order: 'record' },
  'loan-compare-detail': { order: 'record', selectedSlugs: 'list' },
  loanApply: { order: 'record', ...detail },
  previewStrukKasir: { products: 'list' },
  'register-nib-form': { data: 'record' },
  sendBill: detail,
  'tax-deductible': { value: 'record', selTax: 'record' },
};

/**
 * Keys join screen and parameter, so "choose-category selected" leads to Array.isArray. A pair
 * that isn't listed has no check and is let through.
 */
const checks = new Map(
  Object.entries(STRUCTURED).flatMap(([screen, params]) =>
    Object.entries(params).map(([name, kind]) => [
      `${screen} ${name}`,
      KINDS[kind as keyof typeof KINDS],
    ]),
  ),
);

/** Whether a screen may take a parameter that came from outside; a missing one it always may. */
export const mayTake = (screen: string, name: string, value: unknown) =>
  value === undefined || (checks.get(`${screen} ${name}`)?.(value) ?? true);
