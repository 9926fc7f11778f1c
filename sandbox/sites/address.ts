/** But for its orders: the app shows those itself. */
const SELLER_SITE = /https:\/\/seller\.umkm\.example(?!\/order\/)/g;

/** Records name the seller's site by a host that no network knows; here it is beside the app. */
export async function withLinksHere(answer: Response, origin: string): Promise<Response> {
  if (!answer.headers.get('content-type')?.includes('json')) return answer;
  const text = await answer.text();
  return new Response(text.replace(SELLER_SITE, `${origin}/web-seller`), answer);
}
