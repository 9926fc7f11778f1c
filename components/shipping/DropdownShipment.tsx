/*
 * Shows the current courier or service choice in a header that folds out a list of entries.
 * `useModalShipmentCourier` supplies the entries, the loading state and the shipping cost, while
 * this component holds only whether the list is open and whether an opening was refused. The
 * chosen entry belongs to the caller: a press reports through `onSelectChange`, and the header
 * changes once a new `value` comes back.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { IconChevronDown, IconChevronUp } from '../../foundation/icons';
import { makeStyles, outlined, row } from '../../foundation/theme';
import { Collapse } from '../accordion/Collapse';
import { Press } from '../base/Press';
import { useStateFrom } from '../base/useStateFrom';
import { WrapperLoadList } from '../list/WrapperLoadList';
import { ListShipmentCourier } from './ListShipmentCourier';
import { ShipmentEntries } from './ShipmentEntries';
import {
  useModalShipmentCourier,
  type ShipmentEntry,
  type ShipmentPickerProps,
} from './useModalShipmentCourier';

type DropdownShipmentProps = ShipmentPickerProps & {
  /** While nothing is chosen. */
  label?: string;
  /** The list follows it whenever it changes. */
  showInitDropdown?: boolean;
  /** False keeps the list closed; a press then shows `validateMessage`. */
  validate?: boolean;
  validateMessage?: string;
  /** An empty record when the chosen entry is pressed again. */
  onSelectChange?: (entry: ShipmentEntry) => void;
};

/** "Reguler (Tiba 2-3 hari)" */
const described = ({ service_type_name = '', service_type_desc }: ShipmentEntry) => ({
  title: `${service_type_name} `,
  description: service_type_desc ? `(${service_type_desc})` : undefined,
  withRadio: true,
});

/** The same choice as `ModalShipmentCourier`, folded out in its place. */
export function DropdownShipment(props: DropdownShipmentProps) {
  const { value, label, isTempo, validate, validateMessage, onSelectChange } = props;
  const styles = useStyles();
  const { isServiceType, entries, shippingCost, state, action } = useModalShipmentCourier(props);
  const [isOpen, setOpen] = useStateFrom(props.showInitDropdown === true);
  const [wasRefused, setRefused] = useState(false);
  // Holds the `validate` of the last render, so the block below runs only when the prop changes.
  // Setting state while rendering makes React render again at once; without the comparison it
  // would never settle. A change to true clears the refusal message, a change to false folds the
  // list up, and `undefined` does neither.
  const [known, setKnown] = useState<boolean>();
  if (validate !== known) {
    setKnown(validate);
    if (validate) setRefused(false);
    if (validate === false) setOpen(false);
  }

  // Only an explicit false refuses; with `validate` left out the list opens as usual.
  const toggle = () => (validate === false ? setRefused(true) : setOpen(!isOpen));
  // Pressing the chosen entry clears the choice and leaves the list open for another pick; a new
  // entry is reported first and then folds the list up.
  const choose = (entry: ShipmentEntry) => {
    if (entry.id === value?.id) return onSelectChange?.({});
    onSelectChange?.(entry);
    return setOpen(false);
  };
  // Built once because both forms of the header carry it: the plain text, used for service types
  // or while nothing is chosen, and the full courier row.
  const chevron = isOpen ? <IconChevronUp /> : <IconChevronDown />;
  return (
    <View style={styles.box}>
      <Press style={styles.header} onPress={toggle} aria-expanded={isOpen} aria-label={label}>
        {isServiceType || !value?.id ? (
          <>
            <Text style={styles.name}>
              {nameOf(value, isServiceType) || label}
              {wasRefused && <Text style={styles.error}>{` ${validateMessage}`}</Text>}
            </Text>
            {chevron}
          </>
        ) : (
          <ListShipmentCourier
            showOnly
            title={value.name}
            logo={value.logo}
            budget={shippingCost}
            price={value.price}
            priceDiff={value.price_gap}
            isSelfKurir={value.courier_code === 'self'}
            isTempo={isTempo}
            suffixContent={chevron}
          />
        )}
      </Press>
      <Collapse isOpen={isOpen}>
        <WrapperLoadList inCard state={state} onErrorPress={action.onErrorFetchAPI}>
          <ShipmentEntries
            data={entries}
            chosen={value?.id}
            isServiceType={isServiceType}
            shippingCost={shippingCost}
            isTempo={isTempo}
            titleOf={described}
            onPress={choose}
            onSelfKurir={props.onSelfKurir}
          />
        </WrapperLoadList>
      </Collapse>
    </View>
  );
}

/**
 * The empty string for a missing choice lets the header fall back to `label`. The trim removes the
 * space that `described` leaves after the title when there is no description: "Reguler " becomes
 * "Reguler".
 */
function nameOf(value: ShipmentEntry | null | undefined, isServiceType: boolean) {
  if (!value?.id) return '';
  if (!isServiceType) return value.name;
  const { title, description = '' } = described(value);
  return (title + description).trim();
}

const useStyles = makeStyles((c, text) => ({
  box: { ...outlined(c), borderRadius: 4, backgroundColor: c.container },
  header: { ...row, justifyContent: 'space-between', gap: 8, minHeight: 44, padding: 12 },
  name: { ...text.bold14, flexShrink: 1 },
  error: { color: c.danger },
}));
