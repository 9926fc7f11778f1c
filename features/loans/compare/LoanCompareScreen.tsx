import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Page } from '../../../components/page/Page';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { makeStyles } from '../../../foundation/theme';
import { selectOrder } from '../selectors';
import { getListFinanceLoanApply } from '../store/loanApply/actions';
import { LenderRows } from './LenderRows';
import { simulate } from './simulate';
import { canCompare, createTicks, type Ticks } from './ticks';

/** The seller ticks the lenders whose offers for the selected order are to be compared. */
export function LoanCompare() {
  const dispatch = useAppDispatch();
  const { invoice_number } = useAppSelector(selectOrder);
  useEffect(() => {
    void dispatch(getListFinanceLoanApply());
  }, [dispatch]);
  // Another order, which a message may lead to meanwhile, has lenders of its own.
  return <Choice key={invoice_number} />;
}

function Choice() {
  const styles = useStyles();
  const [ticks] = useState(createTicks);
  return (
    <Page white title="Bandingkan Pinjaman" footer={<CompareButton ticks={ticks} />}>
      <Text style={styles.title}>Pilih Penyedia Pinjaman (Minimal 2)</Text>
      <LenderRows ticks={ticks} />
    </Page>
  );
}

function CompareButton({ ticks }: { ticks: Ticks }) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const isReady = useViewStore(ticks, canCompare);
  const handleSimulationFinancer = () => {
    void dispatch(simulate());
    nav.replace('loan-compare-detail', { selectedSlugs: [...ticks.get().slugs] });
  };
  return (
    <ButtonMain
      title="Bandingkan Pinjaman"
      disabled={!isReady}
      onPress={handleSimulationFinancer}
    />
  );
}

const useStyles = makeStyles((_, text) => ({ title: text.bold14 }));
