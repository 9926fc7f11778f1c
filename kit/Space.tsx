import { View } from 'react-native';
import { layout } from './theme/layout';

/** A square gap: it parts the pieces of a row and of a column alike. */
export function Space({ size = layout.spacing2 }: { size?: number }) {
  return <View style={{ width: size, height: size }} />;
}
