import { setErrorMessage } from '../../foundation/errors';
import type { Answer, BareAnswer } from './api';
import { bodyOf } from './reply';

/** Puts a record that comes without an envelope into one. Only the status 200 has it. */
export async function inEnvelope<Body>(answer: BareAnswer<Body>): Answer<Body> {
  const response = await answer;
  const body = bodyOf(response);
  const data =
    response.status === 200
      ? { data: body }
      : { meta: { success: false, message: setErrorMessage(body) } };
  return { ...response, data };
}
