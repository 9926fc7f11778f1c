import { config, type ConfigKey } from '../platform/app/config';
import { links } from '../platform/web/links';

/** Blanks stay readable; what would end the text or add to the link is written in code. */
const inQuery = (text: string) => text.replace(/[%&#+=]/g, encodeURIComponent);

async function openChat(message: string) {
  const phone = config('SUPPORT_WHATSAPP');
  const text = inQuery(message);
  if (await links.open(`whatsapp://send?text=${text}&phone=${phone}`)) return;
  const query = `phone=${phone}&text=${text}&type=phone_number&app_absent=0`;
  await links.open(`${config('WHATSAPP_WEB_URL')}/send/?${query}`);
}

const openPage = (site: ConfigKey, path: string) => void links.open(config(site) + path);

/** A WhatsApp chat with the marketplace's support. */
export function contactWhatsapp() {
  void openChat(config('SUPPORT_GREETING'));
}

export function contactWhatsappCustomText(text: string) {
  void openChat(text);
}

/** The tax office's portal. */
export function goToDjpOnline() {
  openPage('TAX_PORTAL_URL', '/account/login');
}

/** The tax services (PJAP) that a company may already be registered with. */
export function infoTaxServices() {
  openPage('TAX_SERVICES_URL', '');
}

/** The letter by which a company moves to another tax service. */
export function openStatementTemplate() {
  openPage(
    'PUBLIC_BUCKET_URL',
    '/docs/efaktur/Format%20-%20Surat%20Pernyataan%20Pindah%20Penyedia%20Jasa%20Aplikasi%20Perpajakan.docx',
  );
}

export function infoSaldoRefund() {
  openPage('INFO_SITE_URL', '/media/mudah-dan-praktis-tarik-saldo-penjualan-langsung-ke-rekening');
}

/** How the marketplace's couriers fetch and deliver an order. */
export function infoShipping() {
  openPage('INFO_SITE_URL', '/media/kirim-pesanan-dengan-kurir-ekspedisi');
}

export function infoShippingSubscription() {
  openPage(
    'INFO_SITE_URL',
    '/media/shipping-subscription-hadir-dengan-pilihan-kurir-yang-lebih-beragam',
  );
}

/** The blanks of the query's values are written as "+". */
export function infoPreOrder() {
  openPage(
    'INFO_SITE_URL',
    '/media/mengenal-sistem-pre-oder-di-vorna-umkm?utm_source=Dashboard+Seller&utm_medium=Banner&utm_campaign=Pre+ORder+Seller&utm_id=Pre+Order+Seller',
  );
}

export function infoServiceOrders() {
  openPage('PUBLIC_SITE_URL', '/landing-page/fitur-jasa');
}

/** The postal courier's registration. `log` is `analyticsShipSubs` of `core/reporting`. */
export function handleSubsPOSJoin(log: (event: string) => void) {
  log('m_ss_2_click_btn_join_member_POS');
  openPage('COURIER_PARTNER_URL', '/registration-toko');
}

/** How the documents of an order are signed and stamped. */
export function infoEsign() {
  openPage('INFO_SITE_URL', '/media/digitalisasi-dokumen-dengan-e-sign-dan-e-meterai');
}

export function openTerms() {
  openPage('PUBLIC_SITE_URL', '/syarat-dan-ketentuan');
}

export function openPrivacyPolicy() {
  openPage('PUBLIC_SITE_URL', '/kebijakan-privasi');
}

export function mailSupport() {
  void links.mail(config('SUPPORT_EMAIL'));
}
