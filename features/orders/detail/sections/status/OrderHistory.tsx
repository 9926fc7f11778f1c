import { useState } from 'react';
import { View } from 'react-native';
import { WrapperLoadList } from '../../../../../components/list/WrapperLoadList';
import { CardOrderStatus } from '../../../../../components/orders/CardOrderStatus';
import { analyticsLog } from '../../../../../core/reporting/analytics';
import { useAppSelector } from '../../../../../core/state/appState';
import { makeStyles } from '../../../../../foundation/theme';
import { stepColour, stepName } from '../../../steps';
import type { OrderViewProps } from '../../view.types';
import { FoldButton } from '../FoldButton';
import { TaxInvoiceStep } from './TaxInvoiceStep';

const TAX_INVOICE_ASKED = 35;

/** All steps of the order, once the seller asks for them. */
export function OrderHistory({ order, facts, operations }: OrderViewProps) {
  const styles = useStyles();
  const request = useAppSelector((state) => state.transaction.logs);
  const [isOpen, setOpen] = useState(false);
  const { orderLogs, rejection } = facts;
  const isAskedAgain = order.status?.id === TAX_INVOICE_ASKED;
  const toggle = () => {
    setOpen(!isOpen);
    if (!isOpen) analyticsLog('detail_transaksi_lihat_riwayat_pesanan');
  };
  return (
    <>
      {isOpen && (
        <View style={styles.box}>
          <WrapperLoadList inCard state={request} onErrorPress={operations.onFetchAPI}>
            {orderLogs.map((log, index) =>
              isAskedAgain && index === 0 ? (
                <TaxInvoiceStep
                  key={index}
                  status={order.status?.name}
                  reason={rejection?.notes}
                  date={log.createdAt}
                />
              ) : (
                <CardOrderStatus
                  key={index}
                  data={log}
                  active={index === 0}
                  statusType={stepColour.detail(log.status)}
                  statusText={stepName(log.status)}
                  description={log.notes}
                  date={log.createdAt}
                  end={index === orderLogs.length - 1}
                />
              ),
            )}
          </WrapperLoadList>
        </View>
      )}
      <FoldButton
        isOpen={isOpen}
        title={isOpen ? 'Tutup Riwayat Pesanan' : 'Lihat Riwayat Pesanan'}
        onPress={toggle}
      />
    </>
  );
}

const useStyles = makeStyles((c) => ({
  box: { gap: 4, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: c.border },
}));
