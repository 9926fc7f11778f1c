import { useNav } from '../../core/navigation/navigation';
import { financePage } from './financePage';

/** Opens the page that explains financing. */
export function useFinancePage() {
  const nav = useNav();
  return () => nav.navigate('loan-available-webview', { uri: financePage() });
}
