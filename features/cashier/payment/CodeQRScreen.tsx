import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { useBackKey } from '../../../core/navigation/useBackKey';
import { CashReceipt } from './CashReceipt';
import { QrisCode } from './QrisCode';

/** A stored sale waits for its money: by QRIS or in cash. */
export function CodeQR({ route }: ScreenProps<'payment-qr'>) {
  const { isCash = false, isVornaKasir = false, ...payment } = route.params ?? {};
  const nav = useNav();
  useBackKey(() => isVornaKasir);
  // Only from here: what ends late takes nobody away from the next sale.
  const leave = () => nav.popTo('vornaKasir');
  const View = isCash ? CashReceipt : QrisCode;
  return <View {...payment} onLeave={leave} />;
}
