import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { WebView } from '../../platform/web/WebView';

/** Shows the page or file that a push message names. */
export function DocumentView({ route }: ScreenProps<'documentView'>) {
  const uri: unknown = route.params?.data?.uri;
  return (
    <Page white title="Dokumen" scrolls={false}>
      <WebView uri={typeof uri === 'string' ? uri : ''} label="Dokumen" style={{ flex: 1 }} />
    </Page>
  );
}
