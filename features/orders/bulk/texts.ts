/**
 * Holds the Indonesian wording of the bulk actions, keyed by BulkType, so that a screen or a
 * tooltip finds its texts by the kind of action alone. One table serves the form, with
 * placeholders that its reader has to replace; the other serves the walkthrough tooltips, with a
 * title and a description for each step. Both are Records over the union, so a further kind of
 * action doesn't compile until each table has an entry for it.
 */
export type BulkType = 'accept-order' | 'sent-order';

/** What the screen of a bulk action says; "{count}" and "{message}" are filled in. */
export const bulkConfig: Record<BulkType, Readonly<Record<string, string>>> = {
  'accept-order': {
    title: 'Terima Pesanan Sekaligus',
    status_pesanan: 'Pesanan Baru',
    title_button_submit: 'Terima',
    placeholder_search: 'Cari nama pembeli, produk, resi, atau vso',
    modal_confirm_title: 'Terima {count} pesanan sekaligus?',
    modal_confirm_desc:
      'Semua pesanan baru yang sudah kamu pilih akan berubah status menjadi “diproses”.',
    modal_confirm_btn: 'Terima {count} Pesanan',
    modal_succes_title: 'Yeay! {count} Pesanan berhasil diterima',
    modal_success_desc:
      'Semangat menyiapkan pesanan! Makin cepat diterima pembeli makin cepat dapat cuan!',
    modal_error_title: 'Semua pesanan kamu gagal diterima',
    modal_partial_error_title: '{message} pesanan kamu gagal diterima',
    modal_partial_error_desc:
      'Terdapat pesanan yang gagal diterima. Silakan periksa dan coba lagi untuk menerima pesanan',
  },
  'sent-order': {
    title: 'Kirim Pesanan Sekaligus',
    status_pesanan: 'Pesanan Siap Dikirim',
    title_button_submit: 'Kirim',
    placeholder_search: 'Cari no Sales Order',
    modal_confirm_title: 'Kirim {count} pesanan sekaligus?',
    modal_confirm_desc:
      'Pastikan semua pesanan sudah sesuai. Semua pesanan  yang sudah kamu pilih akan berubah status menjadi “Siap Dikirim”.',
    modal_confirm_btn: 'Kirim {count} Pesanan',
    modal_succes_title: 'Yeay! {count} Pesanan Siap Dikirim',
    modal_success_desc:
      'Semangat packing dan jangan lupa tempel label pengirimannya ya! Pembeli senang, cuan pasti datang!',
    modal_error_title: 'Semua pesanan kamu gagal dikirim',
    modal_partial_error_title: '{message} pesanan kamu gagal dikirim',
    modal_partial_error_desc:
      'Terdapat pesanan yang gagal dikirim. Silakan periksan dan coba lagi untuk melakukan pengiriman pesanan',
  },
};

/**
 * The part of a tooltip that is pure text; the menu and the courier sheet spread it into
 * TooltipWalkthrough and add visibility and position themselves. The step names are checked by the
 * compiler, whereas the inner keys of bulkConfig are plain strings, which its readers have to
 * match letter for letter. A step can mean different things for the two kinds: 'choice' is about
 * picking orders one by one for 'accept-order', but about picking a courier for 'sent-order'.
 */
type Step = { title: string; description: string };

/** The steps of the two walkthroughs, in the order in which the seller meets them. */
export const walkthroughConfig: Record<
  BulkType,
  Record<'bar' | 'menu' | 'choice' | 'all' | 'submit', Step>
> = {
  'accept-order': {
    bar: {
      title: 'Aksi Sekaligus',
      description: 'Klik disini untuk melakukan terima pesanan sekaligus.',
    },
    menu: { title: 'Terima Pesanan', description: 'Klik disini untuk terima pesanan sekaligus.' },
    choice: {
      title: 'Pilih Pesanan',
      description: 'Klik disini untuk memilih pesanan satu persatu.',
    },
    all: { title: 'Pilih Semua', description: 'Klik disini untuk memilih seluruh pesanan.' },
    submit: {
      title: 'Terima Pesanan Sekaligus',
      description: 'Klik disini untuk menerima pesanan sekaligus.',
    },
  },
  'sent-order': {
    bar: {
      title: 'Aksi Sekaligus',
      description: 'Klik disini untuk melakukan kirim pesanan sekaligus.',
    },
    menu: {
      title: 'Pengiriman Sekaligus',
      description: 'Klik disini untuk kirim pesanan sekaligus.',
    },
    choice: {
      title: 'Pilih Kurir untuk Kirim Sekaligus',
      description:
        'Anda dapat melakukan aksi pengiriman sekaligus dengan memilih salah satu kurir.',
    },
    all: {
      title: 'Pesanan Otomatis Terpilih',
      description: 'Pastikan seluruh pesanan yang terpilih sudah sesuai.',
    },
    submit: {
      title: 'Kirim Pesanan Sekaligus',
      description: 'Klik disini untuk kirim pesanan seluruh yang dipilih sekaligus.',
    },
  },
};
