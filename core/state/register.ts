import {
  createReducer,
  type ActionReducerMapBuilder,
  type Draft,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { isAxiosError } from 'axios';
import type { Answer } from '../../services/http/client';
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
import type { Subject } from './oneAtATime';
import type { Outcome } from './outcome';
import { refuseRepeated } from './refuseRepeated';
import { requestActions } from './requestActions';
import { send, TEXT_ONLY } from './send';
import { IDLE_TRIGGER, triggerCases } from './triggerRecord';
import { isRefusedUnlessPending } from './verdict';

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
  };
  create: Write<[body: Body]>;
  update: Write<[body: Body, id: Id]>;
  remove: Write<[id: Id]>;
  /** Forgets how the last request ended. */
  reset: { (): UnknownAction; type: string };
  /** The text of a write that failed on its way, where it isn't the usual one. */
  brokenText?: string;
  /** What this register has beside the others. */
  more?: (on: ActionReducerMapBuilder<State>) => void;
};

/** What the pages of `components/register` need of a register. */
export type Register<Row = unknown, Body = unknown> = {
  select: (state: AppState) => ApprovalList<never, never>;
  /** Nothing until the first load. */
  selectRows: (state: AppState) => readonly Row[] | undefined;
  load: (query?: ApprovalQuery, loadType?: LoadType) => Thunk<Promise<Outcome>>;
  /**
   * `draft` tells one form's record from another's: each is stored once. With `mayBeThere`, as after
   * a lost answer, it looks into the list first and fails if the record is there.
   */
  create: (body: Body, draft?: Subject, mayBeThere?: boolean) => Thunk<Promise<Outcome>>;
  update: (body: Body, id: Id) => Thunk<Promise<Outcome>>;
  remove: (id: Id) => Thunk<Promise<Outcome>>;
  reset: () => UnknownAction;
};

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
  const { slice, field, list, create, update, remove, reset, brokenText } = setup;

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
      ...(brokenText && {
        failure: (message, cause) => (isAxiosError(cause) ? brokenText : message),
      }),
      refused: isRefusedUnlessPending,
      once,
    });

  const createIfNew = async (body: Body) => {
    const { data: reply } = await list.call({ page: 1 });
    refuseRepeated(reply.data && list.rows(reply.data), body);
    return create.call(body);
  };

  const register: Register<Row, Body> = {
    select: slice,
    selectRows: (state) => {
      const rows: unknown = slice(state)[field];
      return Array.isArray(rows) ? (rows as Row[]) : undefined;
    },
    load: approvalListLoader(list.actions, {
      call: list.call,
      rows: list.rows,
      paginator: (state) => slice(state).paginator,
    }),
    create: (body, draft = true, mayBeThere = false) =>
      write(mayBeThere ? { ...create, call: createIfNew } : create, draft, body),
    update: (body, id) => write(update, id ?? true, body, id),
    remove: (id) => write(remove, id ?? true, id),
    reset,
  };
  return { ...register, reducer };
}
