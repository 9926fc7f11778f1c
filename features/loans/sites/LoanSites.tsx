import { SitePage } from '../../../components/page/SitePage';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { config } from '../../../platform/app/config';
import { noteApplication } from '../applications';

/** A lender's application page, or the terms of a kind of financing. */
export function LoanWebview({ route }: ScreenProps<'loan-webview'>) {
  const { uri = '', headerTitle = 'Ajukan Pinjaman' } = route.params ?? {};
  return <SitePage hasLink title={headerTitle} uri={uri} />;
}

/** The buyers' site about financing, on which a seller can apply too. */
export function LoanAvailableWebview({ route }: ScreenProps<'loan-available-webview'>) {
  const nav = useNav();
  const leaveOnceApplied = (message: string) => {
    if (message !== 'success-apply-loan') return;
    noteApplication();
    nav.goBack();
  };
  // By this cookie the site knows that it shows inside the app.
  const cookies = { site: config('BASE_URL_BUYER'), values: { mobile_vorna: 'true' } };
  return (
    <SitePage
      hides="header"
      title="Pinjaman"
      uri={route.params?.uri ?? ''}
      cookies={cookies}
      onMessage={leaveOnceApplied}
    />
  );
}
