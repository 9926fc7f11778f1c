/*
 * Shows a web page in the native web view, along with the caller's cookies and scripts. Cookies
 * travel two ways: as a header of the first request, and through a script that runs before a
 * page's content and again when they change. An address that is neither empty nor http(s) leaves
 * an empty view and calls `onError`; a load that fails puts a retry button over the page.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { WebView as Page } from 'react-native-webview';
import { Pressable } from '../input/Pressable';
import { QuickPresses } from '../input/pressPlaces';
import { cookieLines, isOnSite, isWebAddress, type WebViewProps } from './WebView.types';

/** Writes the cookies in a page of their site, and nowhere else. */
function cookieScript({ site, values }: NonNullable<WebViewProps['cookies']>) {
  // As JSON, the origin and the lines become literals of the script, so a quote inside a value
  // can't end its string early.
  const origin = JSON.stringify(new URL(site).origin);
  const lines = JSON.stringify(cookieLines({ site, values }));
  return `if (location.origin === ${origin}) ${lines}.forEach((line) => { document.cookie = line; }); true;`;
}

/** The first request goes out before any page could write a cookie. */
function firstSource({ uri, cookies }: WebViewProps) {
  // A header goes to whatever server `uri` names, so another site gets the bare address.
  if (!cookies || !isOnSite(uri, cookies.site)) return { uri };
  // A header can't delete a cookie, so null ones are left out: { a: '1', b: null } sends "a=1".
  const held = Object.entries(cookies.values).filter(([, value]) => value !== null);
  return { uri, headers: { Cookie: held.map(([name, value]) => `${name}=${value}`).join('; ') } };
}

/** A web page inside the app. */
export function WebView(props: WebViewProps) {
  const { uri, cookies, earlyScript = '', script = '', style } = props;
  const page = useRef<Page>(null);
  // New cookies are no new source: that would load the page again.
  const [source, setSource] = useState(() => firstSource(props));
  // Set while rendering, so React starts over with the new source before it shows the old one
  // under a new `uri`.
  if (source.uri !== uri) setSource(firstSource(props));
  const isRefused = uri !== '' && !isWebAddress(uri);
  // Reads the latest `onError` without making it a reason to report the same refusal twice.
  const refuse = useEffectEvent(() => props.onError?.());
  useEffect(() => {
    if (isRefused) refuse();
  }, [isRefused]);

  // A string compares by its content, so a new `cookies` object with the same values injects
  // nothing again.
  const writing = cookies && isWebAddress(cookies.site) ? cookieScript(cookies) : '';
  useEffect(() => page.current?.injectJavaScript(writing), [writing]);

  // Must come after the hooks, which have to run in the same order on each render.
  if (isRefused || !uri) return <View style={style} />;
  return (
    <Page<object>
      ref={page}
      source={source}
      originWhitelist={['http://*', 'https://*']}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      domStorageEnabled
      setBuiltInZoomControls={false}
      injectedJavaScriptBeforeContentLoaded={`${writing}; ${earlyScript}; true;`}
      injectedJavaScript={`${script}; true;`}
      onLoadStart={props.onLoadStart}
      onLoadEnd={props.onLoadEnd}
      onNavigationStateChange={({ canGoBack }) =>
        props.onHistory?.(canGoBack ? () => page.current?.goBack() : undefined)
      }
      onMessage={({ nativeEvent }) => props.onMessage?.(nativeEvent.data)}
      // Without one the library would warn of what the page itself says here.
      onError={() => props.onError?.()}
      onHttpError={props.onHttpError}
      onContentProcessDidTerminate={props.onError}
      renderError={() => <Failure onRetry={() => page.current?.reload()} />}
      style={style}
    />
  );
}

/** In place of the page. */
function Failure({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.failure}>
      <Text style={styles.text}>Halaman belum dapat dibuka. Periksa koneksi Anda.</Text>
      <QuickPresses name="retry">
        <Pressable role="button" onPress={onRetry} style={styles.retry}>
          <Text style={[styles.text, styles.retryText]}>Coba Lagi</Text>
        </Pressable>
      </QuickPresses>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: '#FFFFFF',
  },
  text: {
    fontFamily: 'OpenSans-Regular',
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: '#444B55',
  },
  retry: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 16 },
  retryText: { fontFamily: 'OpenSans-Bold', color: '#0092AC' },
});
