/*
 * Runs the sheet through its ways of closing and checks how its buttons are styled. `Reason` plays
 * a caller whose closing empties the very text that also decides `visible`.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { pressBackdrop, pressBackKey } from '../../testing/gestures';
import { VornaModal } from '../index';

function Reason({ allowBackPress }: { allowBackPress?: boolean }) {
  const [reason, setReason] = useState('Stok habis');
  const close = () => setReason('');
  return (
    <VornaModal
      visible={reason !== ''}
      allowBackPress={allowBackPress}
      onRequestClose={close}
      title="Alasan"
      description={reason}
      primaryButton={{ label: 'Tutup', onPress: close }}
    />
  );
}

test.each([
  ['the back key', pressBackKey],
  ['a tap beside it', pressBackdrop],
  ['its button', () => userEvent.press(screen.getByText('Tutup'))],
])('%s closes the sheet', async (_name, close) => {
  await render(<Reason />);
  await close();
  // The title never changes, so its absence shows that the content itself has gone and not merely
  // that the reason was emptied.
  expect(screen.queryByText('Alasan')).toBeNull();
});

test('without allowBackPress only the back key leaves the sheet open', async () => {
  await render(<Reason allowBackPress={false} />);
  await pressBackKey();
  expect(screen.getByText('Stok habis')).toBeOnTheScreen();
  // The sheet is still open from the step before, so this tap proves that `allowBackPress` doesn't
  // bind the backdrop.
  await pressBackdrop();
  expect(screen.queryByText('Alasan')).toBeNull();
});

test('the two buttons share the row, and what the caller sets wins', async () => {
  await render(
    <VornaModal
      visible
      secondaryButton={{ label: 'Batal' }}
      primaryButton={{ label: 'Hapus', color: 'error' }}
    />,
  );
  const [cancel, remove] = screen.getAllByTestId('button');
  // 'Batal' brings only a label and so shows the sheet's own defaults; 'Hapus' brings a colour but
  // keeps the sheet's size.
  expect(cancel).toHaveStyle({ minHeight: 44, borderColor: '#444B55' });
  expect(remove).toHaveStyle({ minHeight: 44, backgroundColor: '#EE3124' });
  for (const button of [cancel, remove]) expect(button?.parent).toHaveStyle({ flex: 1 });
});
