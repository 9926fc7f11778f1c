/*
 * Mounts the navigation container around the stack of screens and around the siblings drawn after
 * it, which sit outside any single screen and so outlast a move from one to another. The container
 * gets its ref, link rules and colours here.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useColorScheme } from 'react-native';
import { linking } from '../../core/navigation/linking';
import { navigationRef } from '../../core/navigation/navigation';
import { OnlineStatusManager } from '../../features/chat/OnlineStatusManager';
import { useColors } from '../../foundation/theme';
import { NetLogButton } from '../networkLog/NetLogButton';
import { ForceUpdate } from './ForceUpdate';
import { RootStack } from './RootStack';
import { TermsGate } from './TermsGate';
import { useLinks } from './useLinks';

/** The screens, and what may lie above any of them. */
export function Route() {
  const dark = useColorScheme() === 'dark';
  // Palette colours are spread over the kit's defaults below, so a palette wins wherever both have
  // the same name.
  const palette = useColors();
  // The navigation kit asks for two names that palettes lack.
  const colors = { ...DefaultTheme.colors, ...palette, notification: palette.danger };
  // Uses the store and the link source but no navigation context, so it can be called above the
  // container.
  useLinks();
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      theme={{ ...DefaultTheme, dark, colors }}
      documentTitle={{ formatter: () => 'Vorna UMKM' }}
    >
      <RootStack />
      <NetLogButton />
      <TermsGate />
      <ForceUpdate />
      <OnlineStatusManager />
    </NavigationContainer>
  );
}
