import { View } from 'react-native';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { CertificateCard } from './CertificateCard';
import { OutOfStock } from './OutOfStock';
import { StatusTabs } from './StatusTabs';

/** Of a seller with an active certificate: it, and the serial numbers. */
export function Stock(screen: TaxInvoice) {
  return (
    <View style={{ flex: 1 }}>
      <CertificateCard {...screen} />
      <OutOfStock {...screen} />
      <StatusTabs {...screen} />
    </View>
  );
}
