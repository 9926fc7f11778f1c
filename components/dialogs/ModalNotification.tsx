/*
 * Shows a picture, a heading and a text in a sheet, above two buttons that are both drawn whatever
 * the props hold. The component has no state: visibility comes in through `isVisible`, and each
 * press goes straight to the caller's callback. Neither button calls `onClose`, so a caller that
 * wants the notice gone after an answer must hide it in `onLeftPress` or `onRightPress`.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { Sheet } from '../sheets/Sheet';

type ModalNotificationProps = {
  isVisible?: boolean;
  /** Without the row of the close icon; then only the two buttons can act. */
  headerOff?: boolean;
  /**
   * Called by the close icon alone, so never while `headerOff` is set.
   */
  onClose?: () => void;
  illustration?: ReactNode;
  /**
   * Also the label of the sheet, besides being its heading.
   */
  mainText?: string;
  subText?: string;
  btnLeftTitle?: string;
  onLeftPress?: () => void;
  btnRightTitle?: string;
  onRightPress?: () => void;
  /** One above the other, the left one on top. */
  isBtnVertical?: boolean;
};

/** A notice that the seller has to answer: no gesture closes it. */
export function ModalNotification(props: ModalNotificationProps) {
  const { isVisible = false, headerOff = false, isBtnVertical = false, mainText } = props;
  const styles = useStyles();
  // Side by side, both wrappers take `flex: 1` and so get equal widths. Stacked, this is `false`,
  // and each keeps the height of its button.
  const share = !isBtnVertical && styles.share;
  // A function is passed even when the caller gave no `onClose`: the icon then stays and does
  // nothing. Only `headerOff` passes `undefined`.
  return (
    <Sheet
      visible={isVisible}
      label={mainText}
      onClose={headerOff ? undefined : () => props.onClose?.()}
      onGesture={null}
      isWide
      footer={
        <View style={[styles.buttons, isBtnVertical && styles.column]}>
          <View style={share}>
            <ButtonMainLine title={props.btnLeftTitle} onPress={props.onLeftPress} />
          </View>
          <View style={share}>
            <ButtonMain title={props.btnRightTitle} onPress={props.onRightPress} />
          </View>
        </View>
      }
    >
      <View style={styles.content}>
        {props.illustration}
        <Text role="heading" style={styles.title}>
          {mainText}
        </Text>
        <Text style={styles.text}>{props.subText}</Text>
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((c, text) => ({
  content: { alignItems: 'center', gap: 8 },
  title: { ...text.semiBold16, paddingHorizontal: 16, textAlign: 'center' },
  text: {
    ...text.regular14,
    paddingHorizontal: 16,
    lineHeight: 21,
    textAlign: 'center',
    color: c.textInactive,
  },
  buttons: { flex: 1, flexDirection: 'row', gap: 12, paddingTop: 12 },
  column: { flexDirection: 'column' },
  share: { flex: 1 },
}));
