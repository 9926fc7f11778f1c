/*
 * Checks where a notice is drawn that is raised while a design system modal is open. The real
 * frame and notice host are mounted together, and the notice takes the same call as in the app.
 */
import { act, render, screen, within } from '@testing-library/react-native';
import { showSnackbar } from '../../foundation/notices';
import { ModalFrame, VornaModal } from '../../kit';
import { NoticeHost } from '../notices/NoticeHost';
import { KitModalFrame } from './KitModalFrame';

test("a notice shows inside an open modal of the design system, where it isn't covered", async () => {
  await render(
    <ModalFrame value={KitModalFrame}>
      <VornaModal visible title="Unggah Faktur Pajak" />
      <NoticeHost renderToastType={{}} />
    </ModalFrame>,
  );
  await act(async () => showSnackbar({ text: 'File terlalu besar' }));
  const [modal] = screen.container?.queryAll(({ type }) => type === 'Modal') ?? [];
  if (!modal) throw new Error('No modal is open');
  expect(within(modal).getByText('File terlalu besar')).toBeOnTheScreen();
  // A single match on the whole screen rules out a second copy on the page behind.
  expect(screen.getAllByText('File terlalu besar')).toHaveLength(1);
});
