/*
 * Stacks the sections of the dashboard's financing part and gives them their ways out. It passes
 * no financing data down: `Bills`, `DocumentPrompt` and `Evaluation` read theirs from the store.
 * The open orders, the lenders and the information centre share one callback that opens the
 * finance page, while the document prompt leads to its own screen.
 */
import { StyleSheet, View } from 'react-native';
import type { NoticeNav } from '../../../../components/badges/badgeAlertTexts';
import { Gap } from '../../../../components/base/Gap';
import { SectionGuard } from '../../../../components/guard/SectionGuard';
import { financePage } from '../../../../components/loans/useFinancePage';
import { useColors } from '../../../../foundation/theme';
import { Bills } from './Bills';
import { DocumentPrompt } from './DocumentPrompt';
import { Evaluation } from './Evaluation';
import { Financers } from './Financers';
import { InformationCentre } from './InformationCentre';
import { OpenOrders } from './OpenOrders';

type FinancingProps = {
  navigation: Pick<NoticeNav, 'navigate'>;
  /** Handed over by the dashboard, which loads everything that shows here. */
  refreshing?: boolean;
};

/** What the seller owes on financing, and what else could be financed. */
export function Financing({ navigation }: FinancingProps) {
  const { border } = useColors();
  // `financePage()` is called on the press, not while rendering, so the address is the one that
  // holds at that moment.
  const openFinancePage = () =>
    navigation.navigate('loan-available-webview', { uri: financePage() });
  // One element placed between several sections. That works because it has no state or key of its
  // own; each place mounts its own copy.
  const line = <Gap lineBottom={1} borderColor={border} />;
  return (
    <View style={styles.section}>
      <SectionGuard>
        <DocumentPrompt onComplete={() => navigation.navigate('document')} />
      </SectionGuard>
      <SectionGuard>
        <Bills />
      </SectionGuard>
      {line}
      <SectionGuard>
        <OpenOrders navigation={navigation} openFinancePage={openFinancePage} />
      </SectionGuard>
      {line}
      <Financers onPress={openFinancePage} />
      {line}
      <SectionGuard>
        <Evaluation />
      </SectionGuard>
      {line}
      <InformationCentre onPress={openFinancePage} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 20, paddingBottom: 24 } });
