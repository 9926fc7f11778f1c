/*
 * Shows the notices that concern the seller's account: payment on credit, documents and
 * suspension, or an empty state if none applies. The flags come from the infoUser state and the
 * status from the seller in the session. Opening the explanation of payment on credit changes
 * nothing yet; only its onRead notes that the seller has read it.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { BadgeAlert } from '../../components/badges/BadgeAlert';
import { DocumentsAlert, hasDocumentsAlert } from '../../components/badges/DocumentsAlert';
import { NoticeBox } from '../../components/badges/NoticeBox';
import { ButtonText } from '../../components/buttons/ButtonText';
import { EmptyList } from '../../components/list/EmptyList';
import { TempoInfo } from '../../components/orders/TempoInfo';
import { Page } from '../../components/page/Page';
import { POSTPAID_READ } from '../../core/session/infoUserSlice';
import { usePutProfileFlagging } from '../../core/session/profile';
import { selectSeller } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { storeData } from '../../foundation/deviceStorage';
import { makeStyles } from '../../foundation/theme';
import { noop } from '../../foundation/values';

/** What the seller should know of the account now. */
export function InfoUser() {
  const styles = useStyles();
  const { hasPostpaid, hasSuspendUser } = useAppSelector(({ infoUser }) => infoUser);
  const status = useAppSelector((state) => selectSeller(state)?.status);
  // DocumentsAlert is rendered without a condition and decides for itself whether it shows, so its
  // rule has to be asked here as well. A new kind of notice must be added to this line, or the
  // empty text would stand beside it.
  const isEmpty = !hasPostpaid && !hasSuspendUser && !hasDocumentsAlert(status);
  const { putProfileFlaggingService } = usePutProfileFlagging();
  const [isExplained, setExplained] = useState(false);
  // Neither has to succeed: the notice then counts as new for a little longer.
  const markRead = () => {
    // The reading is noted twice, as a flag on the profile and under a key on the device.
    // hasPostpaid is not changed here, so the notice stays on the open page.
    putProfileFlaggingService({ flagging: POSTPAID_READ.flagging }).catch(noop);
    void storeData(POSTPAID_READ.key, 'true');
  };
  return (
    <Page title="Info Untukmu">
      {hasPostpaid && (
        <NoticeBox>
          <Text style={styles.title}>Ada Metode Pembayaran Tempo!</Text>
          <ButtonText title="Selengkapnya!" onPress={() => setExplained(true)} />
        </NoticeBox>
      )}
      <DocumentsAlert style={styles.notice} />
      {hasSuspendUser && <BadgeAlert type="suspend" customContainerStyle={styles.notice} />}
      {isEmpty && <EmptyList title="Belum ada info untuk Anda" />}
      <TempoInfo visible={isExplained} onClose={() => setExplained(false)} onRead={markRead} />
    </Page>
  );
}

const useStyles = makeStyles((_, text) => ({
  // The page has the room around them.
  notice: { marginHorizontal: 0, marginBottom: 0 },
  title: text.bold14,
}));
