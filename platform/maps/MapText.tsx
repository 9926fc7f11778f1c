/*
 * Renders one centred line of text inside a box that takes the caller's size and style. A text
 * that is missing or empty gives way to the fixed sentence, as `||` skips both.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

/** Says in words what a map would have shown. */
export function MapText({ style, children }: { style?: StyleProp<ViewStyle>; children?: string }) {
  // The caller's style comes last, so it wins over the defaults.
  return (
    <View style={[styles.place, style]}>
      <Text style={styles.text}>{children || 'Peta tidak dapat ditampilkan.'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: {
    fontFamily: 'OpenSans-Regular',
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: '#333333',
  },
});
