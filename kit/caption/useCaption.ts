/*
 * Picks the colour and icon that go with a caption's outcome.
 */
import { CheckmarkCircle, InfoCircle, Warning } from '../icon';
import { colors } from '../theme/colors';

const outcomes = {
  error: { color: colors.error500, captionIcon: Warning },
  success: { color: colors.success500, captionIcon: CheckmarkCircle },
  none: { color: colors.textPrimary, captionIcon: InfoCircle },
};

export type CaptionOutcome = { isError?: boolean; isSuccess?: boolean };

/**
 * Error outranks success when both are set; missing flags count as false and give none.
 */
export function useCaption({ isError, isSuccess }: CaptionOutcome) {
  return outcomes[isError ? 'error' : isSuccess ? 'success' : 'none'];
}
