import {
  createReducer,
  type ActionReducerMapBuilder,
  type Draft,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { getRefusal } from '../../foundation/errors';
import type { Answer } from '../../services/http/api';
import type { Paginator } from '../../services/http/reply';
import type { Id } from '../../services/types/shared';
import type { AppState, Thunk } from './appState';
import {
  approvalListCases,
  approvalListLoader,
  type ApprovalList,
  type ApprovalQuery,
  type ListActions,
  type LoadType,
  type Pulls,
} from './approvalList';
import type { Listed } from './listedChange';
import type { Subject } from './oneAtATime';
import { refusal, type Outcome } from './outcome';
import { isRefusedUnlessPending, neverRefused } from './refusals';
import { requestActions } from './requestActions';
import { ask, send, TEXT_ONLY } from './send';
import { RESET } from './sharedActions';
import { IDLE_TRIGGER, triggerCases } from './triggerRecord';

/** The actions of a register's write: both ends carry the text to show. */
export const writeActions = requestActions<string, string>();

type WriteActions = ReturnType<typeof writeActions<string>>;
type Write<Asked extends unknown[]> = {
  actions: WriteActions;
  call: (...asked: Asked) => Answer;
};

type Setup<State, Field extends string, Row, Data, Body> = {
  initial: State;
  slice: (state: AppState) => State;
  /** Where the slice keeps the rows. */
  field: Field;
  list: {
    actions: ListActions<Data & { paginator?: Paginator }>;
    call: (query: ApprovalQuery) => Answer<Data>;
    rows: (data: Data) => Row[] | undefined;
    pulls?: Pulls;
    /** What has the marketplace send the newest records first, where it can. */
    newestFirst?: ApprovalQuery;
  };
  create: Write<[body: Body]>;
  update: Write<[body: Body, id: Id]>;
  remove: Write<[id: Id]>;
  /** Forgets how the last request ended. Left out, the action that several registers share. */
  reset?: { (): UnknownAction; type: string };
  /** What a failed write says: when left out, what the marketplace says of its refusal. */
  failureText?: (message: string, cause: unknown) => string;
  /** What this register has beside the others. */
  more?: (on: ActionReducerMapBuilder<State>) => void;
};

/** What the pages of `components/register` need of a register. */
export type Register<Row = unknown, Body = unknown> = {
  select: (state: AppState) => ApprovalList<never, never>;
  /** Nothing until the first load. */
  selectRows: (state: AppState) => readonly Row[] | undefined;
  load: (query?: ApprovalQuery, loadType?: LoadType) => Thunk<Promise<Outcome>>;
  /** `draft` tells one form's record from another's: each is stored once at a time. */
  create: (body: Body, draft?: Subject) => Thunk<Promise<Outcome>>;
  update: (body: Body, id: Id) => Thunk<Promise<Outcome>>;
  remove: (id: Id) => Thunk<Promise<Outcome>>;
  reset: () => UnknownAction;
  /** All records of all pages as they are now, past what the screens keep. */
  loadAll: () => Promise<Outcome<readonly Listed[]>>;
  /** Those among which one that was just added must be. */
  loadNewest: () => Promise<Outcome<readonly Listed[]>>;
};

/** Ahead of those that come with the reply's data. */
const ownWords = (message: string, cause: unknown) => getRefusal(cause).message ?? message;

const asList = <Field extends string, Row>(state: unknown) => state as ApprovalList<Field, Row>;

/**
 * Makes the store of a register: a list of records that the seller adds, changes and deletes. Its
 * writes tell their caller how they ended, with the text that the slice got.
 */
export function createRegister<
  State extends ApprovalList<Field, Row>,
  Field extends string,
  Row,
  Data extends { paginator?: Paginator },
  Body,
>(setup: Setup<State, Field, Row, Data, Body>) {
  const { slice, field, list, create, update, remove } = setup;
  const { reset = RESET, failureText = ownWords } = setup;

  const reducer = createReducer(setup.initial, (on) => {
    const record: (state: Draft<State>) => ApprovalList<Field, Row> = asList;
    approvalListCases(on, list.actions, record, field, list.rows, list.pulls);
    triggerCases(on, record, [create.actions, update.actions, remove.actions]);
    on.addCase(reset.type, (state) => {
      const { pulls } = list;
      const pull = pulls && !pulls.isAlone && { [pulls.flag]: false };
      Object.assign(record(state), IDLE_TRIGGER, pull);
    });
    setup.more?.(on);
  });

  const write = <Asked extends unknown[]>(
    { actions, call }: Write<Asked>,
    once: Subject,
    ...asked: Asked
  ) =>
    send(actions, () => call(...asked), {
      ...TEXT_ONLY,
      failure: failureText,
      refused: isRefusedUnlessPending,
      once,
    });

  /** The newest alone, where they can come first; else all. */
  async function loadFrom(
    page: number,
    newestFirst?: ApprovalQuery,
  ): Promise<Outcome<readonly Listed[]>> {
    const outcome = await ask(() => list.call({ ...newestFirst, page }), neverRefused);
    if (!outcome.ok) return outcome;
    const { data } = outcome.reply;
    const rows = data && list.rows(data);
    if (!Array.isArray(rows)) return refusal(outcome.reply);
    const next = data?.paginator?.nextPage ?? 0;
    const rest = next > page && !newestFirst ? await loadFrom(next) : undefined;
    if (rest && !rest.ok) return rest;
    return { ok: true, reply: { data: [...(rows as Listed[]), ...(rest?.reply.data ?? [])] } };
  }
  const selectRows = (state: AppState) => {
    const rows: unknown = slice(state)[field];
    return Array.isArray(rows) ? (rows as Row[]) : undefined;
  };

  const register: Register<Row, Body> = {
    select: slice,
    selectRows,
    load: approvalListLoader(list.actions, {
      call: list.call,
      rows: list.rows,
      paginator: (state) => slice(state).paginator,
    }),
    create: (body, draft = true) => write(create, draft, body),
    update: (body, id) => write(update, id ?? true, body, id),
    remove: (id) => write(remove, id ?? true, id),
    reset,
    loadAll: () => loadFrom(1),
    loadNewest: () => loadFrom(1, list.newestFirst),
  };
  return { ...register, reducer };
}
