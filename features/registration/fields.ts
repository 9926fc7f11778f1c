/*
 * The inputs of the registration form with their texts and checks. The checks name their failures
 * in order, from length to form, and the code for a referral is the one field that may stay empty.
 */
import { initialForm } from '../../foundation/form/formState';
import { firstFailing } from '../../foundation/form/validationResult';
import { validateEmail } from '../../foundation/validators';

const validateOwner = (text: string) =>
  firstFailing(
    [text.length < 2, 'Nama minimal 2 karakter'],
    [text.length > 50, 'Nama maksimal 50 karakter'],
    [!/^[a-z\s]+$/i.test(text), 'Nama hanya boleh di input menggunakan huruf dan spasi'],
  );

/**
 * The length comes first, so an address of 61 characters is told about its length even if its form
 * is wrong too.
 */
const validateAddress = (text: string) =>
  firstFailing(
    [text.length > 60, 'Email maksimal 60 karakter'],
    [
      validateEmail(text).error,
      'Format email tidak sesuai, silakan mengisi email dengan contoh format nama@contoh.com',
    ],
  );

/**
 * The number is entered without a leading zero or country code: '812345678' passes, while
 * '081234567' is long enough but fails because it does not start with 8.
 */
const validatePhone = (text: string) =>
  firstFailing(
    [text.length < 8, 'No Handphone minimal 8 digit'],
    [!/^8\d+$/.test(text), 'No Handphone tidak sesuai'],
  );

/**
 * Shared by the four fields below; spread first, so that a field can override it, as the referral
 * code does with `required`.
 */
const typed = { ...initialForm, checksOnBlur: true };

export const FIELDS = {
  name: {
    ...typed,
    label: 'Nama Lengkap Pemilik Perusahaan',
    field: 'Nama',
    placeholder: 'Budi',
    check: validateOwner,
  },
  email: {
    ...typed,
    label: 'Alamat Email',
    field: 'Email',
    placeholder: 'nama@contoh.com',
    check: validateAddress,
  },
  phone: {
    ...typed,
    label: 'No Handphone',
    placeholder: '812345678',
    check: validatePhone,
  },
  referal: {
    ...typed,
    required: false,
    label: 'Kode Referal (Tidak Wajib)',
    placeholder: 'Masukkan kode referal',
  },
};
