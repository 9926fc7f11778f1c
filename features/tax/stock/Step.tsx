import type { ComponentProps } from 'react';
import { WalkthroughEfaktur } from '../../../components/walkthrough/WalkthroughEfaktur';
import { useViewStore } from '../../../core/state/viewStore';
import { STEP_TEXT } from '../screen/steps';
import type { TaxInvoice } from '../screen/useTaxInvoice';

type StepProps = Pick<TaxInvoice, 'action' | 'view'> &
  Pick<ComponentProps<typeof WalkthroughEfaktur>, 'children' | 'parentWrapperStyle'> & {
    /** The steps at which the bubble points here. */
    at: readonly number[];
  };

/** A part of the screen that the walkthrough explains. */
export function Step({ action, view, at, ...rest }: StepProps) {
  const step = useViewStore(view, ({ walkthroughStep }) =>
    at.includes(walkthroughStep) ? walkthroughStep : 0,
  );
  return (
    <WalkthroughEfaktur
      {...rest}
      visible={step > 0}
      description={STEP_TEXT[step] ?? ''}
      walkthroughStep={step}
      action={action}
      onNext={action.onNextWalkthrough}
    />
  );
}
