import { useState } from 'react';
import { WebView } from '../../platform/web/WebView';
import type { WebViewProps } from '../../platform/web/WebView.types';
import { LoadingCover } from '../base/LoadingCover';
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
};

/** A screen that shows a page of one of the marketplace's web sites. */
export function SitePage({ title, uri, hides, cookies, onMessage }: SitePageProps) {
  const [isLoading, setLoading] = useState(false);
  const script = hides && hideSiteBars(hides);
  return (
    <Page white title={title} scrolls={false}>
      <WebView
        uri={uri}
        cookies={cookies}
        onMessage={onMessage}
        earlyScript={script}
        script={script}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        label={title}
        style={{ flex: 1 }}
      />
      {isLoading && <LoadingCover />}
    </Page>
  );
}
