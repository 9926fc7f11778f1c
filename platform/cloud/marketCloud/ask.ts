import { besideApi } from '../../app/config';
import type { Fields } from '../cloud.types';
import { fromNetwork, toNetwork } from './values';

/** The database has answered, and said no. */
export class Refused extends Error {}

/** Sends one request to the marketplace's stand-in for the cloud. Without an answer it rejects. */
export async function ask<Answer>(
  token: string,
  method: string,
  path: string,
  sent?: Fields | FormData,
): Promise<Answer> {
  const isForm = sent instanceof FormData;
  const response = await fetch(besideApi(`/cloud/${path}`), {
    method,
    headers: {
      authorization: `Bearer ${token}`,
      ...(sent && !isForm && { 'content-type': 'application/json' }),
    },
    body: isForm ? sent : sent && JSON.stringify(toNetwork(sent)),
  });
  const answer = (await response.json()) as { meta?: { success?: boolean; message?: string } };
  if (!response.ok || answer.meta?.success === false) throw new Refused(answer.meta?.message);
  return fromNetwork(answer) as Answer;
}
