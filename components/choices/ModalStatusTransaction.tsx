import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '../../core/state/appState';
import { IconLine } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { useInsets } from '../base/useInsets';
import { WrapperLoadList } from '../list/WrapperLoadList';
import { Presented } from '../presenter/Presented';
import { SheetTitle } from '../sheets/SheetTitle';
import { ListSelectStatus } from './ListSelectStatus';
import { StatusList, type StatusChoice } from './StatusList';

export type ModalStatusTransactionProps = {
  visible: boolean;
  value?: StatusChoice | null;
  /** Takes the place of the order summary's statuses. */
  customData?: readonly StatusChoice[];
  onSelectChange: (status: StatusChoice) => void;
  onClose: () => void;
  /** "Coba Lagi": the owner loads the order summary again. */
  onErrorPress?: () => void;
};

/** The sheet with the statuses that the order list has loaded. */
export function ModalStatusTransaction(props: ModalStatusTransactionProps) {
  const { value, customData, onSelectChange, onClose } = props;
  const styles = useStyles();
  const window = useWindowDimensions();
  const { bottom } = useInsets();
  const summary = useAppSelector((state) => state.transaction.summary);
  return (
    <Presented
      visible={props.visible}
      onBackdrop={onClose}
      onBack={onClose}
      style={styles.panel}
      label="Pilihan Status"
    >
      <View style={styles.line}>
        <IconLine />
      </View>
      <SheetTitle title="Pilihan Status" onClose={onClose} />
      <ScrollView
        style={{ maxHeight: window.height - 200 }}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      >
        <WrapperLoadList state={summary} onErrorPress={props.onErrorPress}>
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
      </ScrollView>
    </Presented>
  );
}

const useStyles = makeStyles((c) => ({
  panel: { backgroundColor: c.container },
  line: { alignItems: 'center', paddingVertical: 12 },
}));
