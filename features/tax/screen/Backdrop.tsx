import type { ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

type BackdropProps = {
  source: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A picture that fills the room behind the children. */
export function Backdrop({ source, style, children }: BackdropProps) {
  return (
    <View style={style}>
      <Image source={source} resizeMode="cover" style={styles.whole} />
      {children}
    </View>
  );
}

// Without a size a browser draws it in its own one, beyond the screen's edge.
const styles = StyleSheet.create({
  whole: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
