import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { runsNatively } from '../../platform/motion';

const fade = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: 700, useNativeDriver: runsNatively });

/** One grey, slowly breathing bar of a skeleton. */
export function Bone({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const breathing = Animated.loop(Animated.sequence([fade(opacity, 0.4), fade(opacity, 1)]));
    breathing.start();
    return () => breathing.stop();
  }, [opacity]);
  return <Animated.View style={[styles.bar, style, { opacity }]} />;
}

const useStyles = makeStyles((c) => ({
  bar: { height: 14, borderRadius: 4, backgroundColor: c.disabled },
}));
