/*
 * Shows a stored file in a page frame, with one title for both header and viewer.
 */
import type { ScreenProps } from '../../core/navigation/navigation';
import { Page } from '../page/Page';
import { StoredFile } from './StoredFile';

/** Shows a stored file. */
export function ScreenFileViewer({ route }: ScreenProps<'screen-file-viewer'>) {
  // The file's address is itself a route parameter called `params`.
  const { params: stored = '', title = 'Document File' } = route.params ?? {};
  return (
    <Page white title={title} scrolls={false}>
      <StoredFile file={stored} label={title} />
    </Page>
  );
}
