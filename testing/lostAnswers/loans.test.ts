/*
 * Loses the answers to three requests about financing: applying for a loan, asking for access and
 * agreeing to the terms. The first and the last share `openOrder` and differ in whether the terms
 * were agreed to beforehand. The access request starts from the list of loans instead and needs a
 * feature flag, which outlives a single app.
 */
import { act } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { nav } from '../../core/navigation/navigation';
import { getPoFinanceAvailable } from '../../features/loans/store/loanAvailable/actions';
import type { AvailableLoan } from '../../services/types/loan';
import { openApp } from '../openApp';
import { settle } from '../time';
import { loseAnswers } from './lostAnswer';

const FINANCE = '/seller/finance/po-financing';

const isOpen = ({ invoice_number }: AvailableLoan) => invoice_number === 'INV-0009';

/** The lenders of an order that is open for financing. */
async function openOrder(poTerms: boolean) {
  const app = await openApp('help', { signedIn: true });
  // Set before "Ajukan Pinjaman" is pressed: true leads on to the loan's form, false to the terms.
  app.market.account().poTerms = poTerms;
  await act(async () => {
    const { dispatch, getState } = app.store;
    // The list has to be loaded before the state is read, because the screen gets the whole order
    // as a param and not just its number. Without the await, `find` could come up empty.
    await dispatch(getPoFinanceAvailable({ page: 1, limit: 50 }, 'RESET'));
    const { data } = getState().loanAvailable.listPo;
    nav.navigate('loanApply', { pageType: 'po_financing', order: data.find(isOpen) });
  });
  await settle(600);
  await app.press('Ajukan Pinjaman');
  return app;
}

loseAnswers([
  {
    name: 'a loan is applied for',
    write: { method: 'POST', path: `${FINANCE}/apply-loan` },
    async open() {
      const app = await openOrder(true);
      await app.type('Tenor', '45');
      await app.press('Konfirmasi');
      return app;
    },
    press: ['Ya, Ajukan'],
    truth: 'Berhasil!',
  },
  {
    name: 'access to financing is asked for',
    write: { method: 'POST', path: `${FINANCE}/request-access` },
    async open() {
      // The flag belongs to the module and not to the app, so each opening switches it on again
      // after an earlier `truth` has switched it off.
      FEATURE_FLAG.PO_FINANCING = true;
      const app = await openApp('drawer', { signedIn: true });
      // Access is withdrawn before the list opens, so that pressing PO Financing leads to the
      // request for it.
      app.market.account().poAccess = { allowed: false, status: null };
      await app.open('loan-available');
      await app.waitFor('VSO-0016');
      await app.press(/^PO Financing/);
      await app.press('Ajukan Akses PO Financing');
      return app;
    },
    press: ['Kirim'],
    async truth(app) {
      await app.waitFor('Pengajuan Akses PO Financing Telah Dikirim');
      FEATURE_FLAG.PO_FINANCING = false;
    },
  },
  {
    name: 'the terms of financing are agreed to',
    write: { method: 'POST', path: '/seller/approval-po-financing-tnc' },
    async open() {
      const app = await openOrder(false);
      await app.press(/^Saya sudah membaca/);
      return app;
    },
    press: ['Ya, Saya Setuju'],
    truth: /^Nilai Minimal Tenor/,
  },
]);
