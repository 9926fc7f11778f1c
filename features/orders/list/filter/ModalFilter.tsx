import { useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { FilterBand } from '../../../../components/categories/CategoryFilter';
import { TickOption } from '../../../../components/choices/TickOption';
import { ModalDateRange } from '../../../../components/dates/ModalDateRange';
import { Sheet } from '../../../../components/sheets/Sheet';
import { useAppDispatch, useAppSelector } from '../../../../core/state/appState';
import { useViewStore } from '../../../../core/state/viewStore';
import {
  paymentTypeTrx,
  productTypeTrx,
  sequenceArrTrx,
  type FilterOption,
} from '../../../../foundation/constants/orders';
import type { Moment } from '../../../../foundation/dates';
import { IconCalendar } from '../../../../foundation/icons';
import { makeStyles, row, useRoom } from '../../../../foundation/theme';
import { wait } from '../../../../foundation/wait';
import { storeFilterModal } from '../../actions';
import { pressCourier, pressOneOf, pressSort, setRange } from './presses';
import { choicesOf, clearTicks, courierOptions, rangeLabel, ticks } from './ticks';

/** The sheet is gone before the lists load. */
const AFTER_SHEET = 850;

/** By what all order lists are sorted and filtered. */
export function ModalFilter({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const window = useRoom();
  const chosen = useViewStore(ticks);
  const couriers = courierOptions(useAppSelector((state) => state.shipment.courier));
  const submit = async () => {
    onClose();
    await wait(AFTER_SHEET);
    dispatch(storeFilterModal(choicesOf(chosen, couriers)));
  };
  return (
    <Sheet
      visible={visible}
      title="Filter"
      closeText="Reset"
      onClose={clearTicks}
      onBackdrop={null}
      onSwipe={onClose}
      onBack={onClose}
      height={window.height * 0.9}
      isWide
      footer={
        <>
          <ButtonMain inverse title="Tutup" onPress={onClose} />
          <ButtonMain title="Tampilkan Hasil" onPress={() => void submit()} />
        </>
      }
    >
      <FilterBand title="Urutkan berdasarkan" />
      <View style={styles.boxes}>
        {sequenceArrTrx.map(({ title }) => (
          <SortBox key={title} title={title} isChosen={title === chosen.sort} onPress={pressSort} />
        ))}
      </View>
      <FilterBand title="Tipe Pembayaran" />
      <TickList
        options={paymentTypeTrx}
        ticked={chosen.payment}
        onPress={pressOneOf('payment', paymentTypeTrx)}
      />
      <FilterBand title="Tipe Produk" />
      <TickList
        options={productTypeTrx}
        ticked={chosen.product}
        onPress={pressOneOf('product', productTypeTrx)}
      />
      <FilterBand title="Pengiriman" />
      <TickList options={couriers} ticked={chosen.courier} onPress={pressCourier} />
      <FilterBand title="Rentang Tanggal" />
      <RangeField />
    </Sheet>
  );
}

/** From which days the orders are. Its calendar opens in the filter, which stays. */
function RangeField() {
  const styles = useStyles();
  const chosen = useViewStore(ticks);
  const [isOpen, setOpen] = useState(false);
  const choose = (first: Moment, last: Moment) => {
    setRange(first, last);
    setOpen(false);
  };
  return (
    <>
      <Press style={styles.range} onPress={() => setOpen(true)}>
        <Text style={styles.rangeText}>{rangeLabel(chosen) || 'Pilih rentang waktu'}</Text>
        <IconCalendar />
      </Press>
      <ModalDateRange
        visible={isOpen}
        nested
        start={chosen.start}
        end={chosen.end}
        reset={!chosen.start}
        onClose={() => setOpen(false)}
        onSubmit={choose}
      />
    </>
  );
}

type SortBoxProps = { title: string; isChosen: boolean; onPress: (title: string) => void };

function SortBox({ title, isChosen, onPress }: SortBoxProps) {
  const styles = useStyles();
  return (
    <Press
      aria-pressed={isChosen}
      style={[styles.box, isChosen && styles.chosenBox]}
      onPress={() => onPress(title)}
    >
      <Text style={[styles.boxText, isChosen && styles.chosenText]}>{title}</Text>
    </Press>
  );
}

type TickListProps = {
  options: readonly FilterOption[];
  ticked: readonly string[];
  onPress: (title: string) => void;
};

function TickList({ options, ticked, onPress }: TickListProps) {
  const styles = useStyles();
  return (
    <View style={styles.ticks}>
      {options.map(({ title }) => (
        <TickOption
          key={title}
          title={title}
          isOn={ticked.includes(title)}
          onPress={() => onPress(title)}
        />
      ))}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16 },
  box: {
    justifyContent: 'center',
    flexGrow: 1,
    width: '40%',
    minHeight: 34,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '#A4A9C0',
    backgroundColor: c.container,
  },
  chosenBox: { borderColor: c.secondary, backgroundColor: '#E5F4F8' },
  boxText: text.regular12,
  chosenText: { color: c.secondary },
  ticks: { paddingHorizontal: 16, paddingVertical: 4 },
  range: { ...row, justifyContent: 'space-between', minHeight: 48, paddingHorizontal: 16 },
  rangeText: text.regular14,
}));
