import { StyleSheet } from 'react-native';
import { fileUrl, isPdf } from '../../foundation/files';
import { PdfView } from '../../platform/files/PdfView';
import { WebView } from '../../platform/web/WebView';
import { Spinner } from '../base/Spinner';
import { useLeaveUnreadable } from './useLeaveUnreadable';

type StoredFileProps = { file: string; label?: string };

/** Fills a viewer's screen with a file of the marketplace. An unreadable one closes the screen. */
export function StoredFile({ file, label }: StoredFileProps) {
  const leave = useLeaveUnreadable();
  const address = fileUrl(file);
  return isPdf(address) ? (
    <PdfPages uri={address} label={label} />
  ) : (
    <WebView uri={address} onError={leave} label={label} style={{ flex: 1 }} />
  );
}

/** Fills a viewer's screen with a PDF. An unreadable one closes the screen. */
export function PdfPages({ uri, label }: { uri: string; label?: string }) {
  return (
    <PdfView
      uri={uri}
      waiting={<Spinner size="large" aria-label="Memuat dokumen" />}
      onError={useLeaveUnreadable()}
      label={label}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
