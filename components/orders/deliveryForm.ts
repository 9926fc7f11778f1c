/*
 * Builds the fields of a delivery form from two words, and turns the filled fields into the body
 * that is sent.
 */
import { formatDate } from '../../foundation/dates';
import { initialForm } from '../../foundation/form/formState';
import { validatePhoneNumber } from '../../foundation/validators';
import type { CourierPerson } from '../../services/types/shipment';

const field = (label: string) => ({ ...initialForm, label, placeholder: `Masukkan ${label}` });
/**
 * Overrides the text value with null, meaning no moment chosen yet; the cast lets a `Date` be
 * stored later.
 */
const moment = (label: string) => ({ ...field(label), value: null as Date | null });

/** Who handed the goods over, or took them, and when: "Kurir" and "Pengiriman" in their names. */
export const deliveryFields = (person: string, event: string) => ({
  name: field(`Nama ${person}`),
  phone: {
    ...field(`No. HP ${person}`),
    check: (text: string) => validatePhoneNumber(text, `No. HP ${person}`),
  },
  date: moment(`Tanggal ${event}`),
  time: moment(`Waktu ${event}`),
});

/**
 * `phone` has to come without its country code, since `courierPerson` puts 62 in front:
 * 81234567890 becomes 6281234567890.
 */
type Filled = Record<'name' | 'phone', { value: string }> &
  Record<'date' | 'time', { value: Date | null }>;

/** As the marketplace takes it. */
export const courierPerson = ({ name, phone, date, time }: Filled): CourierPerson => ({
  name: name.value,
  phone: `62${phone.value}`,
  date: formatDate(date.value, 'YYYY-MM-DD'),
  time: formatDate(time.value, 'HH:mm'),
});
