/*
 * Draws a field that shows one chosen record and opens a sheet to replace it. The parent owns the
 * choice in `value`; just the open flag lives here. A press on the box flips that flag, the sheet
 * picked by `type` hands back a record, and `choose` reports it through `onSelectChange`. The new
 * name shows up once the parent passes the record back as `value`.
 */
import { useState } from 'react';
import { Image, Text, View } from 'react-native';
import { setImageUrl } from '../../foundation/files';
import { IconCarretDown } from '../../foundation/icons';
import { makeStyles, normalize, openSans, row } from '../../foundation/theme';
import { PickerField, type PickerProps } from '../fields/PickerField';
import { ModalShipmentCourier } from '../shipping/ModalShipmentCourier';
import type { ShipmentEntry } from '../shipping/useModalShipmentCourier';
import { ModalSelect, type ModalSelectProps, type SelectItem } from './ModalSelect';

type InputSelectMainProps<Item extends SelectItem> = PickerProps &
  Pick<ModalSelectProps<Item>, 'value' | 'data' | 'state' | 'onEndReached' | 'onSearchChange'> & {
    /** "shipment-service" and "shipment-courier" choose what sends an order, in a sheet of their own. */
    type?: string;
    disabled?: boolean;
    /**
     * Gets the whole record, not just its id. For the two shipment types the record comes from
     * their own sheet and is cast without a check, so `Item` has to fit what that sheet submits.
     */
    onSelectChange?: (item: Item) => void;
    /** Called after each press on the box. */
    onSelectPress?: () => void;
    /** Of these two: the order, and the service type whose couriers are listed. */
    invoiceNumber?: string;
    serviceType?: string;
    onSelectSelfKurir?: () => void;
    /** Hides the description. */
    isTempo?: boolean;
    /** Written by callers; the error is `message`. */
    helper?: unknown;
  };

/** A field for one record of a searched list. */
export function InputSelectMain<Item extends SelectItem>(props: InputSelectMainProps<Item>) {
  const { type, label, value, disabled = false } = props;
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // Reports first and then closes. Without `onSelectChange` the sheet still closes and the box
  // keeps the old record.
  const choose = (item: Item) => {
    props.onSelectChange?.(item);
    close();
  };
  // Props written after the spread replace the caller's. With a `value` the hint is emptied even
  // if the record has no name, so it can't stand next to the record's logo or description. A
  // record "Reguler" described as "2 hari" reads "Reguler (2 hari)", or just "Reguler" with
  // `isTempo`.
  return (
    <PickerField
      {...props}
      text={value?.name ?? ''}
      placeholder={value ? '' : props.placeholder}
      icon={<IconCarretDown />}
      onPress={() => {
        setOpen(!isOpen);
        // Runs for opening and closing presses alike; the parent isn't told which one it was.
        props.onSelectPress?.();
      }}
      disabled={disabled}
      style={disabled && styles.disabled}
      choice={
        value && (
          <View style={styles.choice}>
            {type === 'shipment-courier' && Boolean(value.logo) && (
              <Image
                source={{ uri: setImageUrl(value.logo) ?? undefined }}
                resizeMode="contain"
                style={styles.logo}
              />
            )}
            <Text style={[styles.name, disabled && styles.disabledName]}>
              {value.name}
              {Boolean(value.description) && !props.isTempo && (
                <Text style={styles.description}>{` (${value.description})`}</Text>
              )}
            </Text>
          </View>
        )
      }
    >
      {type === 'shipment-service' || type === 'shipment-courier' ? (
        <ModalShipmentCourier
          {...props}
          visible={isOpen}
          title={label}
          value={value as ShipmentEntry | null | undefined}
          onClose={close}
          onSelfKurir={() => {
            // This way out brings no record: `onSelectChange` isn't called, so the sheet has to be
            // closed here instead of in `choose`.
            props.onSelectSelfKurir?.();
            close();
          }}
          // The sheet brings the records of these fields.
          onSubmit={(entry) => choose(entry as unknown as Item)}
        />
      ) : (
        <ModalSelect
          {...props}
          visible={isOpen}
          title={label}
          height={normalize(300, 'height')}
          onBackdropPress={close}
          onClosePress={close}
          onSwipeComplete={close}
          onSubmitPress={choose}
        />
      )}
    </PickerField>
  );
}

const useStyles = makeStyles((c, text) => ({
  disabled: { backgroundColor: c.card },
  choice: { ...row, gap: 8 },
  logo: { width: 52, height: 35 },
  name: { ...text.regular14, flexShrink: 1 },
  disabledName: { color: c.textInactive },
  description: { fontFamily: openSans.bold },
}));
