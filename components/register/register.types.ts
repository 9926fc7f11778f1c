import type { ReactNode } from 'react';
import type { ApprovalQuery } from '../../core/state/approvalList';
import type { Register } from '../../core/state/register';
import type { Verified } from '../../services/types/shared';

/** A record as far as its register's page reads it. */
export type Entry = Verified<object> & {
  /** The words of its status in the colour of any text. */
  isStatusPlain?: boolean;
};

type RegisterSource<Row> = Pick<
  Register<Row>,
  'select' | 'selectRows' | 'load' | 'remove' | 'reset' | 'loadAll'
>;

/** A line of the detail. */
export type Fact = {
  label: string;
  value: ReactNode;
  /** What was there before the change that waits. */
  before?: ReactNode;
};

/** In what one register differs from another; the page itself is the same. */
export type RegisterOptions<Row extends Entry> = {
  title: string;
  register: RegisterSource<Row>;
  hasTabs?: boolean;
  /** Off where only the first page ever shows. */
  hasPages?: boolean;
  /** Which requests hide the list: all but a pull, or only the load of a first page. */
  covers?: 'all' | 'init';
  /** They darken it instead: the rows keep their place. */
  keepsRows?: boolean;
  /** As what a pulled list loads; without it there is nothing to pull. */
  pulls?: 'pulldown' | 'init';
  /** Without it the marketplace decides what the list holds. */
  add?: { text: string; isInHeader?: boolean; onPress: () => void };
  edit: { text: string; onPress: (row: Row) => void };
  removal: {
    title: string;
    question: string;
    /** In place of the marketplace's own message. */
    done?: string;
    /** Of the detail's button: whether this record can go. */
    isAllowed?: (row: Row) => boolean;
  };
  /** Shown when the form has saved; without it the form has shown its own message. */
  saved?: { add: string; edit: string };
  /** `open` belongs to the card's dots or its button. */
  renderCard: (row: Row, open: () => void) => ReactNode;
  /** A card's dots offer what can be done, else its button opens the detail with buttons of its own. */
  opens: 'choices' | 'detail';
  detail?: {
    title: string;
    /** What the dots call it. */
    choice?: string;
    /** Said where no change waits. */
    unchanged?: string;
    /** `close` is for what leads elsewhere. */
    facts: (row: Row, close: () => void) => Fact[];
  };
  /** The part of the record that the admins look at, where it isn't the record itself. */
  reviewed?: (row: Row) => Entry;
  /** By what the marketplace knows it, where that isn't its `_id`. */
  idOf?: (row: Row) => string | undefined;
  /** A record that isn't of this register, after the rows of "Semua". */
  guest?: Row;
  /** "Semua" stays blank while there is nothing to show. */
  isQuiet?: boolean;

  /** Goes with every load: how the list is sorted and searched. */
  query?: Pick<ApprovalQuery, 'sort' | 'keyword'>;
  onTab?: () => void;
  /** Stays above the rows: a search field, chips. */
  children?: ReactNode;
};
