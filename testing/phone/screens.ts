/*
 * Pairs screens with a text to be found on them and, where they need parameters, with a function
 * that makes these from the seller's account. The functions run only when somebody calls them, so
 * building the tables sends no request. Several take the first record of a list in the account;
 * those about an order or a bill ask the marketplace through `answer`, which signs in, sends JSON
 * and unpacks the reply. Making the parameters for `payment-confirmation` also books a courier, so
 * it changes the marketplace and doesn't just read from it.
 */
import type { PrivateParams, TabParams } from '../../core/navigation/params.ts';
import type { Account } from '../../sandbox/marketplace.ts';
import type { PlanName } from '../../sandbox/seed/plans.ts';
import type { Registers } from '../../sandbox/seed/registers.ts';
import type { TransactionOrder } from '../../services/types/order.ts';
import { market } from './market.ts';
import { put } from './native/fileStore.ts';
import { LOADING } from './seen.ts';

/**
 * A pattern serves where only part of the text is fixed: `/^#PO-.*-0011$/` holds the start and the
 * end of a number and leaves its middle open.
 */
type Text = string | RegExp;

/** What a screen shows of its own, and what it is opened with where it needs that. */
type Opening<Given> = Text | [shows: Text, given: (seller: Account) => Given | Promise<Given>];

/**
 * Ties each function's result to the parameters of its own screen, so one that returns another
 * screen's parameters doesn't compile. A bare text is accepted whatever the parameters are, so the
 * compiler doesn't point out a screen that lacks them.
 */
type Openings<All> = { [Key in keyof All]: Opening<All[Key]> };

/**
 * The tables name an order by its plan and look its number up when the parameters are made, so
 * they needn't repeat numbers that the marketplace keeps.
 */
const invoiceOf = async (plan: PlanName) => (await market.order(plan)).invoice_number;

/** What the marketplace answers the seller; with a body it is sent something. */
async function answer<Data>(path: string, body?: object): Promise<Data> {
  // Awaited before the request is built, because the token goes into its headers. This happens on
  // every call, so a caller needs no sign-in of its own.
  const authorization = `Bearer ${await market.signIn()}`;
  const { bytes } = await market.receive({
    method: body ? 'POST' : 'GET',
    url: `http://127.0.0.1/api${path}`,
    headers: Object.entries({ authorization, 'content-type': 'application/json' }),
    body: body && JSON.stringify(body),
  });
  // The payload is taken from under `data`. `Data` is only the caller's word for its shape:
  // nothing compares the two at run time. A reply that isn't JSON throws here, and the caller's
  // promise rejects.
  return JSON.parse(new TextDecoder().decode(bytes)).data;
}

/**
 * Followed by an invoice number, this is the address for reading one order; with a further step
 * behind the number, it is the one for booking its courier.
 */
const ORDERS = '/seller/transaction/orders';

/** An order as the app knows it. */
const orderOf = async (plan: PlanName) =>
  answer<TransactionOrder>(`${ORDERS}/${await invoiceOf(plan)}`);

/**
 * Works in two steps: the plan is given while the table is built, and the order is fetched only
 * when the returned function is called. Without the inner function each entry would send its
 * request as the module loads. The screens that use it take the whole order as `detail`.
 */
const about = (plan: PlanName) => async () => ({ detail: await orderOf(plan) });

/** For the form that changes a register's first record. */
const first =
  <Name extends keyof Registers>(name: Name) =>
  ({ registers }: Account): { action: 'edit'; item: Registers[Name][number] | undefined } => ({
    action: 'edit',
    item: registers[name][0],
  });

/** A courier is booked and still to be paid. */
async function unpaidShipment() {
  // Kept in a variable because it is needed twice: in the address of the booking, and as the
  // parameter that the payment screen opens with.
  const invoice_number = await invoiceOf('acceptedTempo');
  // The body makes `answer` send a POST. It has to be awaited: the parameters may be handed out
  // only once the booking has been answered, or the screen could ask for a payment that isn't
  // there yet. The reply itself isn't used.
  await answer(`${ORDERS}/${invoice_number}/create-payment-shipping-subscription`, {
    seller_delivery_type: 'pickup',
    courier_code: 'kilat',
    courier_name: 'Kilat Ekspres',
    courier_service_code: 'reg',
    courier_service_name: 'Reguler',
    payment_method_code: 'BCA',
    payment_method_type: 'VIRTUAL_ACCOUNT',
  });
  return { invoice_number };
}

/**
 * Relies on the order in which the marketplace lists the bills: the first one is taken, and
 * nothing is sorted here.
 */
async function newestFee() {
  const { seller_trx_fee: bills } = await answer<{ seller_trx_fee: { invoice_number: string }[] }>(
    '/seller/trx-fee',
  );
  // The screen's `id` is the bill's invoice number. An empty list gives an `id` of undefined
  // instead of throwing, so a lack of bills shows only on the screen.
  return { id: bills[0]?.invoice_number };
}

/** A page of one of the marketplace's sites. */
const PAGE = 'http://127.0.0.1:4000/outside/info';
/**
 * Fills the places where a screen's parameters must hold a callback, such as `callback` or
 * `backHandlerBalance`, when the opening has no use for what it would report.
 */
const nothing = () => undefined;

/**
 * Unlike `SCREENS` this isn't `Partial`, so a tab added to `TabParams` as a required key doesn't
 * compile until it has its text here.
 */
export const TABS: Openings<TabParams> = {
  Beranda: 'Info Penting',
  Transaksi: /^VSO-/,
  Pinjaman: 'Pinjaman Tersedia',
  Chat: 'Rina Wulandari',
  Akun: 'Budi Santoso',
};

/** Any other screen opens without parameters, and has to come to the end of its loading. */
export const SCREENS: Partial<Openings<PrivateParams>> = {
  gate: 'Info Penting',
  complete: 'Punya Nomor Induk Berusaha (NIB)?',
  documentView: [PAGE, () => ({ data: { uri: PAGE } })],
  completeOnboarding: 'Lanjutkan Verifikasi Dokumen',
  completeProfile: 'Jenis Badan Usaha',
  finishComplete: /^Data Toko\/Perusahaan\s+Akan Diverifikasi/,
  profile: 'Budi Santoso',
  addProduct: 'Aktifkan Pre order',
  taxTerms: 'Informasi Opsi Pajak',
  gateProduct: 'Data Produk',
  drawer: 'Info Penting',
  productList: 'Kemeja Batik Lengan Panjang',
  companyProfile: 'Logo Perusahaan',
  companySetting: 'Atur pemegang saham perusahaan.',
  detail: ['Kemeja Batik Lengan Panjang', ({ products }) => ({ id: products[0]?._id })],
  companySdm: 'Rina Kusuma',
  editProfile: 'Nama Lengkap Pemilik Perusahaan',
  companyShareHolder: 'Mitra Sejahtera',
  formCompanyShareHolder: [
    'Budi Santoso',
    ({ registers }) => ({ action: 'edit', id: registers.shareholders[0]?._id }),
  ],
  document: 'KTP Pemilik Perusahaan',
  formCompanySdm: ['Teknik Sipil', first('human_resources')],
  formDoc: 'Nama Dokumen',
  shipment: 'Kilat Ekspres',
  detailTransaction: [
    'Seragam Batik Kantor',
    async () => ({ transaction_id: await invoiceOf('readyOwnCourier') }),
  ],
  statusTransaction: ['Pesanan Dibuat', async () => ({ id: await invoiceOf('readyOwnCourier') })],
  detailSo: 'Seragam Batik Kantor',
  detailInvoice: ['Seragam Batik Kantor', () => ({ type: 'invoice' })],
  bast: 'Seragam Batik Kantor',
  deliveryStatus: ['Paket tercatat siap dikirim', about('readyOwnCourier')],
  formAwb: ['#VSO-0011', about('readyOwnCourier')],
  sendBill: ['#VSO-0016', about('receivedTempo')],
  detailChange: [/^#PO-.*-0011$/, about('readyOwnCourier')],
  formThirdParty: /^Pilih Metode Penjemputan Pesanan/,
  updateAddress: 'Ubah Alamat Penjemputan',
  'payment-status': 'Pesanan Anda sudah selesai dan akan diteruskan kepada Penjual',
  'payment-confirmation': ['8808001234567890', unpaidShipment],
  detailRatingSeller: 'Skor Pengiriman',
  finance: 'Atur neraca perusahaan.',
  vornaKasir: 'KASIR-0017',
  pilihProduk: 'Kertas Daur Ulang Serat Pisang',
  favorite: 'Kopi Arabika Gayo 250 Gram',
  konfirmasi: 'Belum ada produk di pesanan ini',
  'konfirmasi-cash': ['Rp125.000', () => ({ totalTransaksi: 125_000 })],
  'payment-qr': ['Rp125.000', () => ({ total_payment: 125_000 })],
  detailTransactionKasir: [
    'Kopi Arabika Toraja 250 Gram',
    ({ sales }) => ({ ...sales[0], total_payment: sales[0]?.price_total }),
  ],
  previewStrukKasir: ['KASIR-0099', () => ({ orderNumber: 'KASIR-0099' })],
  modal: 'Modal Dasar (Sesuai Akta)',
  bank: 'PT MAJU JAYA SENTOSA',
  neraca: 'Rp850.000.000',
  formBalance: ['Rp540.000.000', first('balance_sheets')],
  spt: '0123456789',
  formSPT: ['0123456789', first('annual_taxes')],
  jobExp: 'Pengadaan Meja Sekolah',
  formJobExp: ['Dinas Pendidikan', first('work_experiences')],
  tools: 'Mesin Potong Kayu',
  formTools: ['Mesin Potong Kayu', first('machine_equipments')],
  review: 'Kain Batik Tulis Parang 2 Meter',
  detailReview: [
    'Barang sesuai foto, pengemasan rapi. Terima kasih!',
    ({ reviews }) => ({ productId: reviews[0]?.product_id, productName: 'Kemeja' }),
  ],
  reviewDetail: 'Detail Penilaian Pembelian',
  documentForm: 'Ubah Dokumen NPWP',
  previewSDM: [/^\/cache\/.*\.pdf$/, () => ({ link: 'files.umkm.example/seed/cv.pdf' })],
  previewJob: [PAGE, () => ({ link: PAGE })],
  previewSPT: [PAGE, () => ({ link: PAGE })],
  previewDocument: [PAGE, () => ({ link: PAGE, title: 'Faktur' })],
  'screen-file-viewer': [PAGE, () => ({ params: PAGE, title: 'Surat' })],
  changePassword: 'Kata Sandi Lama',
  help: /^http/,
  managementFee: /^http/,
  about: /^Versi Aplikasi/,
  term: /^http/,
  'legal-aid': 'Tanya Jawab Hukum UMKM',
  feedback: ['8/10', () => ({ rate: 8 })],
  // Opens the agents' page, which this build doesn't name.
  'live-chat': 'Live Chat',
  'address-coordinate': [
    'Kirim',
    () => ({ coordinate: { latitude: -6.2, longitude: 106.8 }, callback: nothing }),
  ],
  'inbox-chat': [
    'Selamat pagi, apakah bisa dikirim hari ini?',
    () => ({ item: { roomId: 'private:room-seller-majujaya-buyer-rina', id: 'buyer-rina' } }),
  ],
  'template-chat': 'Barang siap dikirim hari ini.',
  'tax-deductible': 'Pengecualian Pemungutan PPh Pasal 22a',
  'esign-list': 'INV-0009',
  'esign-detail': ['Belum Tanda Tangan', () => ({ invoice_number: 'INV-0009' })],
  esign: 'Aktifkan Sekarang',
  'loading-submit': LOADING,
  'loan-available': 'Maya Kusuma',
  loanApply: [
    'Daftar Penyedia Pinjaman',
    async () => ({ pageType: 'invoice_financing', detail: await orderOf('receivedTempo') }),
  ],
  'loan-compare': 'Pilih Penyedia Pinjaman (Minimal 2)',
  'loan-compare-detail': [
    'INV-0016',
    () => ({
      order: { invoice_number: 'INV-0016' },
      selectedSlugs: ['modal-nusantara', 'dana-cakrawala'],
    }),
  ],
  'loan-detail': [
    'Pinjaman dicairkan (Dicairkan)',
    ({ loans }) => ({
      invoice_number: loans.find(({ stage }) => stage === 'Dicairkan')?.invoice_number,
    }),
  ],
  'loan-webview': [PAGE, () => ({ uri: PAGE })],
  'loan-available-webview': [PAGE, () => ({ uri: PAGE })],
  'account-delete': 'Konfirmasi Kata Sandi',
  'complete-data-company': 'Punya Nomor Induk Berusaha (NIB)?',
  'store-decoration': 'Banner Toko',
  'image-editor': [
    'Area potong',
    () => ({ data: { uri: put('ImagePicker', 'jpeg', new Uint8Array(9)) }, callback: nothing }),
  ],
  'register-nib': 'Akan segera hadir!',
  'register-nib-form': 'Nomor KTP (NIK)',
  'register-nib-detail': 'Belum ada data apapun.',
  'transaction-fee': /^BTP-/,
  'transaction-fee-detail': ['Biaya Transaksi Penjual', newestFee],
  'export-history': /^Export_Daftar_Transaksi/,
  notification: 'VSO-0001 dari Rina Wulandari',
  'info-user': 'Info Untukmu',
  'form-bulk-transaction': ['VSO-0035', () => ({ type: 'accept-order', callback: nothing })],
  'network-logger': 'GET 200',
  'operational-schedule': 'Atur Tanggal Libur',
  'set-holiday-date': 'Atur Tanggal Libur',
  'income-balance-detail': ['Tarik Saldo', () => ({ backHandlerBalance: nothing })],
  'choose-category': 'Perlengkapan Kantor',
  'payment-period': '90 Hari / 3 bulan',
  'tax-invoice': 'E-Faktur Pajak',
  'search-tax-invoice': 'Cari NSFP',
  'fund-disbursement': 'Status Saldo Masuk',
};
