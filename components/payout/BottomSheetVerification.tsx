/*
 * Offers up to three ways to verify as a column of buttons in a sheet: password, WhatsApp and
 * e-mail. A button only calls its own handler; the sheet neither hides itself nor remembers the
 * choice, so the parent has to move on.
 */
import { StyleSheet, View } from 'react-native';
import { IconLock, IconMail, IconWaShare } from '../../foundation/icons';
import { useColors } from '../../foundation/theme';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { Sheet } from '../sheets/Sheet';
import { AccountNumberWording as texts } from './wording';

type BottomSheetVerificationProps = {
  visible?: boolean;
  onClose?: () => void;
  title?: string;
  /**
   * Takes away the password button only; the other two are drawn in any case.
   */
  removePassword?: boolean;
  onPressPassword?: () => void;
  onPressWhatsapp?: () => void;
  onPressEmail?: () => void;
  emailLabel?: string;
};

const ICON = { width: 20, height: 20 };

/** How the seller proves to be the seller, or reaches somebody. */
export function BottomSheetVerification(props: BottomSheetVerificationProps) {
  // The default label applies to undefined only, so an `emailLabel` of '' stays empty, whereas a
  // `title` of '  ' trims to '' and falls back to the standard one.
  const { title, removePassword = false, emailLabel = texts.email } = props;
  const { secondary: color } = useColors();
  return (
    <Sheet
      visible={props.visible}
      title={title?.trim() ? title : texts.chooseVerificationMethod}
      onClose={() => props.onClose?.()}
    >
      <View style={styles.options}>
        {!removePassword && (
          <ButtonMainLine
            title={texts.codeWord}
            customLogo={<IconLock {...ICON} color={color} />}
            onPress={props.onPressPassword}
          />
        )}
        <ButtonMainLine
          title={texts.whatsapp}
          customLogo={<IconWaShare {...ICON} />}
          onPress={props.onPressWhatsapp}
        />
        <ButtonMainLine
          title={emailLabel}
          customLogo={<IconMail {...ICON} color={color} />}
          onPress={props.onPressEmail}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ options: { gap: 16 } });
