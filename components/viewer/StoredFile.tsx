import { fileUrl } from '../../foundation/files';
import { WebView } from '../../platform/web/WebView';
import { PdfPages } from './PdfPages';
import { useLeaveUnreadable } from './useLeaveUnreadable';

type StoredFileProps = { file: string; label?: string };

/** Fills a viewer's screen with a file of the marketplace. An unreadable one closes the screen. */
export function StoredFile({ file, label }: StoredFileProps) {
  const leave = useLeaveUnreadable();
  const address = fileUrl(file);
  return address.includes('.pdf') ? (
    <PdfPages uri={address} label={label} />
  ) : (
    <WebView uri={address} onError={leave} label={label} style={{ flex: 1 }} />
  );
}
