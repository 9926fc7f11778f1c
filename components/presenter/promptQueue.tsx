import { useIsFocused } from '@react-navigation/native';
import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useState,
  type ReactNode,
} from 'react';
import { isAgreementMissing } from '../../core/session/terms';
import { useAppSelector, type AppState } from '../../core/state/appState';
import { useTopLayer } from './layers';

type Queue = {
  /** The prompt that shows. */
  current?: string;
  isFocused: boolean;
  /** Takes a place in the queue; returns the call that gives it up. */
  join: (id: string) => () => void;
};

const QueueContext = createContext<Queue | undefined>(undefined);

/**
 * Lets what opens over a page by itself show one after the other, in the order in which it came due.
 * The next one waits until whatever covers the page is gone, the shell's own sheets too.
 */
export function PromptQueue({ children }: { children: ReactNode }) {
  const [queue, setQueue] = useState<readonly string[]>([]);
  const [current, setCurrent] = useState<string>();
  const isFocused = useIsFocused();
  const isCovered = useTopLayer() !== undefined;
  const isHeldBack = !useAppSelector((state) => areTermsSettled(state.dashboard.tnc));

  if (current && !queue.includes(current)) setCurrent(undefined);
  else if (!current && queue[0] && isFocused && !isCovered && !isHeldBack) setCurrent(queue[0]);

  const join = (id: string) => {
    setQueue((waiting) => [...waiting, id]);
    return () => setQueue((waiting) => waiting.filter((other) => other !== id));
  };
  return <QueueContext value={{ current, isFocused, join }}>{children}</QueueContext>;
}

/** While an agreement is missing the shell asks for it, and nothing else may. */
function areTermsSettled({ isSuccess, isError, data }: AppState['dashboard']['tnc']) {
  return isError || (isSuccess && !isAgreementMissing(data));
}

/**
 * Whether a prompt that is due may show now. It keeps its place until it is no longer due. On a page
 * without a queue each shows at once.
 */
export function usePromptQueue(isDue: boolean): boolean {
  const id = useId();
  const queue = use(QueueContext);
  const join = useEffectEvent(() => queue?.join(id));
  useEffect(() => (isDue ? join() : undefined), [isDue]);
  if (!queue) return isDue;
  return isDue && queue.isFocused && queue.current === id;
}
