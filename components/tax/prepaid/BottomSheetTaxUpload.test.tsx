/*
 * Plays one seller's way through the upload sheet against a simulated marketplace, from the choice
 * of a PDF to the emptied form after success. Order holds the visibility of the sheet; openSheet
 * mounts it and gives back the market, the notices shown and a reader of the requests. The test is
 * a single story whose steps build on the state left by those before, so a step can't be moved or
 * dropped alone.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { hostNotices } from '../../../foundation/notices';
import { fileOf, openDevice } from '../../../testing/device';
import { swipeDown } from '../../../testing/gestures';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openStore } from '../../../testing/openStore';
import { openView } from '../../../testing/openView';
import { fakeClock, settle } from '../../../testing/time';
import { ButtonMain } from '../../buttons/ButtonMain';
import { BottomSheetTaxUpload } from './BottomSheetTaxUpload';

const PATH = '/disbursement/tax-invoice-prepaid';
/**
 * The sheet takes exactly this size and refuses one byte more: 10485760 passes, 10485761 does not.
 */
const MAX = 10 * 1024 * 1024;

function Order() {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <ButtonMain title="Unggah" onPress={() => setVisible(true)} />
      <BottomSheetTaxUpload
        isVisible={isVisible}
        onClose={() => setVisible(false)}
        invNumber={invoiceOf('paidUntaxed')}
      />
    </>
  );
}

async function press(name: string | RegExp) {
  // Of several matches the first is pressed; the wait covers views that come up with a delay.
  const [found] = await waitFor(() => screen.getAllByText(name), { timeout: 8000 });
  if (found) await userEvent.press(found);
}

async function openSheet() {
  fakeClock();
  const { market, store } = await openStore({ signedIn: true });
  const notices: string[] = [];
  hostNotices({
    show: (notice) => notices.push(notice.kind === 'snackbar' ? notice.text : notice.message),
    hideToasts: () => undefined,
  });
  await openView(store, <Order />);
  await press('Unggah');
  // A function, so that it reads the requests at the time of the call and not those at opening.
  const sent = () =>
    market.control.requests(`${PATH}/${invoiceOf('paidUntaxed')}`).map(({ body }) => body);
  return { market, notices, sent };
}

const pdf = (size: number) => fileOf('faktur-pajak-desember-2026.pdf', 'application/pdf', size);
const save = () => screen.getByRole('button', { name: 'Simpan' });

test('a PDF of at most 10 MB goes with the day that the seller has confirmed', async () => {
  const { market, notices, sent } = await openSheet();
  openDevice([pdf(MAX + 1)], [pdf(MAX)]);
  await press('Pilih Dokumen');
  await settle(200);
  expect(notices).toEqual(['File terlalu besar, maksimum 10 MB.']);
  await press('Pilih Dokumen');
  await screen.findByText('faktur-pajak-desember-2026....');
  await press('Pilih tanggal faktur pajak');
  await press('15');
  // The swipe comes while the calendar is open with the 15th marked; the next opening must go on
  // there, or 'Pilih Tanggal' would not be found.
  await swipeDown();
  await settle(500);
  await press('Unggah');
  await press('Pilih Tanggal');
  await screen.findByText(/^15 \w+ \d{4}$/);
  expect(save()).toBeEnabled();

  const path = `${PATH}/:invoice`;
  market.control.route({ method: 'POST', path, refuse: 'Faktur tidak terbaca', times: 1 });
  await press('Simpan');
  await waitFor(() => expect(notices).toContain('Faktur tidak terbaca'));
  // Without an answer it goes once more.
  market.control.route({ method: 'POST', path, drop: 'after', times: 1 });
  await press('Simpan');
  await press('Selesai');
  await settle(500);
  const body = {
    tax_invoice_date: expect.stringMatching(/^\d{4}-\d\d-15$/),
    file: expect.objectContaining({ name: 'faktur-pajak-desember-2026.pdf' }),
  };
  // One body for the refused try, one for the try whose answer was dropped and one for its
  // repetition, all alike.
  expect(sent()).toEqual([body, body, body]);
  await press('Unggah');
  await screen.findByText('Pilih tanggal faktur pajak');
  expect(save()).toBeDisabled();
});
