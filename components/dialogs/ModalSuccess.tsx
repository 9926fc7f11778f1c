import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { readable } from '../../foundation/errors';
import { ImageSuccess } from '../../foundation/illustrations/entrance';
import { ImageNotif } from '../../foundation/images/entrance';
import { makeStyles } from '../../foundation/theme';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';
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
  /** Takes the place of title and text; the title still names the dialog for screen readers. */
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
  /** The cancel button closes it also while the action runs. */
  canAlwaysCancel?: boolean;
  /** The tooltip around the main button. */
  walkthrough?: TooltipWalkthroughProps;
  /** Replaces the dark layer behind the card. */
  modalStyle?: StyleProp<ViewStyle>;
  /** Written by callers; they change nothing. */
  customStylesBtn?: unknown;
  withoutCloseButton?: unknown;
  titleConfirm?: unknown;
};

/** Confirms an action or shows its result. Its main button doesn't close it. */
export function ModalSuccess(props: ModalSuccessProps) {
  const { opened = false, setOpened, onClose, from, imgKonfirmasiPajak, customRender } = props;
  const styles = useStyles();
  const close = () => {
    setOpened?.(false);
    onClose?.();
  };
  return (
    <Sheet
      visible={opened}
      dim={0.6}
      backdrop={props.modalStyle}
      stillTop={40}
      onBackdrop={close}
      label={props.title && readable(props.title)}
      footer={<Buttons {...props} />}
    >
      <View style={styles.content}>
        {from !== 'register' && (
          <Illustration source={imgKonfirmasiPajak ? ImageNotif : ImageSuccess} height={150} />
        )}
        {props.illustration !== undefined && (
          <View style={styles.illustration}>{props.illustration}</View>
        )}
        {customRender ?? <MessageTexts title={props.title}>{props.desc}</MessageTexts>}
      </View>
    </Sheet>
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
    <>
      {props.showCancelBtn && (
        <ButtonMain
          inverse={!disabledButton}
          title={props.btnCancelText}
          onPress={cancel}
          disabled={disabledButton}
          isLoad={isLoading && !props.canAlwaysCancel}
        />
      )}
      <View style={styles.target}>
        {walkthrough ? (
          <TooltipWalkthrough {...walkthrough}>{mainButton}</TooltipWalkthrough>
        ) : (
          mainButton
        )}
      </View>
    </>
  );
}

const useStyles = makeStyles((c) => ({
  content: { gap: 8 },
  illustration: { alignItems: 'center' },
  target: { flex: 1 },
  // Not "flex": on the phone the tooltip's own view would have no height then.
  frame: { flexDirection: 'row', flexGrow: 1, backgroundColor: c.container },
}));
