import { setErrorMessage } from '../../foundation/errors';
import type { Answer, BareAnswer } from './api';

/** Puts a record that comes without an envelope into one. Only the status 200 has it. */
export async function inEnvelope<Body>(answer: BareAnswer<Body>): Answer<Body> {
  const response = await answer;
  const data =
    response.status === 200
      ? { data: response.data }
      : { meta: { success: false, message: setErrorMessage(response.data) } };
  return { ...response, data };
}
