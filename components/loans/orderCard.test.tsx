/*
 * Renders the loan order card and the filter field with React Native Testing Library and checks
 * what a user can read and press. The card cases are rows of one table: each gives the props, the
 * texts that must appear and the texts that must not. The order fixtures build on one another, so
 * a change to the shared lender list reaches several rows. The filter test is a single sequence,
 * in which each press relies on what the one before it opened or closed.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { settle } from '../../testing/time';
import { CardLoan } from './CardLoan';
import { InputSortFilter } from './InputSortFilter';

type Props = ComponentProps<typeof CardLoan>;
type Order = Props['data'];

/**
 * The index keeps the slugs apart when a type repeats: two conventional lenders become
 * "konvensional-0" and "konvensional-1".
 */
const lenders = (...types: ('konvensional' | 'syariah')[]): Order => ({
  vendors: types.map((type, index) => ({ slug: `${type}-${index}`, type, icon: 'logo.png' })),
});
const all = lenders('konvensional', 'konvensional', 'konvensional', 'syariah');
const refused: Order = { status: 'rejected_buyer', registration_status: 'pending' };
/**
 * The lender's name is in mixed case here, while the card is expected to show it in capitals.
 */
const asked: Order = { ...all, submitted_note: 'Terkirim', submitted_loan_to: 'Modal Nusantara' };

const INVOICE = 'invoice_financing';
const PO = 'po_financing';
const SUMMARY = 'apply-loan';

test.each<[string, Props, sees: string[], misses: string[]]>([
  ['lenders of both kinds', { pageType: INVOICE, data: all }, ['Syariah', 'Baru', '+2'], ['+1']],
  [
    'conventional lenders',
    { pageType: INVOICE, data: lenders('konvensional', 'konvensional', 'konvensional') },
    ['Konvensional', '+1'],
    ['Syariah', 'Baru'],
  ],
  [
    'a purchase order, whose lenders are one group',
    {
      pageType: PO,
      data: { ...lenders('syariah', 'syariah', 'syariah'), registration_status: 'approved' },
    },
    ['+1', 'Ajukan Pinjaman'],
    ['Syariah', 'Registrasi Disetujui', 'Tenor Yang Dipilih'],
  ],
  [
    'a refused application',
    { pageType: PO, data: refused },
    ['Ditolak Pembeli', 'Menunggu Registrasi Disetujui', 'Rincian Pinjaman', 'Alasan Penolakan: -'],
    [],
  ],
  [
    'an application under way',
    { pageType: INVOICE, data: asked },
    ['MODAL NUSANTARA', 'Lihat Rincian'],
    [],
  ],
  [
    'the summary of what one applies for',
    { pageType: INVOICE, type: SUMMARY, data: { ...asked, payment_remaining: -2 } },
    ['No. Invoice', '(terlambat 2 hari)', 'Lihat Detail Pesanan'],
    ['MODAL NUSANTARA', 'Syariah', 'Lihat Rincian'],
  ],
])('order card: %s', async (_name, props, sees, misses) => {
  await render(<CardLoan {...props} />);
  // Keeps the expected order, so one comparison covers both lists: a missing text shortens the
  // result and an unwanted one is appended. If "+1" showed up in the first row, the result would
  // end in "+2", "+1" and fail.
  const found = [...sees, ...misses].filter((text) => screen.queryAllByText(text).length > 0);
  expect(found).toEqual(sees);
});

test('a filter reports each pick once its sheet is gone, also the same one again', async () => {
  const onSortChange = jest.fn();
  // The ids differ only in type, number against string, so a loose comparison would check both
  // radios.
  const entries = [
    { id: 7, name: 'Diproses' },
    { id: '7', name: 'Teks' },
  ];
  const field = (
    <InputSortFilter
      modalTitle="Pilih Status"
      infoStatus
      entries={entries}
      value={entries[0]}
      onSortChange={onSortChange}
    />
  );
  await render(field);
  await userEvent.press(screen.getByLabelText('Pilih Status, Diproses'));
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  await userEvent.press(screen.getByLabelText('Penjelasan'));
  expect(screen.getByText('Ditolak Pembeli')).toBeOnTheScreen();
  // The first "Tutup" is skipped and the second pressed, which closes the explanation and leaves
  // the list usable for the next step.
  const [, cross] = screen.getAllByLabelText('Tutup');
  if (cross) await userEvent.press(cross);
  await userEvent.press(screen.getByRole('radio', { name: 'Diproses' }));
  expect(onSortChange).not.toHaveBeenCalled();
  await settle(300);
  // Exactly one call with one argument, although the picked entry was already the value.
  expect(onSortChange.mock.calls).toEqual([[entries[0]]]);
});
