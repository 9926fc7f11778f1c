/*
 * Edits a copy of the order filter in a sheet and hands it over only when Terapkan is pressed.
 * Ticks for product type and courier change the local copy, Reset empties it, and Batal or the
 * closing gesture leaves the caller's filter as it was. Courier names come from the store and from
 * the courierActive constant.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { FilterBand } from '../../../../components/categories/CategoryFilter';
import { TickOption } from '../../../../components/choices/TickOption';
import { Sheet } from '../../../../components/sheets/Sheet';
import { useAppSelector } from '../../../../core/state/appState';
import { courierActive } from '../../../../foundation/constants/orders';
import { makeStyles, useRoom } from '../../../../foundation/theme';
import { wait } from '../../../../foundation/wait';
import { filterEntries, initialFilter, type BulkFilter } from './filter';

type ModalFilterTransactionProps = {
  visible: boolean;
  value: BulkFilter;
  onFilterChange: (filter: BulkFilter) => void;
  onClose: () => void;
};

const AFTER_SHEET = 350;

/** Which orders a bulk action offers; in `WhileOpen`. */
export function ModalFilterTransaction(props: ModalFilterTransactionProps) {
  const { visible, value, onFilterChange, onClose } = props;
  const window = useRoom();
  // value is read at the first render alone, so the sheet must be mounted anew for each opening;
  // kept mounted, it would still show ticks that were given up earlier.
  const [filter, setFilter] = useState(value);
  const couriers = useAppSelector((state) => state.shipment.courier);
  // The empty array makes flatMap drop couriers that have no name.
  const names = [
    ...couriers.flatMap(({ courier_name }) => courier_name ?? []),
    ...courierActive.map(({ title }) => title),
  ];
  // Finds out by length whether the name was there. With A and B chosen, pressing A leaves one
  // other against two, so A goes; pressing C leaves two against two, so C is added at the end.
  const pressCourier = (name: string) => {
    const others = filter.shipping_agency_name.filter((other) => other !== name);
    const isNew = others.length === filter.shipping_agency_name.length;
    setFilter({ ...filter, shipping_agency_name: isNew ? [...others, name] : others });
  };
  // The caller gets the filter only after the sheet was told to close and the wait is over. The
  // function still holds the filter as it was at the press, even if the sheet is gone by then.
  const apply = async () => {
    onClose();
    await wait(AFTER_SHEET);
    onFilterChange(filter);
  };
  // onClose goes with the Reset text here and only empties the draft; leaving the sheet goes
  // through onGesture and Batal.
  return (
    <Sheet
      visible={visible}
      title="Filter"
      closeText="Reset"
      onClose={() => setFilter(initialFilter)}
      onGesture={onClose}
      height={window.height * 0.9}
      isWide
      footer={
        <>
          <ButtonMain inverse title="Batal" onPress={onClose} />
          <ButtonMain title="Terapkan" onPress={() => void apply()} />
        </>
      }
    >
      <FilterBand title="Tipe Produk" />
      <Options>
        {filterEntries.product_type.map(({ id, title }) => (
          <TickOption
            key={id}
            title={title}
            isOn={filter.product_type === id}
            style={HALF}
            onPress={() =>
              setFilter({ ...filter, product_type: filter.product_type === id ? null : id })
            }
          />
        ))}
      </Options>
      <FilterBand title="Pengiriman" />
      <Options>
        {names.map((name) => (
          <TickOption
            key={name}
            title={name}
            isOn={filter.shipping_agency_name.includes(name)}
            style={HALF}
            onPress={() => pressCourier(name)}
          />
        ))}
      </Options>
    </Sheet>
  );
}

function Options({ children }: { children: ReactNode }) {
  return <View style={useStyles().options}>{children}</View>;
}

const HALF = { width: '50%' } as const;

const useStyles = makeStyles(() => ({
  options: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 16, paddingVertical: 4 },
}));
