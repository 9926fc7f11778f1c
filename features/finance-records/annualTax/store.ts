/*
 * Builds the register that the tax return screens share, joining the state, the action types and
 * the service calls for listing, adding, changing and removing. The screens hand it on whole and
 * start no request themselves.
 */
import {
  approvalListActions,
  EMPTY_APPROVAL_LIST,
  type ApprovalList,
} from '../../../core/state/approvalList';
import { createRegister, writeActions } from '../../../core/state/register';
import type { Form } from '../../../platform/files/form';
import { FINANCES } from '../../../services/finances';
import type { AnnualTax, AnnualTaxes } from '../../../services/types/companyRecords';

type AnnualTaxState = ApprovalList<'listAnnual', AnnualTax>;

declare module '../../../core/state/appState' {
  interface AppState {
    financeAnnual: AnnualTaxState;
  }
}

const initial: AnnualTaxState = EMPTY_APPROVAL_LIST;

export const annualTaxes = createRegister({
  initial,
  // Reads the key declared above, so the reducer has to be mounted under that name.
  slice: (state) => state.financeAnnual,
  field: 'listAnnual',
  list: {
    actions: approvalListActions<AnnualTaxes>()('GET_ANNUAL_TAX_LIST'),
    call: FINANCES.getAnnualTaxList,
    // Unwraps the rows from the answer's own field.
    rows: (data) => data.annual_taxes,
  },
  create: {
    actions: writeActions('POST_ANNUAL_TAX'),
    // Takes a `Form`, as the tax return form sends its fields as pairs with a file among them.
    call: (form: Form) => FINANCES.postAnnualTax(form),
  },
  update: { actions: writeActions('PATCH_ANNUAL_TAX'), call: FINANCES.patchAnnualTax },
  remove: { actions: writeActions('DELETE_ANNUAL_TAX'), call: FINANCES.deleteAnnualTax },
});
