import type { ScreenProps } from '../../core/navigation/navigation';
import { fileUrl } from '../../foundation/files';
import { PdfView } from '../../platform/PdfView';
import { WebView } from '../../platform/WebView';
import { Page } from '../page/Page';
import { useLeaveUnreadable } from './useLeaveUnreadable';

/** Shows a stored file. */
export function ScreenFileViewer({ route }: ScreenProps<'screen-file-viewer'>) {
  const { params: stored = '', title = 'Document File' } = route.params ?? {};
  const leave = useLeaveUnreadable();
  const address = fileUrl(stored);
  const Viewer = address.includes('.pdf') ? PdfView : WebView;
  return (
    <Page white title={title} scrolls={false}>
      <Viewer uri={address} onError={leave} label={title} style={{ flex: 1 }} />
    </Page>
  );
}
