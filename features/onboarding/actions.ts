import { requestActions } from '../../core/state/requestActions';
import { send } from '../../core/state/send';
import { lacksCode200 } from '../../core/state/verdict';
import { COMPANY } from '../../services/company';
import { checkFailure } from '../completion/actions';

type Found = { data?: Record<string, unknown> };

export const POST_CHECK_NIB_STATUS = requestActions<Found, string>()('POST_CHECK_NIB');

/** Asks the business register for a licence number; the wizard's own check is a different record. */
export const postCheckNib = (body: { nib: string; npwp: string }) =>
  send(POST_CHECK_NIB_STATUS, () => COMPANY.checkNib(body), {
    refused: lacksCode200,
    success: (reply): Found => (reply.data as Found | null | undefined) ?? {},
    failure: checkFailure,
  });
