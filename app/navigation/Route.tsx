import { NavigationContainer } from '@react-navigation/native';
import { useColorScheme } from 'react-native';
import { navigationRef } from '../../core/navigation/navigation';
import { OnlineStatusManager } from '../../features/chat/OnlineStatusManager';
import { NetLogButton } from '../networkLog/NetLogButton';
import { ForceUpdate } from './ForceUpdate';
import { RootStack } from './RootStack';
import { TermsGate } from './TermsGate';
import { linking } from './linking';
import { themes } from './themes';
import { useLinks } from './useLinks';

/** The screens, and what may lie above any of them. */
export function Route() {
  const isDark = useColorScheme() === 'dark';
  useLinks();
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      theme={isDark ? themes.dark : themes.default}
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
