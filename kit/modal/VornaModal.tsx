/*
 * Draws a bottom sheet over a backdrop, with optional picture, texts, children and two buttons.
 * `ModalComponent` passes the caller's `visible` through `useModalQueue`, and the answer drives
 * `useModal`, which supplies the animated values, the drag handlers and `showContent`. A backdrop
 * tap, a drag, a permitted back key and the screen reader's escape gesture end in
 * `action.closeModal`, which only calls `onRequestClose`; the sheet leaves once `visible` turns
 * false. `ModalContent` draws from props held by `useLast`, so the texts stay while the sheet
 * goes.
 */
import { use, useState, type ReactNode } from 'react';
import { Animated, Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Pressable } from '../../platform/input/Pressable';
import { Modal, useModalQueue } from '../../platform/views/modals';
import { Space } from '../Space';
import { VornaText } from '../VornaText';
import { VornaButton, type VornaButtonProps } from '../button/VornaButton';
import { colors } from '../theme/colors';
import { layout } from '../theme/layout';
import { deviceCheck } from '../utils';
import { Framed, ModalPart } from './ModalFrame';
import { useModal, windowHeight } from './useModal';

export const DefaultSwipeable = true;

type VornaModalProps = {
  visible?: boolean;
  onRequestClose?: () => void;
  isSwipeable?: boolean;
  /**
   * A swipeable sheet shows its line even when this is false, because the line's row is what takes
   * the drag.
   */
  showLine?: boolean;
  allowBackPress?: boolean;
  image?: ImageSourcePropType | false;
  title?: string;
  description?: string;
  children?: ReactNode;
  /**
   * Its fields are spread after the sheet's own, so they replace size, colour, variant and style;
   * a `style` given here also drops the `flex: 1` that shares the row.
   */
  secondaryButton?: VornaButtonProps | false;
  primaryButton?: VornaButtonProps | false;
};

export function ModalComponent(props: VornaModalProps) {
  const { onRequestClose, allowBackPress = true } = props;
  // Everything below follows the queue's answer and not the caller's own wish: motion, touches and
  // the held content.
  const visible = useModalQueue(props.visible ?? false);
  const { isSwipeable = DefaultSwipeable, showLine = true } = props;
  const { showContent, opacity, translateY, pan, panResponder, action } = useModal({
    visible,
    onRequestClose,
    isSwipeable,
  });
  // Callers empty the texts in the moment in which they close the sheet.
  const content = useLast(props, visible);
  // Serves both the native modal's request and the frame's `onBack`, so `allowBackPress` holds on
  // either way. The other ways to close don't ask it.
  const pressBack = () => {
    if (allowBackPress) action.closeModal();
  };
  const still = deviceCheck('ios');
  // The sheet hangs one `windowHeight` below the screen's edge and its tail is just as high, so at
  // 0 the content ends at that edge. In a window 800 high, a `translateY` of 800 puts it out of
  // sight, and a drag of 50 adds 50 to whatever `translateY` is.
  const offset = { transform: [{ translateY: Animated.add(translateY, pan.y) }] };
  return (
    <Modal
      isOpen={visible}
      transparent
      statusBarTranslucent
      visible={showContent}
      animationType={still ? 'fade' : 'none'}
      onRequestClose={pressBack}
    >
      <Framed isOpen={visible} onBack={pressBack}>
        <Animated.View style={[styles.backdrop, !still && { opacity }]}>
          <Pressable
            testID="backdrop"
            accessible={false}
            tabIndex={-1}
            style={styles.backdropTouch}
            onPress={action.closeModal}
          />
        </Animated.View>
        <Animated.View
          onAccessibilityEscape={action.closeModal}
          pointerEvents={visible ? 'auto' : 'none'}
          style={[styles.sheet, !still && offset]}
        >
          <ModalPart of="panel">
            {(showLine || isSwipeable) && (
              <View style={styles.handle} {...(!still && panResponder.panHandlers)}>
                <View style={styles.line} />
              </View>
            )}
            <ModalContent {...content} />
          </ModalPart>
          <View style={styles.tail} />
        </Animated.View>
      </Framed>
    </Modal>
  );
}

function ModalContent(props: VornaModalProps) {
  const { image, title, description, children, secondaryButton, primaryButton } = props;
  // The phone's own bar lies over the screen's lower edge.
  const bar = use(SafeAreaInsetsContext)?.bottom ?? 0;
  // Only the button row makes room for the bar: with an inset of 34 its lower padding is 16 + 34 =
  // 50. Without a safe area provider the inset counts as 0.
  return (
    <>
      {!!image && (
        <View style={styles.picture}>
          <Image source={image} resizeMode="contain" style={styles.image} />
        </View>
      )}
      {Boolean(title) && (
        <VornaText role="heading" variant="Heading6" style={styles.title}>
          {title}
        </VornaText>
      )}
      {Boolean(description) && (
        <VornaText variant="BodySmallRegular" style={styles.description}>
          {description}
        </VornaText>
      )}
      {children}
      {(secondaryButton || primaryButton) && (
        <ModalPart of="buttons" style={[styles.buttons, { paddingBottom: layout.spacing4 + bar }]}>
          {secondaryButton && (
            <VornaButton
              size="md"
              color="tertiary"
              variant="outline"
              style={styles.share}
              {...secondaryButton}
            />
          )}
          {secondaryButton && primaryButton && <Space size={layout.size5} />}
          {primaryButton && <VornaButton size="md" style={styles.share} {...primaryButton} />}
        </ModalPart>
      )}
    </>
  );
}

/** The value itself while `isLive`, afterwards the last one from then. */
function useLast<Value>(value: Value, isLive: boolean): Value {
  // Both state calls wrap the value in a function, since React would call a bare function value
  // instead of storing it.
  const [last, setLast] = useState(() => value);
  // Setting state while rendering makes React run the component again at once. The comparison ends
  // that, because `props` is the same object in the second run; a value built anew inside the
  // calling component would never settle.
  if (isLive && last !== value) setLast(() => value);
  return isLive ? value : last;
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.backdrop },
  // A browser puts the keyboard's focus here at first: no ring around the whole screen.
  backdropTouch: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  sheet: {
    position: 'absolute',
    bottom: -windowHeight,
    alignSelf: 'center',
    width: '100%',
    // As wide as the app's pages on a wide window.
    maxWidth: 600,
    backgroundColor: colors.backgroundPrimary,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  handle: { alignItems: 'center', padding: layout.spacing4 },
  line: { width: 97, height: 4, borderRadius: 2, backgroundColor: colors.textPlaceholder },
  picture: { width: '100%', height: 180, marginBottom: 16, overflow: 'hidden' },
  image: { width: '100%', height: '100%' },
  title: { textAlign: 'center', marginBottom: 16 },
  description: { textAlign: 'center', marginHorizontal: 16, marginBottom: 16 },
  buttons: { flexDirection: 'row', padding: layout.spacing4 },
  share: { flex: 1 },
  // White goes on below the screen, for when the sheet is dragged upwards.
  tail: { height: windowHeight, backgroundColor: colors.backgroundPrimary },
});
