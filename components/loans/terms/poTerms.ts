/*
 * Holds the wording of the terms for PO financing as plain data: opening paragraphs and a list of
 * titled sections, without any layout. PoTerms maps over both constants, takes the section
 * numerals and item numbers from the positions, and passes paragraphs, leads, items and parts
 * through Runs, which turns a pair of `**` into bold. Titles are the exception: they go straight
 * into a text element, so such marks in a title would show as typed. The data is built once, when
 * the module loads, and the support contact is set into two sentences at that moment.
 */
import { config } from '../../../platform/app/config';

/** `**` encloses a defined term; foreign words are set apart by themselves. */
type TermsItem =
  | string
  | { text: string; parts: readonly (readonly [mark: string, text: string])[] };
/**
 * The title carries no numeral, because PoTerms puts one in front of it, and it doubles as the
 * React key, so two sections must not share a title. A lead is shown unnumbered between the
 * heading and the items. Either of the two may be left out: "JANGKA WAKTU" has only a lead and
 * "KETENTUAN UMUM" only items. Leave an unused lead undefined rather than empty, since the
 * component tests for undefined and would render an empty text otherwise. An item with parts
 * brings the marks of those parts itself, whereas its own number comes from its position.
 */
type TermsSection = { title: string; lead?: string; items?: readonly TermsItem[] };

/**
 * Read once at module load, so a later change of the setting does not reach the sentences below.
 * The `||` covers an empty setting as well as an absent one. The fallback is a phrase rather than
 * an address and has to fit the grammar of both places that use it, after "disampaikan melalui" in
 * the privacy section and after "dapat dikirim meluai" in the notices; without a setting the first
 * reads "disampaikan melalui layanan bantuan kami." Keep new uses behind a similar preposition, so
 * that an address and the phrase both read well.
 */
const EMAIL = config('SUPPORT_EMAIL') || 'layanan bantuan kami';

/**
 * Each entry becomes a paragraph of its own above the first section, without a number. The text
 * itself is the React key, so two paragraphs must not be identical. They pass through the same
 * word pattern as the rest, and that pattern ignores case: "PLATFORM" in the second paragraph is
 * set in italics just like "platform" in the first section. The `as const` makes the list a
 * readonly tuple, so code that tries to add or replace a paragraph does not compile.
 */
export const PO_TERMS_OPENING = [
  'Syarat dan ketentuan ini mengatur penggunaan layanan pengajuan pendanaan yang tersedia di Vorna UMKM.',
  'MOHON MEMBACA SELURUH SYARAT DAN KETENTUAN INI DENGAN SAKSAMA SEBELUM MENGISI PENGAJUAN PENDANAAN DI PLATFORM INI.',
] as const;

/**
 * The order is part of the content. "TINDAKAN YANG DILARANG" stands at index 3 and is therefore
 * headed "IV.", and its third item is marked "3."; a section or item put in between renumbers
 * those after it. Some lists are also one running sentence: the prohibited acts end in semicolons
 * and the last one in a full stop, and the first privacy bullet ends in "atau", so moving such
 * entries means adjusting their endings. The `**` marks are used only where a term is defined;
 * later sections write the same terms with capitals alone.
 */
export const PO_TERMS: readonly TermsSection[] = [
  {
    title: 'KETENTUAN UMUM',
    items: [
      'Syarat dan ketentuan ini mengikat Pengguna dan Vorna UMKM sejak Pengguna menyatakan setuju.',
      'Vorna UMKM menyediakan platform yang mempertemukan seller dengan Pemberi Dana, dan tidak memberikan Pendanaan sendiri.',
      'Vorna UMKM meneruskan data Pengajuan Pendanaan kepada Pemberi Dana yang dipilih oleh Pengguna.',
      'Perjanjian Pendanaan dibuat antara seller dan Pemberi Dana. Vorna UMKM bukan pihak di dalamnya.',
      'Keputusan untuk menyetujui atau menolak Pengajuan Pendanaan sepenuhnya berada pada Pemberi Dana.',
      'Data yang diberikan Pengguna hanya digunakan untuk keperluan Pengajuan Pendanaan.',
      'Pengguna wajib memastikan bahwa data yang diberikan benar, lengkap dan terbaru.',
      'Syarat dan ketentuan ini berlaku bersama syarat penggunaan Vorna UMKM yang telah disetujui Pengguna.',
    ],
  },
  {
    title: 'DEFINISI',
    lead: 'Dalam syarat dan ketentuan ini, istilah berikut memiliki arti sebagai berikut:',
    items: [
      '**Data Pribadi** adalah data tentang seseorang yang dapat dikenali, baik secara sendiri maupun bersama informasi lain.',
      '**Hari Kalender** adalah setiap hari dalam satu tahun, termasuk hari Minggu dan hari libur nasional.',
      '**Jangka Waktu** adalah lamanya Pendanaan berjalan, dihitung dalam Hari Kalender sejak dana dicairkan.',
      '**Vorna UMKM** adalah platform jual beli yang mempertemukan penjual usaha kecil dengan para pembelinya.',
      '**Pemberi Dana** adalah lembaga jasa keuangan yang menyediakan Pendanaan dan bekerja sama dengan Vorna UMKM.',
      '**Pendanaan** adalah dana yang disalurkan Pemberi Dana dengan pesanan pembelian (PO) sebagai dasarnya.',
      '**Penerima Dana** adalah Pengguna yang Pengajuan Pendanaannya telah disetujui dan dicairkan.',
      '**Pengajuan Pendanaan** adalah permohonan Pendanaan yang dikirim Pengguna melalui Vorna UMKM.',
      '**Pengguna** adalah merchant terdaftar di Vorna UMKM yang memakai layanan pengajuan pendanaan.',
      '**Perjanjian Pendanaan** adalah perjanjian antara Pemberi Dana dan Penerima Dana tentang Pendanaan.',
    ],
  },
  {
    title: 'PROSES PENGAJUAN PENDANAAN',
    items: [
      'Pengajuan Pendanaan hanya dapat dilakukan oleh merchant yang terdaftar dan telah diverifikasi.',
      'Pesanan yang diajukan harus sudah diterima oleh Pengguna dan memenuhi syarat yang ditampilkan di platform.',
      'Pengguna melengkapi dokumen legalitas usaha sebelum mengajukan.',
      'Pengguna memilih Pemberi Dana dan menentukan Jangka Waktu yang diinginkan.',
      'Pengguna memeriksa kembali seluruh data, lalu mengirimkan Pengajuan Pendanaan melalui platform.',
      'Vorna UMKM melakukan validasi awal atas kelengkapan data dan dokumen.',
      'Pembeli diminta menyetujui bahwa pesanan tidak akan dibatalkan atau diubah.',
      'Pengajuan Pendanaan yang lolos validasi awal diteruskan kepada Pemberi Dana.',
      'Pemberi Dana melakukan assessment dan dapat meminta data tambahan kepada Pengguna.',
      'Jika hasil assessment disetujui, Perjanjian Pendanaan ditandatangani secara elektronik.',
      'Jika Pengajuan Pendanaan ditolak, Pengguna menerima pemberitahuan melalui platform.',
      'Dana dicairkan ke rekening Penerima Dana setelah Perjanjian Pendanaan ditandatangani.',
    ],
  },
  {
    title: 'TINDAKAN YANG DILARANG',
    lead: 'Pengguna dilarang melakukan hal berikut. Pelanggaran dapat berakibat pada penolakan pengajuan dan penutupan akses layanan:',
    items: [
      'memberikan data atau dokumen yang palsu, tidak benar atau milik orang lain tanpa izin;',
      'mengajukan pesanan yang sama kepada lebih dari satu Pemberi Dana pada waktu yang sama;',
      'membuat pesanan fiktif di platform, sendiri ataupun bersama pembeli, untuk memperoleh Pendanaan;',
      'memakai Pendanaan untuk kegiatan yang melanggar hukum;',
      'mengganggu keamanan platform atau mengakses data Pengguna lain.',
    ],
  },
  {
    title: 'JANGKA WAKTU',
    lead: 'Syarat dan ketentuan ini berlaku sejak disetujui Pengguna sampai seluruh kewajiban Pengguna kepada Pemberi Dana selesai, atau sampai layanan ini dihentikan.',
  },
  {
    title: 'PENYANGKALAN DAN BATASAN TANGGUNG JAWAB',
    items: [
      'Vorna UMKM tidak menjamin bahwa setiap Pengajuan Pendanaan akan disetujui.',
      'Vorna UMKM tidak bertanggung jawab atas isi dan pelaksanaan Perjanjian Pendanaan.',
      'Vorna UMKM berupaya agar platform selalu tersedia, tetapi tidak menjamin layanan bebas dari gangguan.',
      'Kerugian akibat data yang tidak benar dari Pengguna menjadi tanggung jawab Pengguna sendiri.',
    ],
  },
  {
    title: 'INFORMASI YANG DIKUMPULKAN DAN YANG TEREKAM',
    items: [
      {
        text: 'Untuk memproses Pengajuan Pendanaan, Vorna UMKM mengumpulkan:',
        parts: [
          [
            'a.',
            'identitas Pengguna dan penanggung jawab usaha, termasuk nomor handphone dan alamat surel;',
          ],
          ['b.', 'dokumen legalitas dan data keuangan usaha;'],
          ['c.', 'riwayat transaksi seller di platform;'],
          ['d.', 'data rekening bank untuk pencairan dana.'],
        ],
      },
      'Saat layanan digunakan, sistem dapat merekam jenis handphone, alamat IP, status bluetooth, serta data yang disimpan di local storage.',
    ],
  },
  {
    title: 'KEBIJAKAN PRIVASI',
    items: [
      {
        text: 'Data Pribadi hanya diungkapkan kepada pihak lain apabila:',
        parts: [
          ['●', 'diperlukan oleh Pemberi Dana untuk melakukan assessment; atau'],
          [
            '●',
            'diwajibkan oleh peraturan perundang-undangan atau perintah lembaga yang berwenang.',
          ],
        ],
      },
      'Data Pribadi disimpan selama Pengguna memakai platform dan selama diwajibkan oleh hukum.',
      'Pengguna berhak melihat, memperbaiki dan memperbarui Data Pribadi miliknya.',
      'Pengguna dapat mencabut persetujuan, selama tidak ada Pengajuan Pendanaan yang sedang berjalan.',
      `Permintaan penghapusan Data Pribadi disampaikan melalui ${EMAIL}.`,
      'Penghapusan data di local storage dapat dilakukan sendiri melalui pengaturan handphone.',
    ],
  },
  {
    title: 'JAMINAN DARI PENGGUNA',
    items: [
      'Pengguna adalah merchant yang cakap menurut hukum dan berwenang mewakili usahanya.',
      'Seluruh data dan dokumen yang diberikan adalah benar dan masih berlaku.',
      'Pesanan yang diajukan adalah pesanan nyata dari pembeli.',
      'Pengguna tidak sedang dalam keadaan pailit atau penundaan kewajiban pembayaran utang.',
      'Pengguna akan memakai Pendanaan untuk memenuhi pesanan yang diajukan.',
      'Pengguna akan melunasi kewajibannya sesuai Perjanjian Pendanaan.',
      'Pengguna membebaskan Vorna UMKM dari tuntutan yang timbul akibat kelalaian Pengguna.',
    ],
  },
  {
    title: 'SERVICE LEVEL AGREEMENT (SLA)',
    lead: 'Waktu pemrosesan Pengajuan Pendanaan adalah sebagai berikut:',
    items: [
      'Validasi awal oleh Vorna UMKM paling lama 2 (dua) Hari Kalender sejak data lengkap diterima.',
      'Proses assessment oleh Pemberi Dana mengikuti ketentuan masing-masing Pemberi Dana.',
    ],
  },
  {
    title: 'HUKUM YANG BERLAKU DAN PENYELESAIAN PERSELISIHAN',
    items: [
      'Syarat dan ketentuan ini tunduk pada hukum Republik Indonesia.',
      'Perselisihan antara seller dan Vorna UMKM diselesaikan lebih dahulu secara musyawarah.',
      'Jika musyawarah tidak berhasil dalam 30 (tiga puluh) Hari Kalender, perselisihan diselesaikan melalui pengadilan yang berwenang.',
      'Perselisihan tentang Perjanjian Pendanaan diselesaikan antara seller dan Pemberi Dana.',
    ],
  },
  {
    title: 'PERUBAHAN ATAS SYARAT DAN KETENTUAN',
    lead: 'Vorna UMKM dapat mengubah syarat dan ketentuan ini dan akan memberitahukannya melalui platform. Dengan tetap memakai layanan setelah perubahan berlaku, Pengguna menyetujui perubahan tersebut.',
  },
  {
    title: 'PEMBERITAHUAN',
    items: [
      `Pertanyaan tentang layanan ini dapat dikirim melalui ${EMAIL}.`,
      'Keluhan disampaikan dengan menyebutkan nama merchant dan nomor pesanan.',
      'Laporan dugaan penyalahgunaan data ditindaklanjuti paling lama 3 (tiga) Hari Kalender.',
      'Pemberitahuan kepada Pengguna dikirim ke alamat surel atau nomor handphone yang terdaftar.',
    ],
  },
  {
    title: 'KETENTUAN LAIN-LAIN',
    items: [
      'Jika salah satu ketentuan dinyatakan tidak berlaku, ketentuan lainnya tetap mengikat.',
      'Pengguna tidak dapat mengalihkan hak dan kewajibannya tanpa persetujuan tertulis.',
      'Persetujuan yang diberikan secara elektronik memiliki kekuatan hukum yang sama dengan tanda tangan.',
      'Vorna UMKM dapat menghentikan layanan ini di platform dengan pemberitahuan terlebih dahulu.',
      'Penghentian layanan tidak menghapus kewajiban yang telah timbul.',
      'Biaya yang dikenakan Pemberi Dana diatur dalam Perjanjian Pendanaan.',
      'Judul setiap bagian hanya untuk memudahkan pembacaan.',
      'Dengan menekan tombol setuju, seller menyatakan telah membaca dan memahami seluruh ketentuan ini.',
    ],
  },
];
