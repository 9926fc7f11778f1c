/*
 * Slides a round button in from below and fades it in when `isVisible` turns true, and back out
 * when it turns false. One animated value between 0 and 1 drives both the opacity and the shift.
 * The button itself is taken away at once when hidden, so it can't be pressed or read out while
 * its disc still fades.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { IconRefresh } from '../../../foundation/icons';
import { disc, floating, makeStyles, useColors } from '../../../foundation/theme';
import { runsNatively } from '../../../platform/views/motion';

type RefreshButtonProps = {
  /** The marketplace has newer states than the list shows. */
  isVisible: boolean;
  onPress: () => void;
};

/** Rises over a list whose rows are out of date. */
export function RefreshButton({ isVisible, onPress }: RefreshButtonProps) {
  const { secondary } = useColors();
  const styles = useStyles();
  // Kept in state so that renders share one value; a new one per render would jump back to 0.
  // Starting at 0 also lets a button that is visible from the start rise.
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = isVisible ? 1 : 0;
    Animated.timing(place, { toValue, duration: 500, useNativeDriver: runsNatively }).start();
  }, [isVisible, place]);
  // At 0.5 the disc stands 50 below its place at half opacity. Opacity and transform are
  // properties that the native driver can animate; layout properties such as `bottom` are not.
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [100, 0] });
  return (
    <Animated.View
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={[styles.button, { opacity: place, transform: [{ translateY }] }]}
    >
      {isVisible && (
        <ButtonIcon icon={<IconRefresh color={secondary} />} label="Muat ulang" onPress={onPress} />
      )}
    </Animated.View>
  );
}

const useStyles = makeStyles((c) => ({
  button: { ...disc(50), ...floating(c), position: 'absolute', right: 20, bottom: 20 },
}));
