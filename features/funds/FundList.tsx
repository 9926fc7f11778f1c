/*
 * Draws one page of orders from a list record, with a cover over it while a pressed order is being
 * opened. Presses go back to the caller, with the order for its detail and without one for the
 * button.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingCover } from '../../components/base/LoadingCover';
import { AppList } from '../../components/list/AppList';
import type { ListRecord } from '../../core/state/listRecord';
import type { FundDisbursementOrder } from '../../services/types/income';
import { ListEmptyComponent } from './ListEmptyComponent';
import { RenderItem } from './RenderItem';

type FundListProps = ListRecord<FundDisbursementOrder> & {
  /** An order was pressed, and what shows its money now is being asked. */
  isOpening: boolean;
  onPressDetail: (order: FundDisbursementOrder) => void;
  onPressButton: () => void;
};

/**
 * The rest, `list`, is the list record alone and goes to AppList unchanged.
 */
export function FundList({ isOpening, onPressDetail, onPressButton, ...list }: FundListProps) {
  // `onRefresh={undefined}` has to follow the spread to take effect. The invoice number is the
  // key, or the row's position where it is null or missing.
  return (
    <View style={styles.page}>
      <AppList
        {...list}
        onRefresh={undefined}
        keyExtractor={({ invoice_number }, index) => invoice_number ?? String(index)}
        renderItem={({ item }) => (
          <RenderItem data={item} onPressDetail={onPressDetail} onPressButton={onPressButton} />
        )}
        empty={<ListEmptyComponent />}
      />
      {/* The list keeps its place below. */}
      {isOpening && <LoadingCover />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
