/** How long a seller who has pressed something waits without a connection. */
const PATIENCE_MS = 10_000;

/**
 * What an operation gives, or `late` when it takes too long: without a connection the database keeps
 * a write until there is one again.
 */
export async function inTime<Result, Late>(
  running: Promise<Result>,
  late: Late,
): Promise<Result | Late> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<Late>((resolve) => {
    timer = setTimeout(resolve, PATIENCE_MS, late);
  });
  return Promise.race([running, end]).finally(() => clearTimeout(timer));
}
