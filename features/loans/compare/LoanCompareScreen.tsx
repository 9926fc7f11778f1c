import { useState } from 'react';
import { Text } from 'react-native';
import { Page } from '../../../components/page/Page';
import { useNav } from '../../../core/navigation/navigation';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useOwnLoad, type OwnLoad } from '../../../core/state/useOwnLoad';
import { makeStyles } from '../../../foundation/theme';
import { selectOrder } from '../selectors';
import { getListFinanceLoanApply } from '../store/loanApply/actions';
import { LenderRows, LendersButton } from './LenderRows';
import { simulate } from './simulate';
import { createTicks } from './ticks';

/** The seller ticks the lenders whose offers for the selected order are to be compared. */
export function LoanCompare() {
  const { invoice_number } = useAppSelector(selectOrder);
  const list = useOwnLoad(getListFinanceLoanApply);
  useOnArrival(list.load);
  // Another order, which a message may lead to meanwhile, has lenders of its own.
  return <Choice key={invoice_number} list={list} />;
}

function Choice({ list }: { list: OwnLoad }) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const styles = useStyles();
  const [ticks] = useState(createTicks);
  const compare = (selectedSlugs: string[]) => {
    void dispatch(simulate());
    nav.replace('loan-compare-detail', { selectedSlugs });
  };
  return (
    <Page
      white
      title="Bandingkan Pinjaman"
      footer={<LendersButton ticks={ticks} title="Bandingkan Pinjaman" onPress={compare} />}
    >
      <Text style={styles.title}>Pilih Penyedia Pinjaman (Minimal 2)</Text>
      <LenderRows ticks={ticks} list={list} />
    </Page>
  );
}

const useStyles = makeStyles((_, text) => ({ title: text.bold14 }));
