import { Text, View } from 'react-native';
import { formatTimer } from '../../foundation/countdowns';
import { ImageMail } from '../../foundation/images';
import { digitsOf } from '../../foundation/text';
import { makeStyles, row, useColors } from '../../foundation/theme';
import { useKeyboardShown } from '../../platform/input/keyboard';
import { Spinner } from '../base/Spinner';
import { ButtonMain } from '../buttons/ButtonMain';
import { ButtonText } from '../buttons/ButtonText';
import { PlainInput } from '../fields/PlainInput';
import { fittingDigits } from '../fields/maskedNumber';
import { Sheet } from '../sheets/Sheet';
import { AccountNumberWording as texts } from './wording';

type BottomSheetOTPProps = {
  visible?: boolean;
  onClose?: () => void;
  /** "WA"; anything else is e-mail. */
  type?: string;
  /** Where the code went. */
  verificationValue?: string;
  /** Nothing says that a code is on its way there. */
  isUnsent?: boolean;
  inputValue?: string;
  onChangeOtpText?: (text: string) => void;
  /** Seconds until the next code may be asked for. */
  timer?: number;
  /** The time left in place of "Kirim Ulang". */
  counting?: boolean;
  /** Codes sent. */
  counter?: number;
  onPressRequestOtp?: () => void;
  /** A code is being asked for. */
  isSending?: boolean;
  /** The typed code is being checked. */
  isVerifying?: boolean;
  errorMessage?: string;
  /** Offers to change the phone number. */
  guide?: boolean;
  onPressChangeNumber?: () => void;
  onPressBack?: () => void;
};

/** Takes the one-time code. Its parent counts down and checks the code. */
export function BottomSheetOTP(props: BottomSheetOTPProps) {
  const { type, counter = 1, timer = 60, counting = true, guide = true, isSending } = props;
  const styles = useStyles();
  // Above the keyboard there is room for the code, not for a drawing.
  const isTyping = useKeyboardShown();
  const isWhatsapp = type === 'WA';
  // The last code is as good as the others: nobody needs a further one yet.
  const isLimitTold = !isSending && counting && counter === 3 && timer === 0;
  const [sending, sent] = isWhatsapp
    ? [texts.waSending, texts.waGuide]
    : [texts.emailSending, texts.emailGuide];
  return (
    <Sheet
      visible={props.visible}
      label={texts.inputVerificationCode}
      onBackdrop={props.onClose}
      onBack={props.onClose}
      footer={<ButtonMain inverse title={texts.back} onPress={props.onPressBack} />}
    >
      <View style={styles.content}>
        {!isTyping && <ImageMail height={140} />}
        <Text role="heading" style={styles.title}>
          {texts.inputVerificationCode}
        </Text>
        {!props.isUnsent && <Text style={styles.text}>{isSending ? sending : sent}</Text>}
        <Text style={styles.target}>{props.verificationValue}</Text>
        <Code {...props} timer={timer} counter={counter} />
        {Boolean(props.errorMessage) && (
          <Text style={styles.error} aria-live="polite">
            {props.errorMessage}
          </Text>
        )}
        {isWhatsapp && guide && (
          <View style={styles.line}>
            <Text style={styles.text}>{texts.doesNotMatch}</Text>
            <ButtonText title={texts.changeNumber} onPress={props.onPressChangeNumber} />
          </View>
        )}
        {isLimitTold && (
          <Text style={styles.error}>{isWhatsapp ? texts.limitOtp : texts.limitOtpEmail}</Text>
        )}
      </View>
    </Sheet>
  );
}

type CodeProps = BottomSheetOTPProps & { timer: number; counter: number };

function Code({ inputValue = '', counting = true, timer, counter, ...props }: CodeProps) {
  const colors = useColors();
  const styles = useStyles();
  const { isSending } = props;
  return (
    <View style={styles.code}>
      <PlainInput
        aria-label="Kode verifikasi"
        style={styles.input}
        placeholder="• • • • • •"
        placeholderTextColor={colors.textPlaceholder}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        value={inputValue}
        // A limit of its own would cut a pasted "123 456" before its blank is gone.
        onChangeText={(text) =>
          props.onChangeOtpText?.(fittingDigits(digitsOf(text), inputValue, 6))
        }
      />
      {(props.isVerifying || isSending) && <Spinner />}
      {!isSending &&
        (counting ? (
          <Text role="timer" style={styles.text}>{`${formatTimer(timer)} (${counter}/3)`}</Text>
        ) : (
          <ButtonText title={texts.resend} onPress={props.onPressRequestOtp} />
        ))}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  content: { alignItems: 'center', gap: 8 },
  title: { ...text.bold16, textAlign: 'center' },
  text: { ...text.regular14, textAlign: 'center' },
  target: { ...text.bold14, textAlign: 'center' },
  error: { ...text.regular12, textAlign: 'center', color: c.danger },
  line: { ...row, flexWrap: 'wrap', gap: 4, minHeight: 44 },
  code: {
    ...row,
    alignSelf: 'stretch',
    gap: 8,
    minHeight: 52,
    borderBottomWidth: 3,
    borderColor: c.secondary,
  },
  input: {
    ...text.bold20,
    flex: 1,
    minWidth: 0,
    height: 48,
    paddingVertical: 0,
    letterSpacing: 4,
  },
}));
