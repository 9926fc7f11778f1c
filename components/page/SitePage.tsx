import { useState } from 'react';
import { WebView } from '../../platform/WebView';
import { LoadingCover } from '../base/LoadingCover';
import { Page } from './Page';

/** The app has a header of its own. */
const HIDE_SITE_BARS = `setTimeout(function () {
  var bars = Array.from(document.getElementsByClassName('sticky'));
  bars.concat(document.querySelector('footer') || []).forEach(function (bar) {
    bar.style.display = 'none';
  });
}, 100)`;

type SitePageProps = {
  title: string;
  uri: string;
  /** Without the site's own bar and footer. */
  isBare?: boolean;
};

/** A screen that shows a page of one of the marketplace's web sites. */
export function SitePage({ title, uri, isBare = false }: SitePageProps) {
  const [isLoading, setLoading] = useState(false);
  const script = isBare ? HIDE_SITE_BARS : undefined;
  return (
    <Page white title={title} scrolls={false}>
      <WebView
        uri={uri}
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
