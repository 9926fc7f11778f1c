import { NavigationContainer } from '@react-navigation/native';
import { useColorScheme } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { navigationRef } from '../../core/navigation/navigation';
import { PaletteProvider, palettes } from '../../foundation/theme';
import { linking } from './linking';
import { RootStack } from './RootStack';
import { themes } from './themes';

export function Route() {
  const isDark = useColorScheme() === 'dark';
  return (
    <SafeAreaProvider>
      <PaletteProvider value={isDark ? palettes.dark : palettes.default}>
        <NavigationContainer
          ref={navigationRef}
          linking={linking}
          theme={isDark ? themes.dark : themes.default}
          documentTitle={{ formatter: () => 'Vorna UMKM' }}
        >
          <RootStack />
        </NavigationContainer>
      </PaletteProvider>
    </SafeAreaProvider>
  );
}
