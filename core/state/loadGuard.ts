/** Says, once its reply is there, whether the load still counts. */
export type IsLatest = () => boolean;

/**
 * Keeps a late reply from replacing a newer one: one guard for each thing that is loaded again and
 * again.
 *
 *     const details = loadGuard();
 *     send(getOrder, () => TRANSACTION.getTransactionDetail(id), { isLatest: details.begin() })
 */
export function loadGuard() {
  let latest = 0;
  let isRunning = false;

  function begin(): IsLatest {
    const mine = ++latest;
    isRunning = true;
    return () => {
      if (mine !== latest) return false;
      isRunning = false;
      return true;
    };
  }

  return {
    begin,
    /** For the next page of a list: nothing while another load of the list is under way. */
    beginMore: () => (isRunning ? undefined : begin()),
    /** For a load of many requests: says before each whether the rest still counts. */
    watch() {
      const mine = latest;
      return () => mine === latest;
    },
    /** The loads under way no longer count. */
    end() {
      latest += 1;
      isRunning = false;
    },
  };
}

export type LoadGuard = ReturnType<typeof loadGuard>;
