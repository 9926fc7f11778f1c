/**
 * Indonesian texts for confirming a bank account by password or one-time code. Both limit texts
 * come from this one template and differ just in the channel's name, so a change to its 15 minutes
 * reaches both.
 */
const limit = (channel: string) =>
  `Pengiriman kode verifikasi melalui ${channel} sudah mencapai batas maksimal. Anda dapat mencoba kembali dalam 15 menit kedepan.`;

export const AccountNumberWording = {
  chooseVerificationMethod: 'Pilih Metode Verifikasi',
  codeWord: 'Kata Sandi',
  whatsapp: 'Whatsapp',
  email: 'E-Mail',
  inputVerificationCode: 'Masukkan Kode Verifikasi',
  waSending: 'Kode verifikasi (OTP) sedang dikirim melalui Whatsapp ke',
  emailSending: 'Kode verifikasi (OTP) sedang dikirim melalui Email ke',
  waGuide: 'Kode verifikasi (OTP) telah dikirim melalui Whatsapp ke',
  emailGuide: 'Kode verifikasi (OTP) telah dikirim melalui Email ke',
  doesNotMatch: 'Nomor tidak sesuai?',
  changeNumber: 'Ubah nomor',
  back: 'Kembali',
  resend: 'Kirim Ulang',
  limitOtp: limit('Whatsapp'),
  limitOtpEmail: limit('Email'),
};
