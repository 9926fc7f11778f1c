import { FINANCER_TYPE } from '../../foundation/constants/finance';
import { colors } from '../../kit';

const SHARIA = {
  light: colors.success25,
  medium: colors.success50,
  border: colors.success200,
  strong: colors.success500,
};
const CONVENTIONAL = {
  light: colors.secondary25,
  medium: colors.secondary50,
  border: colors.secondary200,
  strong: colors.secondary500,
};

/** A lender that isn't said to be a sharia one is a conventional one. */
export const isShariaLender = (lender: { type?: string } | null | undefined) =>
  lender?.type === FINANCER_TYPE.SHARIA;

/** Sharia lenders are green wherever they show. */
export const lenderTints = (isSharia: boolean) => (isSharia ? SHARIA : CONVENTIONAL);

/** What a lender's earnings are called. */
export const interestName = (isSharia: boolean) => (isSharia ? 'Bagi Hasil' : 'Bunga');
