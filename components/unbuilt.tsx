import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

/** Whatever the screens will hand to the real component. */
type AnyProps = { children?: ReactNode; [name: string]: unknown };

/**
 * Stands in for a component that isn't built yet: a plain box that names it, above its children.
 * Whoever builds the real one replaces the one line that calls this.
 */
export function unbuiltComponent<Props = AnyProps>(name: string) {
  return function Unbuilt({ children }: Props & { children?: ReactNode }) {
    return (
      <View>
        <View style={{ padding: 12, borderWidth: 1, borderStyle: 'dashed' }}>
          <Text>{`Komponen "${name}" belum tersedia.`}</Text>
        </View>
        {children}
      </View>
    );
  };
}
