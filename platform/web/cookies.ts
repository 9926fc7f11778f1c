import { cookieLines } from './WebView.types';

/** Takes cookies that `WebView` wrote away again, also when no page shows. */
export async function dropCookies(names: readonly string[]) {
  const values = Object.fromEntries(names.map((name) => [name, null]));
  for (const line of cookieLines({ site: '', values })) document.cookie = line;
}
