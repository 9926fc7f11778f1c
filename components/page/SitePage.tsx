import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { useBackKey } from '../../core/navigation/useBackKey';
import { lineBelow, makeStyles } from '../../foundation/theme';
import { WebView } from '../../platform/web/WebView';
import { isWebAddress, type WebViewProps } from '../../platform/web/WebView.types';
import { realLink } from '../../platform/web/realLink';
import { LoadingCover } from '../base/LoadingCover';
import { Press } from '../base/Press';
import { Page } from './Page';

/** The app has a header of its own. */
const hideSiteBars = (bars: 'header' | 'all') => `setTimeout(function () {
  var bars = Array.from(document.getElementsByClassName('sticky'))${bars === 'all' ? '' : '.slice(0, 1)'};
  bars.concat(document.querySelector('footer') || []).forEach(function (bar) {
    bar.style.display = 'none';
  });
}, 100)`;

type SitePageProps = Pick<WebViewProps, 'cookies' | 'onMessage'> & {
  title: string;
  uri: string;
  /** Hides the site's footer and, of the bars that stay while it scrolls, the first or all. */
  hides?: 'header' | 'all';
  /** In a browser, a link to the page above it: some sites refuse to show inside the app. */
  hasLink?: boolean;
};

/**
 * A screen that shows a page of one of the marketplace's web sites. The phone's back key returns to the
 * page before, with what was entered there; the header's arrow closes the screen.
 */
export function SitePage({ title, uri, hides, hasLink, cookies, onMessage }: SitePageProps) {
  const [isLoading, setLoading] = useState(false);
  const goBack = useRef<() => void>(undefined);
  useBackKey(() => {
    goBack.current?.();
    return goBack.current !== undefined;
  });
  const styles = useStyles();
  const script = hides && hideSiteBars(hides);
  const link = hasLink && isWebAddress(uri) ? realLink(uri) : undefined;
  return (
    <Page white title={title} scrolls={false}>
      {link && (
        <Press style={styles.link} {...link}>
          <Text style={styles.linkText}>Buka Halaman</Text>
        </Press>
      )}
      <View style={styles.page}>
        <WebView
          uri={uri}
          cookies={cookies}
          onMessage={onMessage}
          onHistory={(back) => {
            goBack.current = back;
          }}
          earlyScript={script}
          script={script}
          onLoadStart={() => setLoading(true)}
          onLoadEnd={() => setLoading(false)}
          label={title}
          style={styles.page}
        />
        {isLoading && <LoadingCover />}
      </View>
    </Page>
  );
}

const useStyles = makeStyles((c, text) => ({
  page: { flex: 1 },
  link: {
    ...lineBelow(c),
    alignItems: 'flex-end',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
  },
  linkText: { ...text.bold14, color: c.secondary },
}));
