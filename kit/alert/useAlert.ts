/*
 * Maps an alert variant to its icon, fill and accent colour, with info standing in when no variant
 * is given.
 */
import { CheckmarkCircle, CloseCircle, InfoCircle, Warning } from '../icon';
import { colors } from '../theme/colors';

const variants = {
  info: {
    alertIcon: InfoCircle,
    backgroundColor: colors.information25,
    tint: colors.information500,
  },
  warning: { alertIcon: Warning, backgroundColor: colors.warning25, tint: colors.warning500 },
  error: { alertIcon: CloseCircle, backgroundColor: colors.error25, tint: colors.error500 },
  success: {
    alertIcon: CheckmarkCircle,
    backgroundColor: colors.success25,
    tint: colors.success500,
  },
};

/**
 * Follows the table's keys: a row added or removed changes the accepted variants.
 */
export type VornaAlertVariant = keyof typeof variants;

export const DefaultAlertVariant: VornaAlertVariant = 'info';

/**
 * Hands out the shared row itself, so treat it as read-only.
 */
export function useAlert({ variant = DefaultAlertVariant }: { variant?: VornaAlertVariant }) {
  return variants[variant];
}
