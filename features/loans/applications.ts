import { useRef } from 'react';
import { useOnReturn } from '../../core/navigation/useOnFocus';

let count = 0;

/** The seller has applied for a loan, or was on a lender's page where he may have done so. */
export const noteApplication = () => {
  count += 1;
};

/** Runs when the seller comes back to a list of loans after an application, which has changed it. */
export function useOnApplication(reload: () => void) {
  const seen = useRef(count);
  useOnReturn(() => {
    if (seen.current !== count) reload();
    seen.current = count;
  });
}
