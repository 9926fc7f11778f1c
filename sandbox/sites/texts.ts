/*
 * Holds the static Indonesian pages of the sandbox in one table, from a path to a title and a
 * body. The bodies are made once, while the module loads, and shared by all requests, so nothing
 * in them can depend on the seller or on the marketplace's state. Two legal texts come from the
 * seed and lose their first heading on the way in; the rest are written here as templates.
 * `withoutTitle` is called above the place where it stands, which works because function
 * declarations are hoisted; as an arrow function in a constant it would throw at load.
 */
import { html, raw } from 'hono/html';
import { PRIVACY, TERMS } from '../seed/terms.ts';
import { type Content, tell } from './frame.ts';

/**
 * The position counts, not the label: title first, then the body. Hono's `html` gives a promise
 * instead of a string when something inside the template is one, so whoever shows a page has to
 * await the body before using it. The title is kept out of the body, whose own headings therefore
 * start at h2. Keys are compared as they stand: the one that ends in .docx has plain spaces, so a
 * path that is still percent-encoded doesn't find it, and a path without an entry gives undefined,
 * although the record's type promises a text.
 */
type Text = readonly [title: string, content: Content | Promise<Content>];

/** The pages that the app opens by a fixed path, whichever site they are on. */
export const TEXTS: Record<string, Text> = {
  '/syarat-dan-ketentuan': ['Syarat dan Ketentuan', withoutTitle(TERMS.content)],
  '/kebijakan-privasi': ['Kebijakan Privasi', withoutTitle(PRIVACY.content)],
  '/question': [
    'Tanya Jawab',
    html`
      <h2>Kapan pendapatan saya dicairkan?</h2>
      <p>
        Setelah pembeli menerima pesanan dan pembayarannya masuk, pendapatan masuk ke saldo Anda.
      </p>
      <h2>Berapa lama saya dapat menjawab pesanan baru?</h2>
      <p>Empat hari kerja. Setelah itu pesanan dibatalkan oleh sistem.</p>
      <h2>Mengapa dokumen saya ditolak?</h2>
      <p>Alasannya tertera pada dokumen. Perbaiki datanya, lalu unggah dokumen sekali lagi.</p>
      <h2>Bagaimana mengubah rekening bank?</h2>
      <p>Buka Akun, Keuangan, lalu Bank. Perubahan berlaku setelah diverifikasi.</p>
    `,
  ],
  '/biaya-transaksi-penjual': [
    'Biaya Transaksi Penjual',
    html`
      <p>
        Biaya dipotong dari pendapatan setiap pesanan yang selesai. Pesanan yang batal tidak dikenai
        biaya.
      </p>
      <table>
        <tr>
          <th>Biaya</th>
          <th>Dari nilai barang</th>
        </tr>
        <tr>
          <td>Biaya transaksi</td>
          <td>0,75%</td>
        </tr>
        <tr>
          <td>Biaya pembayaran dengan kartu</td>
          <td>2%</td>
        </tr>
      </table>
      <p>Contoh: pesanan senilai Rp1.000.000 yang dibayar lewat transfer dikenai biaya Rp7.500.</p>
    `,
  ],
  '/landing-page/landing-finance': [
    'Modal usaha dari pesanan Anda',
    html`
      <p>Ajukan pinjaman dengan pesanan dari pembeli sebagai jaminan, tanpa agunan lain.</p>
      <h2>Invoice Financing</h2>
      <p>Tagihan yang belum jatuh tempo dicairkan lebih awal, hingga 80% dari nilainya.</p>
      <h2>PO Financing</h2>
      <p>Modal untuk menyiapkan pesanan yang sudah Anda terima.</p>
      <h2>Yang perlu disiapkan</h2>
      <ul>
        <li>KTP dan NPWP penanggung jawab</li>
        <li>NIB, SIUP dan akta perusahaan</li>
        <li>Pesanan dengan pembayaran tempo</li>
      </ul>
      <button onclick="this.textContent = 'Terima kasih!'; ${tell("'success-apply-loan'")}">
        Saya Berminat
      </button>
    `,
  ],
  '/syarat-ketentuan-po-financing': [
    'Syarat dan Ketentuan PO Financing',
    html`
      <ol>
        <li>Pinjaman diberikan oleh mitra pembiayaan yang Anda pilih, bukan oleh marketplace.</li>
        <li>Pembeli menyetujui pinjaman sebelum dana dicairkan.</li>
        <li>Tenor lebih lama dari jangka waktu pembayaran pesanan.</li>
        <li>Pembayaran dari pembeli dipakai lebih dahulu untuk melunasi pinjaman.</li>
        <li>Keterlambatan dikenai denda sesuai perjanjian dengan mitra.</li>
      </ol>
    `,
  ],
  '/landing-page/fitur-jasa': [
    'Transaksi jasa tanpa pengiriman',
    html`
      <p>
        Pesanan jasa tidak lagi memerlukan kurir. Setelah pekerjaan selesai, unggah bukti
        pengerjaan.
      </p>
      <p>
        Pembeli memeriksa bukti itu, lalu menyelesaikan pesanan. Sesudahnya Anda dapat mengirim
        tagihan.
      </p>
    `,
  ],
  '/media/mudah-dan-praktis-tarik-saldo-penjualan-langsung-ke-rekening': [
    'Tarik saldo penjualan langsung ke rekening',
    html`
      <ol>
        <li>Buka Saldo Pendapatan di Beranda.</li>
        <li>Pilih pesanan yang pendapatannya ingin Anda tarik.</li>
        <li>Periksa rekening tujuan, lalu tekan Tarik Saldo.</li>
      </ol>
      <p>Dana tiba di rekening Anda pada hari kerja, paling lambat dalam 2x24 jam.</p>
    `,
  ],
  '/media/shipping-subscription-hadir-dengan-pilihan-kurir-yang-lebih-beragam': [
    'Lebih banyak pilihan kurir',
    html`
      <p>Dengan Shipping Subscription kurir menjemput barang di alamat Anda.</p>
      <p>Ongkos kirim dibayar belakangan, dan status pengiriman terlihat di pesanan.</p>
    `,
  ],
  '/media/kirim-pesanan-dengan-kurir-ekspedisi': [
    'Kirim pesanan dengan kurir',
    html`
      <ol>
        <li>Terima pesanan, lalu kemas barangnya.</li>
        <li>Pilih waktu penjemputan. Kurir datang ke alamat toko Anda.</li>
        <li>Tempelkan label pengiriman dan serahkan barang kepada kurir.</li>
      </ol>
      <p>Nomor resi masuk ke pesanan dengan sendirinya, dan pembeli mengikuti perjalanannya.</p>
    `,
  ],
  '/media/mengenal-sistem-pre-oder-di-vorna-umkm': [
    'Mengenal sistem pre-order',
    html`
      <p>Produk pre-order dibuat setelah dipesan. Tentukan lama pengerjaannya di halaman produk.</p>
      <p>Batas waktu pengiriman dihitung mulai dari hari pengerjaan itu selesai.</p>
    `,
  ],
  '/media/digitalisasi-dokumen-dengan-e-sign-dan-e-meterai': [
    'Digitalisasi dokumen dengan E-Sign dan E-Meterai',
    html`
      <ol>
        <li>Aktifkan akun penanda tangan Anda di menu E-Sign & E-Meterai.</li>
        <li>Pilih pesanan, lalu dokumen yang ingin Anda tanda tangani atau bubuhi meterai.</li>
        <li>Selesaikan prosesnya di halaman penyedia tanda tangan.</li>
      </ol>
      <p>Salinan yang sudah ditandatangani dapat dilihat di detail pesanan.</p>
    `,
  ],
  '/privy/registration': [
    'Pendaftaran tanda tangan elektronik',
    html`<p>
      Di halaman ini penyedia memeriksa identitas Anda. Pendaftaran contoh ini tidak meminta data:
      kembali ke aplikasi, dan akun Anda akan diverifikasi.
    </p>`,
  ],
  '/privy/signing': [
    'Tanda tangan dan meterai elektronik',
    html`<p>
      Di halaman ini Anda membubuhkan tanda tangan atau meterai. Di halaman contoh ini dokumen
      selesai dengan sendirinya: kembali ke aplikasi setelah beberapa saat.
    </p>`,
  ],
  '/pusat-edukasi': [
    'Pusat Edukasi Penjual',
    html`
      <h2>Foto produk yang menjual</h2>
      <p>Pakai cahaya siang, latar polos, dan tunjukkan ukuran barang.</p>
      <h2>Jawab pesan dengan cepat</h2>
      <p>Pembeli kantor membandingkan beberapa toko. Jawaban dalam satu jam sering menentukan.</p>
    `,
  ],
  '/info/batas-waktu': [
    'Batas waktu pesanan',
    html`<p>Pesanan baru dijawab dalam 4 hari kerja dan dikirim dalam 6 hari kerja sesudahnya.</p>`,
  ],
  '/promo/gratis-ongkir': [
    'Gratis ongkir',
    html`<p>Ongkos kirim pesanan di atas Rp500.000 ditanggung marketplace sampai akhir bulan.</p>`,
  ],
  '/registration-toko': [
    'Gabung menjadi mitra kurir',
    html`<p>
      Di halaman ini kurir mendaftarkan toko Anda. Pendaftaran contoh ini tidak menyimpan data.
    </p>`,
  ],
  '/penyedia-jasa-aplikasi-perpajakan': [
    'Penyedia Jasa Aplikasi Perpajakan',
    html`<p>Di halaman ini kantor pajak mencantumkan semua penyedia yang terdaftar.</p>`,
  ],
  '/sertifikat-elektronik': [
    'Sertifikat elektronik',
    html`<p>Mintalah sertifikat di kantor pajak tempat perusahaan Anda dikukuhkan.</p>`,
  ],
  '/nomor-seri-faktur-pajak': [
    'Nomor Seri Faktur Pajak',
    html`<p>Kantor pajak memberikan nomor ini untuk satu tahun pajak.</p>`,
  ],
  '/docs/efaktur/Format - Surat Pernyataan Pindah Penyedia Jasa Aplikasi Perpajakan.docx': [
    'Surat pernyataan pindah',
    html`<p>Di alamat ini ada dokumen yang diisi dan ditandatangani oleh perusahaan.</p>`,
  ],
  '/account/login': [
    'Portal pajak',
    html`<p>
      Di halaman ini Anda masuk ke layanan kantor pajak. Halaman contoh ini tidak meminta kata
      sandi.
    </p>`,
  ],
};

/** The page has a title already. */
function withoutTitle(text: string) {
  // Only the first h2 goes, as the pattern has no g flag: a text with the headings A, B and C
  // keeps B and C. The lazy `.*?` stops at the nearest closing tag; a greedy one would also take
  // everything up to the last heading on the same line. The dot doesn't match a line break and the
  // opening tag must have no attributes, otherwise that heading is passed over and a later one
  // that fits is removed instead. Without any match the text stays whole. `raw` marks the result
  // as finished HTML; without it a template would escape the tags and show them as text.
  return raw(text.replace(/<h2>.*?<\/h2>/, ''));
}
