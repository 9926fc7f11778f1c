import type { ReactNode } from 'react';
import {
  Image,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { IconCloseX } from '../../foundation/icons/common';
import { makeStyles, row, useRoom } from '../../foundation/theme';
import { VornaText } from '../../kit';
import { useKeyboardShown } from '../../platform/input/keyboard';
import { Press } from '../base/Press';
import { Spinner } from '../base/Spinner';
import { useInsets } from '../base/useInsets';
import { ButtonMain } from '../buttons/ButtonMain';
import { useKeptFoot } from '../notices/foot';
import { Presented } from '../presenter/Presented';
import { SheetScroll } from '../presenter/SheetScroll';

type ModalTaxInvoiceProps = {
  visible: boolean;
  title?: string;
  /** The cross beside the title. */
  showClose?: boolean;
  /** Called by the cross and the back key; a tap beside the panel changes nothing. */
  onClose?: () => void;
  image?: ImageSourcePropType;
  subtitle?: string;
  /** Scrolls between title and buttons when the screen is too low for it. */
  children?: ReactNode;
  /** Outlined, at the left. */
  button?: { title: string; onPress: () => void };
  /** Filled, at the right. */
  secondButton?: { title: string; onPress: () => void; disabled?: boolean };
  /** A spinner takes the place of both buttons. */
  isLoading?: boolean;
  styleModal?: StyleProp<ViewStyle>;
  styleTitle?: StyleProp<ViewStyle>;
  styleButton?: StyleProp<ViewStyle>;
};

/** The frame of most tax dialogs: a question, a form or an explanation at the screen's lower edge. */
export function ModalTaxInvoice({ visible, ...props }: ModalTaxInvoiceProps) {
  const { title, subtitle, onClose } = props;
  const styles = useStyles();
  const { height } = useRoom();
  const beneath = useBeneath();
  return (
    <Presented
      visible={visible}
      backdrop={styles.backdrop}
      onBack={onClose}
      label={title ?? subtitle}
      style={[styles.panel, { maxHeight: height - 50, paddingBottom: beneath }, props.styleModal]}
    >
      {title !== undefined && <Title {...props} />}
      <SheetScroll style={styles.body} keyboardShouldPersistTaps="handled">
        {props.image !== undefined && (
          <Image source={props.image} style={styles.image} resizeMode="contain" />
        )}
        {subtitle !== undefined && (
          <VornaText variant="BodyLargeBold" style={styles.subtitle}>
            {subtitle}
          </VornaText>
        )}
        {props.children}
      </SheetScroll>
      <Buttons {...props} />
    </Presented>
  );
}

/** What lies between the buttons and the screen's edge. */
function useBeneath() {
  const { bottom } = useInsets();
  // The keyboard covers the phone's own bar.
  return 16 + (useKeyboardShown() ? 0 : bottom);
}

type PartProps = Omit<ModalTaxInvoiceProps, 'visible'>;

function Title({ title, showClose = true, onClose, styleTitle }: PartProps) {
  const styles = useStyles();
  return (
    <View style={[styles.title, styleTitle]}>
      <VornaText role="heading" variant="BodyLargeBold" style={styles.titleText}>
        {title}
      </VornaText>
      {showClose && (
        <Press isSmall onPress={onClose} aria-label="Tutup">
          <IconCloseX width={22} height={22} />
        </Press>
      )}
    </View>
  );
}

function Buttons({ button, secondButton, isLoading = false, styleButton }: PartProps) {
  const styles = useStyles();
  const measure = useKeptFoot({ beneath: useBeneath() });
  if (isLoading) {
    return (
      <View style={styles.loading} role="progressbar" aria-label="Memuat">
        <Spinner size={24} />
      </View>
    );
  }
  if (!button && !secondButton) return null;
  return (
    <View style={[styles.buttons, styleButton]} onLayout={measure}>
      {button && <ButtonMain inverse {...button} />}
      {secondButton && <ButtonMain {...secondButton} />}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  backdrop: { backgroundColor: 'rgba(68, 75, 85, 0.5)' },
  panel: {
    padding: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: c.container,
  },
  title: { ...row, gap: 12, marginBottom: 10 },
  titleText: { flex: 1 },
  body: { flexShrink: 1 },
  image: { alignSelf: 'center', width: 300, height: 180, marginBottom: 10 },
  subtitle: { marginVertical: 10, textAlign: 'center' },
  loading: { alignItems: 'center', padding: 11 },
  buttons: { flexDirection: 'row', gap: 16, paddingTop: 16 },
}));
