/*
 * Wraps ModalChoose for picking a unit: each way of dismissing it calls `onClose`, and a choice is
 * handed on as its bare value.
 */
import { ModalChoose } from '../../../components/choices/ModalChoose';

type UnitSheetProps = {
  visible: boolean;
  title: string;
  units: { value: string; label?: string }[];
  chosen: string;
  onChoose: (unit: string) => void;
  onClose: () => void;
};

/** The units that a stock or a weight can be given in. */
export function UnitSheet({ visible, title, units, chosen, onChoose, onClose }: UnitSheetProps) {
  return (
    <ModalChoose
      visible={visible}
      title={title}
      data={units}
      selItem={{ value: chosen }}
      height={330}
      onClosePress={onClose}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      onSwipeComplete={onClose}
      onChoosePress={({ value }) => {
        // The choice is reported first, then the sheet is closed; the parent needn't close it
        // itself.
        onChoose(value);
        onClose();
      }}
    />
  );
}
