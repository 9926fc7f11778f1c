/*
 * Lets the seller choose a service type or a courier in one sheet, with the hook deciding through
 * isServiceType which of the two is listed. The hook supplies the rows, the selection and the
 * handlers; ShipmentEntries draws the rows and sends presses back to it. Couriers can be searched,
 * service types can't.
 */
import { ButtonMain } from '../buttons/ButtonMain';
import { WrapperLoadList } from '../list/WrapperLoadList';
import { InputTextSearch } from '../search/InputTextSearch';
import { Sheet } from '../sheets/Sheet';
import { ShipmentEntries } from './ShipmentEntries';
import {
  useModalShipmentCourier,
  type ShipmentEntry,
  type ShipmentPickerProps,
} from './useModalShipmentCourier';

type ModalShipmentCourierProps = ShipmentPickerProps & {
  visible?: boolean;
  /** Also on the button that confirms. */
  title?: string;
  onClose?: () => void;
  /**
   * Called by way of the hook, which gets all the props; the confirm button only runs its
   * handleSubmit.
   */
  onSubmit?: (entry: ShipmentEntry) => void;
};

/** Chooses an order's service type, or one of the couriers that offer it. */
export function ModalShipmentCourier(props: ModalShipmentCourierProps) {
  const { visible, title = '', isTempo, onClose, onSelfKurir } = props;
  // Confirming needs both a selected entry and a row in data, so a choice that outlives an emptied
  // list can't be submitted. The rest, offers, carries the loading state and the shipping cost.
  const { isServiceType, selected, data, search, action, ...offers } =
    useModalShipmentCourier(props);
  return (
    <Sheet
      visible={visible}
      title={title}
      onClose={() => onClose?.()}
      header={
        !isServiceType && (
          <InputTextSearch
            placeholder="Cari"
            value={search}
            onChangeText={action.onSearchData}
            onClosePress={() => action.onSearchData('')}
            onFocus={action.onFocus}
            onBlur={action.onBlur}
          />
        )
      }
      footer={
        <>
          <ButtonMain inverse title="Kembali" onPress={onClose} />
          <ButtonMain
            title={title}
            disabled={!selected || data.length === 0}
            onPress={action.handleSubmit}
          />
        </>
      }
    >
      <WrapperLoadList state={offers.state} onErrorPress={action.onErrorFetchAPI}>
        <ShipmentEntries
          data={data}
          chosen={selected?.id}
          isServiceType={isServiceType}
          shippingCost={offers.shippingCost}
          isTempo={isTempo}
          titleOf={({ service_type_name = '', service_type_desc }) => ({
            title: `${service_type_name} - `,
            description: service_type_desc,
          })}
          onPress={action.handleSelectChange}
          onSelfKurir={onSelfKurir}
        />
      </WrapperLoadList>
    </Sheet>
  );
}
