/*
 * Draws the seller's account at the signing provider from what useESign returns, and passes
 * presses back to it. The presentation picks the heading, the button and its icon, and which of
 * the two sheets may open. While an account is registered but the seller hasn't moved on, a
 * spinner shows below the benefits.
 */
import { Text, View } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { Spinner } from '../../../components/base/Spinner';
import { MessageSheet } from '../../../components/dialogs/MessageSheet';
import { Page } from '../../../components/page/Page';
import {
  IconAlertCircle,
  IconCheckCircleBlue,
  IconPlus,
  IconRefresh,
  IconSigner,
  IconSignerAccount,
} from '../../../foundation/icons';
import { IMAGE_OSS, LogoVorna } from '../../../foundation/illustrations';
import { edged, makeStyles, row } from '../../../foundation/theme';
import { VornaButton } from '../../../kit';
import { RegistrationSheet } from './RegistrationSheet';
import { CONTENT, CONTENT_LIST, UNKNOWN, type Presentation } from './content';
import { useESign } from './useESign';

/**
 * Looked up by presentation, so a status added to CONTENT needs an entry here too; undefined
 * leaves the button without an icon.
 */
const BUTTON_ICONS = {
  unregister: undefined,
  waiting_verification: IconRefresh,
  rejected: IconSignerAccount,
  registered: undefined,
};

/** The way to sign and stamp documents: it begins with an account at the provider. */
export function EsignMaterai() {
  const styles = useStyles();
  const { presentation, isLoading, visible, setVisible, ...esign } = useESign();
  // After a failed first read the button says 'Coba Lagi', while the heading still introduces the
  // feature. Once an account has been read, a later failure keeps the button of that account.
  const { titleButton, variantButton } = esign.isUnknown ? UNKNOWN : CONTENT[presentation];
  // Both sheets hang on the same visible flag, and this decides between them, so they are never
  // open together.
  const isRegistered = presentation === 'registered';
  // For a registered account this only hides the congratulation: the main button opens it again.
  const close = () => setVisible(false);
  // The button of a registered account has an empty label, so screen readers get 'Lanjutkan'
  // instead.
  return (
    <Page
      title="E-Sign & E-Meterai"
      white
      contentStyle={styles.page}
      footer={
        <VornaButton
          style={styles.button}
          label={titleButton}
          accessibilityLabel={titleButton || 'Lanjutkan'}
          variant={variantButton}
          iconRight={BUTTON_ICONS[presentation]}
          isLoading={isLoading}
          onPress={esign.onPress}
        />
      }
    >
      <View style={styles.logos}>
        <LogoVorna />
        <IconPlus />
        <IconSigner />
      </View>
      <Heading presentation={presentation} reason={esign.reason} />
      <View style={styles.benefits}>
        {CONTENT_LIST.map((benefit) => (
          <View key={benefit} style={styles.row}>
            <IconCheckCircleBlue />
            <Text style={styles.benefit}>{benefit}</Text>
          </View>
        ))}
      </View>
      {isRegistered && <Spinner size="large" />}
      <RegistrationSheet
        visible={visible && !isRegistered}
        isLoading={isLoading}
        onClose={close}
        onOpened={esign.waitForReturn}
      />
      <CongratulationSheet
        visible={visible && isRegistered}
        onClose={close}
        onStart={esign.start}
      />
    </Page>
  );
}

type HeadingProps = { presentation: Presentation; reason: string | undefined };

function Heading({ presentation, reason }: HeadingProps) {
  const styles = useStyles();
  // The entry for 'rejected' has no description, hence the `in` check below; the provider's reason
  // takes its place.
  const content = CONTENT[presentation];
  // Boolean keeps an empty reason from being rendered as a bare string outside Text.
  return (
    <View style={styles.heading}>
      {presentation === 'waiting_verification' && (
        <Illustration source={IMAGE_OSS.TransactionSuccess} height={180} />
      )}
      <Text role="heading" style={styles.title}>
        {content.title}
      </Text>
      {'description' in content && <Text style={styles.description}>{content.description}</Text>}
      {presentation === 'rejected' && Boolean(reason) && (
        <View style={styles.warning}>
          <IconAlertCircle />
          <Text style={styles.reason}>{reason}</Text>
        </View>
      )}
    </View>
  );
}

type CongratulationSheetProps = { visible: boolean; onClose: () => void; onStart: () => void };

/** The account is ready. */
function CongratulationSheet({ visible, onClose, onStart }: CongratulationSheetProps) {
  // The button leads on through start: 500 ms for the sheet to go, then 2000 ms until the
  // documents replace this screen.
  return (
    <MessageSheet
      visible={visible}
      onGesture={onClose}
      label="Selamat!"
      picture={<Illustration source={IMAGE_OSS.TransactionSuccess} height={180} />}
      heading={'Selamat! Fitur E-Meterai dan E-Sign \nSiap Digunakan!'}
      footer={<VornaButton style={{ flex: 1 }} label="Coba Sekarang" onPress={onStart} />}
    >
      Coba sekarang juga dan rasakan manfaatnya
    </MessageSheet>
  );
}

/**
 * The heading centres its children, so the warning stretches itself to the full width. The flex on
 * reason and benefit makes long text wrap beside its icon.
 */
const useStyles = makeStyles((c, text) => ({
  page: { gap: 24 },
  button: { flex: 1 },
  logos: { ...row, justifyContent: 'center', gap: 12 },
  heading: { alignItems: 'center', gap: 8 },
  title: { ...text.bold18, textAlign: 'center' },
  description: { ...text.regular14, lineHeight: 21, textAlign: 'center' },
  warning: { ...edged(c.tertiary, c.containerOrange), alignSelf: 'stretch' },
  reason: { ...text.regular14, flex: 1 },
  benefits: { gap: 12 },
  row: { ...row, gap: 12 },
  benefit: { ...text.regular14, flex: 1 },
}));
