type Order = { invoice_number: string };

/** The data of a message, and what is pressed on the screen that it opens. */
type News = [data: Record<string, string>, next?: string];

type Interrupted = {
  /** The list or order, and the form over it. */
  open: [screen: string, params?: object][];
  /** Pressed first: a hint that covers the form. */
  first?: string;
  field: string;
  text: string;
  /** Pressed for a file; the last asks the device for one. */
  file?: string[];
  /** About the screen below, and about another record. */
  news: [News, News];
};

const naming = (route_mobile: string, params = {}) => ({
  route_mobile,
  route_params_mobile: JSON.stringify(params),
});
const about = ({ invoice_number }: Order) => ({ type: 'process-order', invoice_number });
const room = (buyer: string) => ({
  item: {
    roomId: `private:room-seller-majujaya-buyer-${buyer}`,
    userId: ['seller-majujaya', `buyer-${buyer}`],
    title: buyer,
  },
});

/** Forms that messages interrupt: the seller follows each, goes a step on and comes back. */
export const interruptedForms = (order: Order, other: Order): Record<string, Interrupted> => ({
  register: {
    open: [['companySdm'], ['formCompanySdm']],
    field: 'Nama',
    text: 'Dewi Lestari',
    file: ['Klik untuk upload dokumen', 'Dokumen'],
    news: [
      [naming('companySdm'), '+ Tambah SDM'],
      [about(other), 'Chat'],
    ],
  },
  document: {
    open: [['document'], ['documentForm', { document_type: 'identity_file' }]],
    field: 'Nomor Dokumen',
    text: '3174052304780009',
    file: ['Klik untuk upload dokumen', 'Dokumen'],
    news: [
      [naming('document'), 'Ubah'],
      [about(other), 'Chat'],
    ],
  },
  waybill: {
    open: [
      ['detailTransaction', { transaction_id: order.invoice_number }],
      ['formAwb', { detail: order }],
    ],
    field: 'Nomor Resi',
    text: 'KLT-1',
    news: [[about(order), 'Chat'], [naming('formAwb', { detail: other })]],
  },
  chat: {
    open: [
      ['detailTransaction', { transaction_id: order.invoice_number }],
      ['inbox-chat', room('rina')],
    ],
    field: 'Pesan',
    text: 'Siap, Bu',
    file: ['Lampirkan file', 'Dokumen'],
    news: [[about(other), 'Chat'], [naming('inbox-chat', room('cahaya'))]],
  },
  product: {
    open: [['productList'], ['addProduct']],
    first: 'Mengerti',
    field: 'Nama Produk',
    text: 'Kemeja Lurik',
    file: ['Foto Utama', 'Galeri'],
    news: [
      [naming('productList'), 'Ubah Produk'],
      [about(other), 'Chat'],
    ],
  },
});
