import type { ReactNode } from 'react';
import { Image, ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';
import { ImageSuccess } from '../../foundation/illustrations';
import { ImageNotif } from '../../foundation/images';
import { makeStyles } from '../../foundation/theme';
import { useInsets } from '../base/useInsets';
import { ButtonMain } from '../buttons/ButtonMain';
import { Presented } from '../presenter/Presented';
import {
  TooltipWalkthrough,
  type TooltipWalkthroughProps,
} from '../walkthrough/TooltipWalkthrough';
import { MessageTexts } from './MessageTexts';

type ModalSuccessProps = {
  opened?: boolean;
  /** Called with false by a tap above the card and by the cancel button. */
  setOpened?: (isOpen: boolean) => void;
  /** Called after `setOpened` on a tap above the card. */
  onClose?: () => void;
  title?: string;
  desc?: string;
  /** Takes the place of title and text. */
  customRender?: ReactNode;
  /** "register" leaves out the success picture. */
  from?: unknown;
  imgKonfirmasiPajak?: boolean;
  illustration?: ReactNode;
  btnText?: string;
  onPress?: () => void;
  showCancelBtn?: boolean;
  btnCancelText?: string;
  cancelBtnPress?: () => void;
  disabledButton?: boolean;
  isLoading?: boolean;
  /** The tooltip around the main button. */
  walkthrough?: TooltipWalkthroughProps;
  /** Replaces the dark layer behind the card. */
  modalStyle?: StyleProp<ViewStyle>;
  /** Written by callers; they change nothing. */
  customStylesBtn?: unknown;
  withoutCloseButton?: unknown;
  titleConfirm?: unknown;
};

/** The card that confirms an action or tells its result. Its main button doesn't close it. */
export function ModalSuccess(props: ModalSuccessProps) {
  const { opened = false, setOpened, onClose, modalStyle } = props;
  const styles = useStyles();
  const close = () => {
    setOpened?.(false);
    onClose?.();
  };
  return (
    <Presented visible={opened} kind="cover" dim={modalStyle ? 0 : 0.6} label={props.title}>
      <View style={modalStyle ?? styles.layer}>
        <View
          testID="backdrop"
          style={styles.above}
          onStartShouldSetResponder={() => true}
          onResponderRelease={close}
        />
        <Card {...props} />
      </View>
    </Presented>
  );
}

function Card(props: ModalSuccessProps) {
  const { from, imgKonfirmasiPajak, customRender } = props;
  const styles = useStyles();
  const { bottom } = useInsets();
  return (
    <View style={[styles.card, { paddingBottom: bottom + 16 }]}>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        {from !== 'register' && (
          <Image
            source={imgKonfirmasiPajak ? ImageNotif : ImageSuccess}
            style={styles.picture}
            resizeMode="contain"
          />
        )}
        {props.illustration !== undefined && (
          <View style={styles.illustration}>{props.illustration}</View>
        )}
        {customRender ?? <MessageTexts title={props.title}>{props.desc}</MessageTexts>}
      </ScrollView>
      <Buttons {...props} />
    </View>
  );
}

function Buttons(props: ModalSuccessProps) {
  const { setOpened, disabledButton = false, isLoading = false, walkthrough } = props;
  const styles = useStyles();
  const cancel = () => {
    setOpened?.(false);
    props.cancelBtnPress?.();
  };
  const mainButton = (
    <View style={styles.frame}>
      <ButtonMain
        title={props.btnText}
        onPress={props.onPress}
        disabled={disabledButton}
        isLoad={isLoading}
      />
    </View>
  );
  return (
    <View style={styles.buttons}>
      {props.showCancelBtn && (
        <ButtonMain
          inverse={!disabledButton}
          title={props.btnCancelText}
          onPress={cancel}
          disabled={disabledButton}
          isLoad={isLoading}
        />
      )}
      <View style={styles.target}>
        {walkthrough ? (
          <TooltipWalkthrough {...walkthrough}>{mainButton}</TooltipWalkthrough>
        ) : (
          mainButton
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  // The strip at the top takes no press: fingers pull the phone's own notices down there.
  layer: { flex: 1, paddingTop: 40 },
  above: { flex: 1 },
  card: { flexShrink: 1, gap: 16, paddingTop: 24, backgroundColor: c.container },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 8, paddingHorizontal: 16 },
  picture: { alignSelf: 'center', width: 300, height: 150 },
  illustration: { alignItems: 'center' },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  target: { flex: 1 },
  // Not "flex": on the phone the tooltip's own view would have no height then.
  frame: { flexDirection: 'row', flexGrow: 1, backgroundColor: c.container },
}));
