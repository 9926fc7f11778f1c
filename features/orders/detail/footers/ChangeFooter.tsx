/*
 * Offers the two answers to a buyer's change. A tap decides nothing yet: it opens the modal of
 * that answer through operations.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { useIsChanging } from '../../../../components/orders/changeOrder';
import type { OrderViewProps } from '../view.types';

/** Answers the buyer's wish for a change. */
export function ChangeFooter({ order, operations }: OrderViewProps) {
  // Looked up by invoice number, so both buttons are busy together while this order is being
  // changed.
  const isLoad = useIsChanging(order.invoice_number);
  return (
    <View style={styles.row}>
      <ButtonMain
        inverse
        title="Tolak"
        isLoad={isLoad}
        onPress={() => operations.openModal('reject-change')}
      />
      <ButtonMain
        title="Terima"
        isLoad={isLoad}
        onPress={() => operations.openModal('approve-change')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 } });
