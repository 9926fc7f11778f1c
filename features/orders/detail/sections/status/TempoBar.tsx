/*
 * Tells the seller that the order is paid by tempo and opens an explanation on request. One flag
 * links the two: the link in the text sets it, and closing the sheet clears it. The sheet used
 * here is the TempoInfo of the shared order components, not the one in this folder.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { NoticeBox } from '../../../../../components/badges/NoticeBox';
import { TempoInfo } from '../../../../../components/orders/TempoInfo';
import { analyticsLog } from '../../../../../core/reporting/analytics';
import { makeStyles } from '../../../../../foundation/theme';

/** The buyer pays this order later. */
export function TempoBar() {
  const styles = useStyles();
  // Local to this bar, so the sheet starts closed whenever the bar is mounted anew.
  const [isExplained, setExplained] = useState(false);
  // Logs each press of the link, not just the first.
  const explain = () => {
    setExplained(true);
    analyticsLog('detail_transaksi_info_bayar_tempo');
  };
  return (
    <>
      <NoticeBox style={styles.bar}>
        <Text style={styles.title}>Menggunakan Pembayaran Tempo</Text>
        <Text style={styles.text}>
          {'Transaksi ini menggunakan pembayaran tempo. '}
          <Text role="link" style={styles.link} onPress={explain}>
            Selengkapnya disini!
          </Text>
        </Text>
      </NoticeBox>
      <TempoInfo visible={isExplained} onClose={() => setExplained(false)} />
    </>
  );
}

const useStyles = makeStyles((c, text) => ({
  bar: { alignItems: 'center', minHeight: 92 },
  title: { ...text.bold14, marginBottom: 4 },
  text: { ...text.regular12, lineHeight: 18 },
  link: { ...text.bold12, color: c.secondary },
}));
