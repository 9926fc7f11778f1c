import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewProps = {
  /** http and https only: any other address is an error. '' stays an empty page. */
  uri: string;
  /** Held by the pages of one site, also when they change later; null takes one away. */
  cookies?: { site: string; values: Readonly<Record<string, string | null>> };
  /** Runs before the page shows anything; in a browser once it has loaded, before `script`. */
  earlyScript?: string;
  /** Runs in the page once it has loaded. */
  script?: string;
  /** The page, or one that a link in it leads to, begins to load. */
  onLoadStart?: () => void;
  /** Loading has ended, well or not. */
  onLoadEnd?: () => void;
  /** How to return to the page before this one; nothing at the first. A browser's own keys do so. */
  onHistory?: (goBack: (() => void) | undefined) => void;
  /** A text that the page posts to the app. */
  onMessage?: (text: string) => void;
  onError?: () => void;
  /** The server answered with an error's page. */
  onHttpError?: () => void;
  /** What a screen reader calls the page. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** Addresses come from messages too: one that runs code must not open. */
export const isWebAddress = (uri: string) => /^https?:\/\//i.test(uri);

function originOf(uri: string) {
  try {
    return isWebAddress(uri) ? new URL(uri).origin : undefined;
  } catch {
    return undefined; // Nobody can read it.
  }
}

export const isOnSite = (uri: string, site: string) =>
  originOf(uri) !== undefined && originOf(uri) === originOf(site);

/** As `document.cookie` takes them. Not every browser takes a secure one on a page without https. */
export function cookieLines({ site, values }: NonNullable<WebViewProps['cookies']>): string[] {
  const secure = /^https:/i.test(site) ? '; secure' : '';
  return Object.entries(values).map(([name, value]) =>
    value === null
      ? `${name}=; path=/; max-age=0`
      : `${name}=${value.replaceAll(/[;\s]/g, '')}; path=/${secure}`,
  );
}
