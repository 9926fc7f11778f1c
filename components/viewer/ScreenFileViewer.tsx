import type { ScreenProps } from '../../core/navigation/navigation';
import { fileUrl } from '../../foundation/files';
import { WebView } from '../../platform/WebView';
import { Page } from '../page/Page';
import { PdfPages } from './PdfPages';
import { useLeaveUnreadable } from './useLeaveUnreadable';

/** Shows a stored file. */
export function ScreenFileViewer({ route }: ScreenProps<'screen-file-viewer'>) {
  const { params: stored = '', title = 'Document File' } = route.params ?? {};
  const leave = useLeaveUnreadable();
  const address = fileUrl(stored);
  return (
    <Page white title={title} scrolls={false}>
      {address.includes('.pdf') ? (
        <PdfPages uri={address} label={title} />
      ) : (
        <WebView uri={address} onError={leave} label={title} style={{ flex: 1 }} />
      )}
    </Page>
  );
}
