/*
 * Offers the orders for which financing can be requested: a block for purchase orders, if they are
 * allowed, and below it one for invoices. The lists are read from the store and nothing is loaded
 * on mount; a request is dispatched here only when a block asks for a retry. A chosen order goes
 * to `loanApply` as a whole object in the navigation params, together with its kind of financing.
 */
import { StyleSheet, View } from 'react-native';
import type { NoticeNav } from '../../../../components/badges/badgeAlertTexts';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { useAppDispatch, useAppSelector } from '../../../../core/state/appState';
import { IconDoc, IconFinace } from '../../../../foundation/icons';
import type { AvailableLoan, FinancingKind } from '../../../../services/types/loan';
import {
  selectAvailableForInvoice,
  selectAvailableForPo,
  selectPoAccess,
} from '../../../loans/selectors';
import { getOpenInvoices, getOpenPurchaseOrders } from '../../actions';
import { Heading } from './Heading';
import { OrderBlock } from './OrderBlock';

type OpenOrdersProps = {
  navigation: Pick<NoticeNav, 'navigate'>;
  openFinancePage: () => void;
};

/** The orders for which the seller can ask for money now. */
export function OpenOrders({ navigation, openFinancePage }: OpenOrdersProps) {
  const dispatch = useAppDispatch();
  // Only a literal `true` counts, so an access record whose answer hasn't come yet keeps the
  // purchase orders hidden.
  const isAllowedPo = useAppSelector((state) => selectPoAccess(state).data.allowed === true);
  const purchaseOrders = useAppSelector(selectAvailableForPo);
  const invoices = useAppSelector(selectAvailableForInvoice);
  const apply = (order: AvailableLoan, pageType: FinancingKind) =>
    navigation.navigate('loanApply', { pageType, order });
  // Both blocks lead to the same list screen and differ in the tab: 1 for purchase orders, 0 for
  // invoices.
  return (
    <View style={styles.blocks}>
      <Heading
        title="Transaksi Yang Dapat Dianjukan"
        description="Akses fitur Financing dan pembayaran serta pantau transaksi bisnis Anda dengan mudah"
      />
      {FEATURE_FLAG.PO_FINANCING && isAllowedPo && (
        <OrderBlock
          kind="PO"
          icon={<IconFinace />}
          list={purchaseOrders}
          onRetry={() => void dispatch(getOpenPurchaseOrders())}
          onChoose={(order) => apply(order, 'po_financing')}
          onSeeAll={() => navigation.navigate('loan-available', { activeTab: 1 })}
          onLearn={openFinancePage}
        />
      )}
      <OrderBlock
        kind="Invoice"
        icon={<IconDoc />}
        list={invoices}
        onRetry={() => void dispatch(getOpenInvoices())}
        onChoose={(order) => apply(order, 'invoice_financing')}
        onSeeAll={() => navigation.navigate('loan-available', { activeTab: 0 })}
        onLearn={openFinancePage}
      />
    </View>
  );
}

const styles = StyleSheet.create({ blocks: { gap: 16, paddingHorizontal: 16 } });
