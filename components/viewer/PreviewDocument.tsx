/*
 * Turns the route's link into an address and shows it in one of two ways: a PDF in the native
 * viewer, anything else in a web view with the seller's cookies. The web page talks back through
 * messages, which either close the screen or deliver the HTML that a later save renders. Saving a
 * PDF downloads the file itself and needs nothing from the page. Errors of either view leave the
 * screen.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { useSiteCookies } from '../../core/session/siteCookies';
import { fileUrl, isPdf } from '../../foundation/files';
import { IconDownload } from '../../foundation/icons';
import { centred, makeStyles } from '../../foundation/theme';
import { WebView } from '../../platform/web/WebView';
import { Spinner } from '../base/Spinner';
import { HeaderAction } from '../headers/HeaderAction';
import { Page } from '../page/Page';
import { PdfPages } from './StoredFile';
import { saveFile, savePage } from './savePdf';
import { useLeaveUnreadable } from './useLeaveUnreadable';

/** The app's own header replaces the site's bar. */
const HIDE_SITE_BAR = `setTimeout(function () {
  ['navbar', 'navbar-border-b'].forEach(function (id) {
    var bar = document.getElementById(id);
    if (bar) bar.remove();
  });
}, 100)`;

/** Shows a PDF, or a page of the seller's web site, which can be saved as a PDF. */
export function PreviewDocument({ route }: ScreenProps<'previewDocument'>) {
  const { link = '', title, withoutNav = false, withDownload = false } = route.params ?? {};
  const nav = useNav();
  const styles = useStyles();
  const leave = useLeaveUnreadable();
  const cookies = useSiteCookies();
  const [hasLoaded, setLoaded] = useState(false);
  const [html, setHtml] = useState('');
  const [isSaving, setSaving] = useState(false);
  const address = fileUrl(link);
  // Decides both the viewer and the way of saving, so the two can't disagree.
  const isFile = isPdf(address);
  // Some pages hand over their content before they have loaded, some never.
  const isLoading = !hasLoaded && !html;
  // A PDF is busy only while it is being saved. A web page is also busy until it has loaded or
  // sent its HTML, whichever comes first.
  const isBusy = isSaving || (!isFile && isLoading);

  // Only a message with a div replaces the HTML, so other messages leave the last content in place
  // for saving.
  const handleMessage = (message: string) => {
    if (message === 'back') nav.goBack();
    else if (message.includes('<div')) setHtml(message);
  };
  const save = async () => {
    // The button stays pressable while it shows the spinner, so repeated presses are turned away
    // here.
    if (isBusy) return;
    setSaving(true);
    // Both functions catch their own failures and show a notice, so the flag below is reset after
    // a failure too. A page that loaded without sending HTML gets here with an empty string, which
    // savePage refuses.
    await (isFile ? saveFile(address) : savePage(html, title || 'Transaksi'));
    setSaving(false);
  };
  return (
    <Page
      white
      title={withoutNav ? undefined : title || 'Dokumen'}
      borderless
      scrolls={false}
      actions={
        withDownload &&
        Boolean(address) && (
          <HeaderAction
            title="Simpan PDF"
            icon={isBusy ? <Spinner /> : <IconDownload />}
            onPress={() => void save()}
          />
        )
      }
    >
      {isFile ? (
        <PdfPages uri={address} label={title} />
      ) : (
        <View style={styles.fill}>
          <WebView
            uri={address}
            cookies={cookies}
            script={withoutNav ? undefined : HIDE_SITE_BAR}
            onLoadEnd={() => setLoaded(true)}
            onMessage={handleMessage}
            onError={leave}
            onHttpError={leave}
            label={title}
            style={styles.fill}
          />
          {isLoading && Boolean(address) && (
            <View style={styles.veil}>
              <Text style={styles.wait}>Loading ...</Text>
            </View>
          )}
        </View>
      )}
    </Page>
  );
}

/**
 * The veil lies over the web view instead of replacing it: the page has to stay mounted to load
 * and send its content.
 */
const useStyles = makeStyles((c, text) => ({
  fill: { flex: 1 },
  veil: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  wait: { ...text.bold14, color: c.textSecondary },
}));
