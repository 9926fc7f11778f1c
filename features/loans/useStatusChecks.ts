import { useEffect, useEffectEvent } from 'react';
import type { Id } from '../../services/types/shared';

const MINUTE = 60_000;

type StatusChecks<Row> = {
  /** Each change of it starts the minute over. */
  list: { data: Row[] };
  isOn: boolean;
  /** The marketplace has said so already: nothing to ask before the list is loaded again. */
  hasNews: boolean;
  /** Which of the rows may still get another state. */
  isOpen: (row: Row) => boolean;
  ask: (invoices: Id[]) => void;
};

/** Asks every minute whether the marketplace has a newer state than the list shows. */
export function useStatusChecks<Row extends { invoice_number?: string }>(
  checks: StatusChecks<Row>,
) {
  const { list, isOn } = checks;
  const start = useEffectEvent(({ data }: typeof list) => {
    const { hasNews, isOpen, ask } = checks;
    const invoices = hasNews
      ? []
      : data.filter(isOpen).flatMap(({ invoice_number }) => invoice_number ?? []);
    return invoices.length > 0 ? setInterval(() => ask(invoices), MINUTE) : undefined;
  });
  useEffect(() => {
    const timer = isOn ? start(list) : undefined;
    return () => clearInterval(timer);
  }, [list, isOn]);
}
