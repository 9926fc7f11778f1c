const SELLER_SITE = /https:\/\/seller\.umkm\.example(\/order\/)?/g;

/** Records name the seller's site by a host that no network knows; here it stands beside the app. */
export async function withLinksHere(answer: Response, origin: string): Promise<Response> {
  if (!answer.headers.get('content-type')?.includes('json')) return answer;
  const text = await answer.text();
  // The site's links to orders are the app's own, too.
  const here = text.replace(SELLER_SITE, (_, order) => origin + (order ?? '/web-seller'));
  return new Response(here, answer);
}
