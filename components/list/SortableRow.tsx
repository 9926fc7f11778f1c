import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { runsNatively } from '../../platform/views/motion';

type SortableRowProps = {
  /** Of the row under the finger: how far it is from its place. */
  lifted: Animated.Value | undefined;
  /** How far it gives way to that row; absent while nothing is dragged. */
  shift: number | undefined;
  onHeight: (height: number) => void;
  children: ReactNode;
};

export function SortableRow({ lifted, shift, onHeight, children }: SortableRowProps) {
  const [glide] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (shift === undefined) {
      glide.setValue(0);
      return undefined;
    }
    const move = Animated.timing(glide, {
      toValue: shift,
      duration: 150,
      useNativeDriver: runsNatively,
    });
    move.start();
    return () => move.stop();
  }, [shift, glide]);
  // The new order and the end of the shifts are rendered at once, so that nothing jumps.
  const place = shift === undefined ? undefined : { transform: [{ translateY: lifted ?? glide }] };
  return (
    <Animated.View
      style={[lifted && styles.lifted, place]}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  lifted: { zIndex: 1, borderRadius: 8, boxShadow: '0 4px 12px #00000033' },
});
