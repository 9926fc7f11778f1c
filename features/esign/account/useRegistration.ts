import { useRef } from 'react';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { analyticsLog } from '../../../core/reporting/analytics';
import { getErrStatusCode, setErrorMessage } from '../../../foundation/errors';
import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { showSnackbar } from '../../../foundation/notices';
import { typedPhoneNumber } from '../../../foundation/numbers';
import { validateEmail, validatePhoneNumber } from '../../../foundation/validators';
import { openProviderPage } from '../openProviderPage';
import { usePostRegisterEsign } from '../requests';

const checkEmail = (text: string) => validateEmail(text, 32);
const checkPhone = (text: string) => validatePhoneNumber(text);

/** For these the marketplace has no words that would help the seller. */
const FAULTS = new Set<number | string>([504, 900, 422]);

const tell = (text: string) => showSnackbar({ text, duration: 'long', isError: true });

/** Begins the seller's registration at the signing provider. */
export function useRegistration() {
  const { postRegisterEsign, postRegisterEsignService } = usePostRegisterEsign();
  const { form, bind, change, amend } = useForm({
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
  const phone = form.phoneNumber.value;

  async function onSubmit() {
    analyticsLog('m_click_btn_aktifkan_privy');
    const { error, message } = checkEmail(email);
    if (error) return tell(message);
    hasLeft.current = false;
    try {
      const body = { email, phone_number: `0${phone}` };
      const { data, meta } = await postRegisterEsignService(body);
      if (hasLeft.current) return;
      if (data) await openProviderPage(data);
      else showSnackbar({ text: meta?.message ?? '', duration: 'long' });
    } catch (failure) {
      const isFault = FAULTS.has(getErrStatusCode(failure));
      tell(isFault ? 'Server Sedang Mengalami Gangguan' : setErrorMessage(failure));
    }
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
        if (text && !number) amend('phoneNumber', checkPhone(number));
      },
    },
    isFilled: Boolean(email && phone),
    isSending: postRegisterEsign.isLoading,
    onSubmit,
  };
}
