/*
 * Compares the loan offers of the lenders picked for one order, in columns that scroll sideways.
 * On arrival the screen loads the lender list and the simulated figures; the figures land in the
 * store, from where Columns selects them for the order. Which lenders show is held in local state,
 * so another choice changes the columns without a new request. On return the screen asks again if
 * the store meanwhile holds the figures of another order.
 */
import { useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { PageDots } from '../../../components/cards/PageDots';
import { LoadFailure } from '../../../components/list/LoadFailure';
import { Page } from '../../../components/page/Page';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { useOnArrival, useOnReturn } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useOwnLoad } from '../../../core/state/useOwnLoad';
import { setCompareFinancersData } from '../../../foundation/financers';
import { IconCloseX, IconInfoWarn } from '../../../foundation/icons';
import { makeStyles, useRoom } from '../../../foundation/theme';
import { runsNatively } from '../../../platform/views/motion';
import type { AvailableLoan, Financer } from '../../../services/types/loan';
import { getDocumentList } from '../../documents/actions';
import { WithoutLenders } from '../parts/WithoutLenders';
import { selectSimulation } from '../selectors';
import { getListFinanceLoanApply, getSimulationLoanApply } from '../store/loanApply/actions';
import { useOpenOrder } from '../useOpenOrder';
import { CardLoanCompareDetail } from './CardLoanCompareDetail';
import { ComparedOrder } from './ComparedOrder';
import { InputSelectLoan } from './InputSelectLoan';
import { useOfferedLenders } from './LenderRows';

/** The offers of the chosen lenders for an order, side by side. */
export function LoanCompareDetail({ route }: ScreenProps<'loan-compare-detail'>) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { order: chosen, selectedSlugs = [] } = route.params ?? {};
  // The route's slugs only seed this state; from then on InputSelectLoan replaces the list through
  // setSlugs.
  const [slugs, setSlugs] = useState(selectedSlugs);
  const { order = {} } = useOpenOrder({ order: chosen });
  const lenders = useOfferedLenders(order);
  // The order that the figures in the store belong to. Another comparison on the stack can change
  // it while this one is covered.
  const comparedOrder = useAppSelector(({ loanApply }) => loanApply.simulationOrder);
  const list = useOwnLoad(getListFinanceLoanApply);
  const figures = useOwnLoad(getSimulationLoanApply);
  const simulate = () => {
    // Vendors without a slug drop out, so [{ slug: 'a' }, {}] gives ['a']. An order without an
    // invoice number sends nothing.
    const { invoice_number, vendors = [] } = order;
    // Of all lenders, so that the seller can go on to compare others without a further request.
    const financier = vendors.flatMap(({ slug }) => slug ?? []);
    if (invoice_number) figures.load({ invoice_number, financier });
  };
  useOnArrival(() => {
    // For the tax number that an application needs.
    void dispatch(getDocumentList());
    list.load();
    simulate();
  });
  // For example, a comparison of order B is pushed on top of one of order A. On going back the
  // store holds B, so A is asked for again; had the numbers matched, the loaded figures would
  // stay.
  useOnReturn(() => {
    // A message may have led the seller to compare lenders for another order meanwhile.
    if (comparedOrder !== order.invoice_number) simulate();
  });
  return (
    <Page white title="Bandingkan Pinjaman" contentStyle={styles.page}>
      <SimulationNotice />
      <View style={styles.block}>
        <ComparedOrder order={order} />
        <InputSelectLoan
          label="Pilih Penyedia Pinjaman"
          placeholder="Pilih penyedia pinjaman"
          value={slugs}
          onSelectChange={setSlugs}
          {...{ lenders, list }}
        />
        <Text role="heading" style={styles.title}>
          Hasil Perbandingan Pinjaman
        </Text>
        {figures.failure !== undefined && (
          <LoadFailure isSmall message={figures.failure} onRetry={simulate} />
        )}
      </View>
      {lenders.length > 0 ? (
        <Columns order={order} lenders={setCompareFinancersData(lenders, slugs)} />
      ) : (
        <View style={styles.block}>
          <WithoutLenders {...list} />
        </View>
      )}
    </Page>
  );
}

type ColumnsProps = { order: AvailableLoan; lenders: readonly Financer[] };

function Columns({ order, lenders }: ColumnsProps) {
  const styles = useStyles();
  // Two cards fill the width exactly: at 360 each is 360 / 2 - 24 = 156, and two of them plus the
  // gap of 16 and the side paddings of 32 make 360. The dots count such pairs, from 1 to 3: two
  // lenders give 1, five give 3, and seven give 4, cut to 3.
  const { width } = useRoom();
  // Made once and kept, because the scroll event writes to this value and PageDots reads it; a new
  // one with each render would lose the position.
  const [offset] = useState(() => new Animated.Value(0));
  const simulation = useAppSelector((state) => selectSimulation(state, order));
  return (
    <>
      <Animated.ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: runsNatively,
        })}
        contentContainerStyle={styles.columns}
      >
        {lenders.map((lender) => (
          <CardLoanCompareDetail
            key={lender.slug}
            data={{ ...lender, order }}
            simulation={simulation}
            width={width / 2 - 24}
          />
        ))}
      </Animated.ScrollView>
      <PageDots
        offset={offset}
        pages={Math.min(3, Math.max(1, Math.ceil(lenders.length / 2)))}
        step={width}
      />
    </>
  );
}

/** Shows until the seller closes it, again with each visit. */
function SimulationNotice() {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(true);
  if (!isOpen) return null;
  return (
    <View style={styles.band}>
      <IconInfoWarn width={20} height={20} />
      <Text style={styles.text}>
        Berikut merupakan simulasi perhitungan pinjaman Anda. Nilai akan berbeda tergantung
        keputusan dari masing-masing Penyedia Pinjaman
      </Text>
      <ButtonIcon icon={<IconCloseX />} label="Tutup" onPress={() => setOpen(false)} />
    </View>
  );
}

/**
 * The page has no padding of its own, so that the notice and the scrolling columns reach the
 * edges; block puts the 16 back at the sides.
 */
const useStyles = makeStyles((c, text) => ({
  page: { gap: 16, padding: 0 },
  block: { gap: 16, paddingHorizontal: 16 },
  title: text.bold14,
  columns: { gap: 16, paddingHorizontal: 16 },
  band: { flexDirection: 'row', gap: 12, padding: 16, backgroundColor: c.warning50 },
  text: { ...text.regular12, flex: 1, lineHeight: 18 },
}));
