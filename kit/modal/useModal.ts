import { useEffect, useState } from 'react';
import { Animated, Dimensions, Easing, PanResponder } from 'react-native';
import { runsNatively } from '../../platform/views/motion';
import { deviceCheck } from '../utils';

// On iOS the native modal fades by itself and the sheet doesn't move.
const MOTION_MS = deviceCheck('ios') ? 0 : 220;
const CLOSING_DRAG = 80;
const CLOSING_SPEED = 0.5;

type Options = { visible?: boolean; onRequestClose?: () => void; isSwipeable: boolean };

function glide(value: Animated.Value, toValue: number) {
  return Animated.timing(value, {
    toValue,
    duration: MOTION_MS,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: runsNatively,
  });
}

function createDrag(pan: Animated.ValueXY, isSwipeable: boolean, closeModal: () => void) {
  const goBack = () => glide(pan.y, 0).start();
  return PanResponder.create({
    onStartShouldSetPanResponder: () => isSwipeable,
    onPanResponderMove: (_, { dy }) => pan.y.setValue(dy),
    onPanResponderRelease: (_, { dy, vy }) => {
      // It goes back in any case: a caller may keep the sheet open, and closing stops this motion.
      goBack();
      if (dy > CLOSING_DRAG || (dy > 0 && vy > CLOSING_SPEED)) closeModal();
    },
    onPanResponderTerminate: goBack,
  });
}

/** Moves the sheet. The caller alone decides on `visible`; closing only asks for it. */
export function useModal({ visible = false, onRequestClose, isSwipeable }: Options) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [translateY] = useState(() => new Animated.Value(windowHeight));
  const [pan] = useState(() => new Animated.ValueXY());
  const [showContent, setShowContent] = useState(false);
  if (visible && !showContent) setShowContent(true);

  const closeModal = () => {
    if (visible) onRequestClose?.();
  };

  const panResponder = createDrag(pan, isSwipeable, closeModal);

  useEffect(() => {
    if (!showContent) return undefined;
    pan.stopAnimation();
    const motion = visible
      ? Animated.parallel([glide(opacity, 1), glide(translateY, 0), glide(pan.y, 0)])
      : Animated.parallel([glide(opacity, 0), glide(translateY, windowHeight)]);
    motion.start(({ finished }) => {
      if (finished && !visible) setShowContent(false);
    });
    return () => motion.stop();
  }, [visible, showContent, opacity, translateY, pan]);

  return { showContent, opacity, translateY, pan, panResponder, action: { closeModal } };
}

/** Read once: how far the sheet's white tail reaches below the screen. */
export const windowHeight = Dimensions.get('window').height;
