/*
 * Asks for the e-mail address and phone number with which the account is requested. The fields,
 * their checks and the sending come from useRegistration; this sheet only lays them out. The
 * screen above owns the visibility and learns through onOpened when to wait for the seller's
 * return.
 */
import { View } from 'react-native';
import { FormMain } from '../../../components/fields/FormMain';
import { Sheet } from '../../../components/sheets/Sheet';
import { IconSigner, IconSignerAccount } from '../../../foundation/icons';
import { VornaButton } from '../../../kit';
import { useRegistration } from './useRegistration';

type RegistrationSheetProps = {
  visible: boolean;
  isLoading: boolean;
  onClose: () => void;
  /** The provider's page has opened, where the seller goes on. */
  onOpened: () => void;
};

/** What the provider needs to know of the seller before its own page opens. */
export function RegistrationSheet(props: RegistrationSheetProps) {
  const { visible, isLoading, onClose, onOpened } = props;
  const { email, phone, isFilled, isSending, onSubmit } = useRegistration(onOpened);
  // The button shows as loading both while the screen reads the account and while the form is
  // being sent.
  const isBusy = isLoading || isSending;
  return (
    <Sheet
      visible={visible}
      title="Lengkapi Data Pribadi"
      onClose={onClose}
      footer={
        <>
          <VornaButton style={HALF} variant="outline" label="Batal" onPress={onClose} />
          <VornaButton
            style={HALF}
            label="Aktifkan Privy"
            iconRight={IconSignerAccount}
            isLoading={isBusy}
            disable={!isFilled}
            onPress={() => void onSubmit()}
          />
        </>
      }
    >
      <View style={{ gap: 16 }}>
        <IconSigner />
        <FormMain {...email} type="email-address" autoCapitalize="none" />
        <FormMain {...phone} input="phone" type="number-pad" />
      </View>
    </Sheet>
  );
}

/**
 * Read only during rendering, when the module has already run, so it may stand below the
 * component.
 */
const HALF = { flex: 1 };
