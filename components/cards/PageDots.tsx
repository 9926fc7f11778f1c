import { Animated, View } from 'react-native';
import { disc, makeStyles } from '../../foundation/theme';

type PageDotsProps = {
  /** How far the row above has been scrolled. */
  offset: Animated.Value;
  pages: number;
  /** From one page to the next. */
  step: number;
};

/** Which part of a row shows. The dots fade with the finger. */
export function PageDots({ offset, pages, step }: PageDotsProps) {
  const styles = useStyles();
  return (
    <View style={styles.dots}>
      {Array.from({ length: pages }, (_, page) => {
        const opacity = offset.interpolate({
          inputRange: [(page - 1) * step, page * step, (page + 1) * step],
          outputRange: [0.3, 1, 0.3],
          extrapolate: 'clamp',
        });
        return <Animated.View key={page} testID="dot" style={[styles.dot, { opacity }]} />;
      })}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { ...disc(8), backgroundColor: c.borderDark },
}));
