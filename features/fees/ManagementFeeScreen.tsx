import { useState } from 'react';
import { LoadingCover } from '../../components/base/LoadingCover';
import { Page } from '../../components/page/Page';
import { WebView } from '../../platform/WebView';
import { config } from '../../platform/config';

/** The app has a header of its own. */
const HIDE_SITE_BARS = `setTimeout(function () {
  var bars = Array.from(document.getElementsByClassName('sticky'));
  bars.concat(document.querySelector('footer') || []).forEach(function (bar) {
    bar.style.display = 'none';
  });
}, 100)`;

/** The page of the buyers' site that explains the fee. */
export function ManagemetFee() {
  const [isLoading, setLoading] = useState(false);
  return (
    <Page white title="Biaya Transaksi Penjual" scrolls={false}>
      <WebView
        uri={`${config('BASE_URL_BUYER')}/biaya-transaksi-penjual`}
        earlyScript={HIDE_SITE_BARS}
        script={HIDE_SITE_BARS}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        label="Biaya Transaksi Penjual"
        style={{ flex: 1 }}
      />
      {isLoading && <LoadingCover />}
    </Page>
  );
}
