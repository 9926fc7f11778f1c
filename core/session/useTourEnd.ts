import { noop } from '../../foundation/values';
import { useAppDispatch, type Thunk } from '../state/appState';
import { setWalkthroughCore, usePutProfileFlagging } from './profile';

const PATIENCE = 2;

function countSkip(counter: string): Thunk<number> {
  return (dispatch, getState) => {
    const count = Number(getState().core.walkthrough[counter] || 0) + 1;
    dispatch(setWalkthroughCore(counter, count));
    return count;
  };
}

/** A walkthrough that was finished, or skipped for the second time, never starts again. */
export function useTourEnd() {
  const dispatch = useAppDispatch();
  const { putProfileFlaggingService } = usePutProfileFlagging();
  const finish = (flagging: string) => {
    // Without the mark it shows once more: nothing to tell.
    putProfileFlaggingService({ flagging }).catch(noop);
  };
  return {
    /** By the name that the seller's `flagging` gets. */
    finish,
    /** `counter` is its place in `state.core.walkthrough`. Tells whether that was the second time. */
    skip(counter: string, flagging: string): boolean {
      const isOver = dispatch(countSkip(counter)) >= PATIENCE;
      if (isOver) finish(flagging);
      return isOver;
    },
  };
}
