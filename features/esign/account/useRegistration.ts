/*
 * Collects an email address and a phone number, posts them for registration at the signing
 * provider and opens the page that comes back. The form keeps both values, and a submit reads them
 * after `validate` has passed. The outcome is then tested in a fixed order: outdated, failed,
 * seller gone, reply without data, page to open. A ref records that the seller has left, so a late
 * answer opens nothing.
 */
import { useRef } from 'react';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { analyticsLog } from '../../../core/reporting/analytics';
import { reasonOr } from '../../../core/state/outcome';
import { getErrStatusCode } from '../../../foundation/errors';
import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { showSnackbar } from '../../../foundation/notices';
import { typedPhoneNumber } from '../../../foundation/numbers';
import { validateEmail, validatePhoneNumber } from '../../../foundation/validators';
import { openProviderPage } from '../openProviderPage';
import { usePostRegisterEsign } from '../requests';

const checkEmail = (text: string) => validateEmail(text, 32);
const checkPhone = (text: string) => validatePhoneNumber(text);

/** With these the marketplace may come without a reason. */
const FAULTS = new Set<number | string>([504, 900, 422]);

const tell = (text: string) => showSnackbar({ text, duration: 'long', isError: true });

/** Begins the seller's registration at the signing provider. */
export function useRegistration(onOpened: () => void) {
  const { postRegisterEsign, postRegisterEsignSend } = usePostRegisterEsign();
  const { form, bind, change, amend, validate } = useForm({
    email: {
      ...initialForm,
      label: 'Alamat Email',
      placeholder: 'nama@perusahaan.com',
      check: checkEmail,
    },
    phoneNumber: {
      ...initialForm,
      label: 'Nomor HP',
      placeholder: 'Masukkan nomor hp',
      check: checkPhone,
    },
  });
  const hasLeft = useRef(false);
  useOnLeave(() => {
    hasLeft.current = true;
  });
  const email = form.email.value;
  // Kept without a leading zero, which the request puts in front: 812 goes out as 0812.
  const phone = form.phoneNumber.value;

  async function onSubmit() {
    analyticsLog('m_click_btn_aktifkan_privy');
    if (!validate()) return;
    // The ref outlives a visit to another screen. Without this reset, having left once would keep
    // later submits from opening the page.
    hasLeft.current = false;
    // Asked again, the provider gives the same page: a lost answer needs no look-up.
    const outcome = await postRegisterEsignSend({ email, phone_number: `0${phone}` });
    if (outcome.end === 'outdated') return;
    if (!outcome.ok) {
      // With 504, 900 or 422 the text goes through `reasonOr` with a fixed fallback; with another
      // code, `outcome.message` is shown as it stands.
      const isFault = FAULTS.has(getErrStatusCode(outcome.cause));
      tell(isFault ? reasonOr(outcome, 'Server Sedang Mengalami Gangguan') : outcome.message);
      return;
    }
    // Failures have been told by now, even to a seller who has left. Only a success ends here in
    // silence.
    if (hasLeft.current) return;
    const { data, meta } = outcome.reply;
    // Without data there is no page to open, so the reply's message is shown as a plain notice.
    if (!data) showSnackbar({ text: meta?.message ?? '', duration: 'long' });
    else if (await openProviderPage(data)) onOpened();
  }

  return {
    email: {
      ...bind('email'),
      onChangeText: (text: string) => change('email', text.toLowerCase()),
    },
    phone: {
      ...bind('phoneNumber'),
      /** Zeros alone are a number that is too short, not a field left empty. */
      onChangeText(text: string) {
        const number = typedPhoneNumber(text);
        change('phoneNumber', number);
        // After "00" the number is as empty as after clearing the field; only the raw `text` tells
        // the two apart.
        if (text && !number) amend('phoneNumber', checkPhone(number));
      },
    },
    isFilled: Boolean(email && phone),
    isSending: postRegisterEsign.isLoading,
    onSubmit,
  };
}
