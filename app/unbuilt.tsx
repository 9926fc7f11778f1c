import type { UnknownAction } from '@reduxjs/toolkit';
import { Text, View } from 'react-native';

const EMPTY: Record<string, never> = {};

/**
 * Stands in for what isn't built yet: as a screen a plain page that names itself, as a slice an
 * empty record. Whoever builds the real thing replaces the one line that calls this.
 */
export function unbuilt(name: string) {
  function Unbuilt() {
    return (
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 }}>
        <Text>{`Halaman "${name}" belum tersedia.`}</Text>
      </View>
    );
  }
  return {
    screen: async () => Unbuilt,
    reducer: (state = EMPTY, _action: UnknownAction) => state,
  };
}
