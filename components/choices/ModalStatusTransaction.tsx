/*
 * Puts order statuses in a sheet and hands the pressed one to the parent. The rows come from
 * `customData` or else from the summary in the store. Opening the sheet loads nothing and a choice
 * doesn't close it: the load is dispatched by the error press, and the parent closes through
 * `visible`.
 */
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { getTransactionSummary } from '../../core/state/orderSummary';
import { WrapperLoadList } from '../list/WrapperLoadList';
import { Sheet } from '../sheets/Sheet';
import { ListSelectStatus } from './ListSelectStatus';
import { StatusList, type StatusChoice } from './StatusList';

export type ModalStatusTransactionProps = {
  visible: boolean;
  value?: StatusChoice | null;
  /** Takes the place of the order summary's statuses. */
  customData?: readonly StatusChoice[];
  onSelectChange: (status: StatusChoice) => void;
  onClose: () => void;
};

/** The sheet with the statuses that the order list has loaded. */
export function ModalStatusTransaction(props: ModalStatusTransactionProps) {
  // An empty `customData` still replaces the summary and gives no rows. Its entries are compared
  // by `id` alone, so each needs an id of its own, whereas `StatusList` compares status and type.
  const { value, customData, onSelectChange, onClose } = props;
  const dispatch = useAppDispatch();
  const summary = useAppSelector((state) => state.transaction.summary);
  return (
    <Sheet visible={props.visible} title="Pilihan Status" onClose={onClose} onSwipe={null} isWide>
      <WrapperLoadList state={summary} onErrorPress={() => void dispatch(getTransactionSummary())}>
        {customData ? (
          customData.map((status, index) => (
            <ListSelectStatus
              key={status.id ?? index}
              title={status.name ?? ''}
              active={status.id === value?.id}
              onPress={() => onSelectChange(status)}
            />
          ))
        ) : (
          <StatusList tabs={summary.data} value={value} onChoose={onSelectChange} />
        )}
      </WrapperLoadList>
    </Sheet>
  );
}
