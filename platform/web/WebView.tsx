import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { cookieLines, isOnSite, isWebAddress, type WebViewProps } from './WebView.types';

/** The app's page may not be replaced by the one it shows. */
const ALLOWED = 'allow-scripts allow-same-origin allow-forms allow-popups allow-downloads';

/** A frame would show a picture in its own size, cut at the edge of the screen. */
const PICTURE = /\.(png|jpe?g|gif|webp)([?#]|$)/i;

const ownAddress = () => (typeof location === 'undefined' ? '' : location.href);

/** A frame doesn't say that its page failed, so the server is asked for the page's head. */
async function failureOf(uri: string): Promise<'network' | 'status' | null> {
  const mode = isOnSite(uri, ownAddress()) ? 'same-origin' : 'no-cors';
  const answer = await fetch(uri, { method: 'HEAD', mode }).catch(() => undefined);
  if (!answer) return 'network';
  // Another site's status is hidden, and some servers know no heads.
  return answer.status >= 400 && ![405, 501].includes(answer.status) ? 'status' : null;
}

async function writeCookies(lines: string) {
  for (const line of lines.split('\n').filter(Boolean)) document.cookie = line;
}

/** A web page inside the app. */
export function WebView(props: WebViewProps) {
  const { uri, cookies, earlyScript, script, label, style } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [isReady, setReady] = useState(false);
  const isRefused = uri !== '' && !isWebAddress(uri);

  const isPicture = !isRefused && PICTURE.test(uri);

  // Each request counts: a link may be good for one.
  const wantsHead = uri !== '' && !isPicture && Boolean(props.onError ?? props.onHttpError);
  const fail = useEffectEvent((failure: 'network' | 'status' | null) => {
    if (failure === 'network') props.onError?.();
    if (failure === 'status') props.onHttpError?.();
  });
  useEffect(() => {
    if (isRefused) fail('network');
    else if (wantsHead) void failureOf(uri).then((failure) => fail(failure));
  }, [uri, isRefused, wantsHead]);

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    // Any window may post to the app.
    if (source === frame.current?.contentWindow && typeof data === 'string')
      props.onMessage?.(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    globalThis.window?.addEventListener?.('message', listen);
    return () => globalThis.window?.removeEventListener?.('message', listen);
  }, []);

  // A page can only write the cookies of its own site.
  const lines =
    cookies && isOnSite(cookies.site, ownAddress()) ? cookieLines(cookies).join('\n') : '';
  useEffect(() => {
    void writeCookies(lines).then(() => setReady(true));
  }, [lines]);

  const shown = isReady && !isRefused ? uri : '';
  const tellStart = useEffectEvent(() => props.onLoadStart?.());
  useEffect(() => {
    if (shown) tellStart();
  }, [shown]);

  const loaded = () => {
    // Another site's page is out of reach.
    const page = frame.current?.contentDocument;
    for (const code of [earlyScript, script]) {
      if (!page || !code) continue;
      const element = page.createElement('script');
      element.textContent = code;
      page.documentElement.append(element);
    }
    page?.defaultView?.addEventListener('pagehide', () => props.onLoadStart?.());
    props.onLoadEnd?.();
  };
  if (isPicture) {
    return (
      <View style={style}>
        <img
          src={uri}
          alt={label}
          onLoad={props.onLoadEnd}
          onError={props.onError}
          style={{ width: '100%', height: '100%', objectFit: 'contain' }}
        />
      </View>
    );
  }
  return (
    <View style={style}>
      {shown !== '' && (
        <iframe
          ref={frame}
          src={uri}
          title={label}
          sandbox={ALLOWED}
          onLoad={loaded}
          style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
        />
      )}
    </View>
  );
}
