/**
 * Holds the marketplace's terms and its privacy policy as HTML in Indonesian, each with a type and
 * a version. The clauses of the terms are wrapped into list items once, when the module loads, so
 * a new clause is one more string in the array. Nothing escapes these strings: a clause must be
 * valid HTML itself.
 */
export const TERMS = {
  type: 'tnc',
  version: '3.0',
  content: `<h2>Syarat dan Ketentuan</h2>
<p>Dengan berjualan di marketplace ini, penjual menyetujui ketentuan berikut.</p>
<ol>
${[
  'Penjual memberikan data perusahaan dan dokumen legalitas yang benar.',
  'Barang dan jasa yang ditawarkan milik penjual sendiri dan tidak melanggar hukum.',
  'Pesanan dijawab dan diproses dalam batas waktu yang tertera pada pesanan.',
  'Harga yang tertera sudah termasuk pajak sesuai status perpajakan penjual.',
  'Biaya layanan dipotong dari pendapatan setiap pesanan yang selesai.',
  'Penjual mengunggah faktur pajak untuk setiap pesanan yang dikenai PPN.',
  'Pelanggaran dapat mengakibatkan penangguhan akun penjual.',
]
  .map((line) => `<li>${line}</li>`)
  .join('\n')}
</ol>`,
};

export const PRIVACY = {
  type: 'privacy_policy',
  version: '2.1',
  content: `<h2>Kebijakan Privasi</h2>
<p>Data pribadi dipakai untuk memverifikasi penjual, memproses pesanan dan mencairkan pendapatan.</p>
<p>Data tidak dibagikan kepada pihak lain, kecuali kepada kurir, bank dan mitra pembiayaan yang
dipilih penjual, atau bila diwajibkan oleh hukum.</p>`,
};
