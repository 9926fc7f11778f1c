import { ask } from '../../../core/state/send';
import { retrieveData, storeData } from '../../../foundation/deviceStorage';
import { PROFILE } from '../../../services/profile';
import type { TaxScreenTools } from './state';

/** The device's count of skipped walkthroughs, and the mark that the seller's profile gets. */
const KEY = 'nsfp_efaktur';
const PATIENCE = 2;
const LAST = 5;

/** Where a step shows another tab than the one in view. */
const TAB_OF: Readonly<Record<number, number>> = { 4: 0, 5: 1 };

// Without the mark it shows once more: nothing to tell.
const finish = () => void ask(() => PROFILE.putProfileFlagging({ flagging: KEY }));

/** Five steps that explain how serial numbers are entered and used up. */
export function walkthrough({ view, getState }: TaxScreenTools) {
  let skipped = 0;

  function go(step: number) {
    const isThere = step >= 1 && step <= LAST;
    view.set({
      walkthroughStep: isThere ? step : 0,
      statusIndex: TAB_OF[step] ?? view.get().statusIndex,
    });
    if (step > LAST) finish();
  }

  function turn(by: 1 | -1) {
    const { walkthroughStep } = view.get();
    // The second half of a double press would start it over.
    if (walkthroughStep > 0) go(walkthroughStep + by);
  }

  return {
    async startWalkthrough() {
      skipped = Number(await retrieveData(KEY)) || 0;
      const isKnown = getState().core.userData.seller?.flagging?.includes(KEY);
      if (skipped < PATIENCE && !isKnown) go(1);
    },
    action: {
      onNextWalkthrough: () => turn(1),
      onPrevWalkthrough: () => turn(-1),
      onSkipWalkthrough() {
        void storeData(KEY, String(skipped + 1));
        if (skipped + 1 === PATIENCE) finish();
        go(0);
      },
    },
  };
}
