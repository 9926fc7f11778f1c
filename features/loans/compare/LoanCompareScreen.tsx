/*
 * Collects a choice of lenders for the order in the route and hands it to the comparison screen.
 * The lender list loads on arrival, and one ticks store, made here, links the rows in the page to
 * the button in the footer. Going on replaces this screen, so back from the comparison leads to
 * the one before it.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { Page } from '../../../components/page/Page';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { useOwnLoad } from '../../../core/state/useOwnLoad';
import { makeStyles } from '../../../foundation/theme';
import { getListFinanceLoanApply } from '../store/loanApply/actions';
import { LenderRows, LendersButton, fewest, useOfferedLenders } from './LenderRows';
import { createTicks } from './ticks';

/** The seller ticks the lenders whose offers for an order are to be compared. */
export function LoanCompare({ route }: ScreenProps<'loan-compare'>) {
  const { order = {} } = route.params ?? {};
  const nav = useNav();
  const styles = useStyles();
  const list = useOwnLoad(getListFinanceLoanApply);
  useOnArrival(list.load);
  const lenders = useOfferedLenders(order);
  // createTicks is passed uncalled: React runs it for the first render, without arguments, so the
  // choice starts empty and survives later renders.
  const [ticks] = useState(createTicks);
  return (
    <Page
      white
      title="Bandingkan Pinjaman"
      footer={
        <LendersButton
          {...{ lenders, ticks }}
          title="Bandingkan Pinjaman"
          onPress={(selectedSlugs) => nav.replace('loan-compare-detail', { order, selectedSlugs })}
        />
      }
    >
      <Text style={styles.title}>{`Pilih Penyedia Pinjaman (Minimal ${fewest(lenders)})`}</Text>
      <LenderRows {...{ lenders, ticks, list }} />
    </Page>
  );
}

const useStyles = makeStyles((_, text) => ({ title: text.bold14 }));
