import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppList } from '../../components/list/AppList';
import type { ListRecord } from '../../core/state/listRecord';
import { makeStyles, useColors } from '../../foundation/theme';
import type { FundDisbursementOrder } from '../../services/types/income';
import { ListEmptyComponent } from './ListEmptyComponent';
import { RenderItem } from './RenderItem';

type FundListProps = ListRecord<FundDisbursementOrder> & {
  /** An order was pressed, and what shows its money now is being asked. */
  isOpening: boolean;
  onPressDetail: (order: FundDisbursementOrder) => void;
  onPressButton: () => void;
};

export function FundList({ isOpening, onPressDetail, onPressButton, ...list }: FundListProps) {
  const styles = useStyles();
  const { secondary } = useColors();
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
      {isOpening && (
        <View style={styles.cover}>
          <ActivityIndicator size="large" color={secondary} aria-label="Memuat" />
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1 },
  // The list keeps its place below.
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: c.background,
  },
}));
