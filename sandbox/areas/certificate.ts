/*
 * Keeps the account's one signing certificate in tax.sertel. An upload replaces that record with a
 * waiting, inactive one, and the activation route then switches the same record on or off. A
 * separate route offers the seller's tax data to fill in the form, taken from the seller and the
 * tax number document.
 */
import { daysAhead, nowText } from '../clock.ts';
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { ok } from '../reply.ts';

/** What signs the tax invoices, and the switch for making them automatically. */
export function certificate(api: Api) {
  api.get('/seller/efaktur/sertel', (c) => ok(c, c.var.account.tax.sertel));

  api.post('/seller/efaktur/upload-sertel', async (c) => {
    // The file is asked for but taken out of the rest, and neither it nor the passphrase goes into
    // the record.
    const { filep12: _file, ...sent } = await input(c, {
      filep12: 'file',
      passphrase: 'text',
      signatory_type: 'text',
      signer: 'text',
      signatory_position: 'text',
      npwp_seller: 'text',
      npwp_seller_name: 'text',
      npwp_seller_address: 'text',
    });
    // A whole new record is set, so an earlier activation or withdrawal doesn't carry over. An
    // address ending in ", Bandung" gives "Bandung" as the place; one without ", " is used in
    // full.
    c.var.account.tax.sertel = {
      is_active: false,
      status_efaktur: 'WAITING',
      revoke_data: false,
      upload_at: nowText(),
      valid_to: daysAhead(730),
      expired: 730,
      subject_company_name: sent.npwp_seller_name,
      npwp: sent.npwp_seller,
      signer: sent.signer,
      signatory_position: sent.signatory_position,
      signatory_type: sent.signatory_type,
      // The app writes the town behind the address.
      signing_location: sent.npwp_seller_address.split(', ').at(-1),
    };
    return ok(c);
  });

  /** Nothing sent activates again; false deactivates, true withdraws the records as well. */
  api.post('/seller/efaktur/activation', async (c) => {
    const { revoke_data } = await input(c, { revoke_data: 'boolean?' });
    const { sertel } = c.var.account.tax;
    // The comparison with undefined matters: a plain test for falsy would make a sent false
    // activate the certificate.
    Object.assign(sertel, {
      is_active: revoke_data === undefined,
      revoke_data: revoke_data === true,
    });
    return ok(c, { message: sertel.is_active ? 'E-faktur aktif' : 'E-faktur dinonaktifkan' });
  });

  api.post('/seller/npwp/efaktur', (c) => {
    const { seller } = c.var.account.user;
    const file = c.var.account.documents.find(({ type }) => type === 'npwp_file')?.data;
    // A document that was just handed in has approval status 1, so the answer stays an empty
    // object until that becomes 2.
    if (!seller || file?.approval_status !== 2) return ok(c, {});
    return ok(c, {
      npwp_seller: seller.npwp,
      npwp_seller_name: seller.name,
      npwp_seller_address: seller.address,
      npwp_seller_phone: seller.phone_number,
      npwp_seller_img: file.doc_ref,
    });
  });
}
