import { lacksCode200 } from '../../core/state/refusals';
import { send } from '../../core/state/send';
import { COMPANY } from '../../services/company';
import { checkFailure } from '../completion/actions';
import { POST_CHECK_NIB_STATUS, type FoundLicence } from './actionTypes';

/** Asks the business register for a licence number; the wizard's own check is a different record. */
export const postCheckNib = (body: { nib: string; npwp: string }) =>
  send(POST_CHECK_NIB_STATUS, () => COMPANY.checkNib(body), {
    refused: lacksCode200,
    success: (reply) => (reply.data as FoundLicence | null | undefined) ?? {},
    failure: checkFailure,
  });
