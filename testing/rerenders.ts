import { act, screen } from '@testing-library/react-native';

/** What React keeps of a component; each render of a component replaces these. */
type Fiber = {
  type: unknown;
  child: Fiber | null;
  sibling: Fiber | null;
  return: Fiber | null;
  alternate: Fiber | null;
  memoizedState: unknown;
  memoizedProps: unknown;
  updateQueue: unknown;
};

const traces = ({ memoizedState, memoizedProps, updateQueue }: Fiber) => [
  memoizedState,
  memoizedProps,
  updateQueue,
];

function nameOf({ type }: Fiber): string {
  const inner = (type as { type?: unknown; render?: unknown } | null) ?? {};
  const component = [type, inner.type, inner.render].find((part) => typeof part === 'function');
  return (component as { name?: string } | undefined)?.name ?? '';
}

/** Every component on screen, from the root down. */
function components(): Fiber[] {
  const host = screen.container?.queryAll(() => true)[0];
  let root = host?.unstable_fiber as unknown as Fiber | null;
  while (root?.return) root = root.return;
  // Of the two trees that React alternates between, the root's state node names the one on screen.
  const { current } = (root as unknown as { stateNode: { current: Fiber } }).stateNode;
  const found: Fiber[] = [];
  const walk = (fiber: Fiber | null) => {
    for (let next = fiber; next; next = next.sibling) {
      if (nameOf(next)) found.push(next);
      walk(next.child);
    }
  };
  walk(current);
  return found;
}

/**
 * The names of the components that were rendered again, or for the first time, because of `change`.
 */
export async function rerendersOf(change: () => unknown): Promise<string[]> {
  const before = new Map<Fiber, unknown[]>();
  for (const fiber of components()) {
    const seen = traces(fiber);
    before.set(fiber, seen);
    if (fiber.alternate) before.set(fiber.alternate, seen);
  }
  await act(async () => {
    await change();
  });
  return components()
    .filter((fiber) => {
      const seen = before.get(fiber) ?? (fiber.alternate && before.get(fiber.alternate));
      return !seen || traces(fiber).some((trace, index) => trace !== seen[index]);
    })
    .map(nameOf);
}
