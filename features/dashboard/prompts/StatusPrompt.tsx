/*
 * Shows the outcome of the document check in one dialog with two faces, approval or rejection.
 * Whenever the user, the notification or the session mark changes under agreed terms, the hook
 * works out the news and compares it with what was last closed. A verdict then waits its turn in
 * the prompt queue. Two flags in the store outlast the component's own state: status_modal lets a
 * rejection show, isNewlyApproved an approval.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { MessageTexts } from '../../../components/dialogs/MessageTexts';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { usePromptQueue } from '../../../components/presenter/promptQueue';
import { useNav } from '../../../core/navigation/navigation';
import { approvalSeen, changeStatusModal } from '../../../core/session/profile';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { SELLER_STATUS } from '../../../foundation/constants/sellerStatus';
import { openSans } from '../../../foundation/theme';
import { hasMembers } from '../../../foundation/values';
import { useSettledTerms } from './useSettledTerms';

type Verdict = 'approved' | 'rejected';

function useStatusPrompt() {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const isFocused = useIsFocused();
  const reason = useAppSelector((state) => selectSeller(state)?.reject_reason ?? '');
  const mayShowRejection = useAppSelector((state) => state.core.status_modal);
  const isNewlyApproved = useAppSelector((state) => state.core.isNewlyApproved);
  const [verdict, setVerdict] = useState<Verdict>();
  // Replies keep coming after the seller has closed it: it must not open again under the finger.
  const [closed, setClosed] = useState<Verdict>();
  // Setting state during render is fine here because the condition turns false at once. When the
  // page loses focus the closed verdict is forgotten, so after a return only the store's flags can
  // hold it back.
  if (closed && !isFocused) setClosed(undefined);

  useSettledTerms(({ user, notification }) => {
    if (!user.seller) return;
    const { status } = user.seller;
    const isRejected = status === SELLER_STATUS.REJECTED;
    const isApproved = isNewlyApproved && hasMembers(notification);
    // An approval wins over a rejection, and it needs a notification with content besides its
    // flag.
    const news = isApproved ? 'approved' : isRejected && mayShowRejection ? 'rejected' : undefined;
    // With closed at 'rejected', another reply with the same rejection is skipped. When the news
    // differs, that memory is dropped; absent news leaves an open verdict alone.
    if (news !== closed) {
      setClosed(undefined);
      if (news) setVerdict(news);
    }
    // The next rejection will be news again.
    if (!isRejected && !mayShowRejection) dispatch(changeStatusModal(true));
  });

  const close = () => {
    // Only an approval is marked as seen here; a rejection is silenced by forget and goOn.
    if (verdict === 'approved') dispatch(approvalSeen());
    setClosed(verdict);
    setVerdict(undefined);
  };
  return {
    isOpen: usePromptQueue(verdict !== undefined),
    isRejected: verdict === 'rejected',
    reason,
    close,
    // Keeps the rejection quiet until a reply with another status sets the flag again.
    forget: () => void dispatch(changeStatusModal(false)),
    // Both faces share this button: a rejection leads on to 'complete', an approval just closes.
    goOn: () => {
      dispatch(changeStatusModal(false));
      if (verdict === 'rejected') nav.navigate('complete');
      close();
    },
  };
}

/** Tells how the check of the company's documents ended. */
export function StatusPrompt() {
  const { isOpen, isRejected, reason, close, forget, goOn } = useStatusPrompt();
  return (
    <ModalSuccess
      opened={isOpen}
      setOpened={close}
      from="register"
      customRender={
        <View style={styles.body}>{isRejected ? <Rejection reason={reason} /> : <Approval />}</View>
      }
      btnText={isRejected ? 'Perbaiki Data' : 'Ke Dashboard'}
      onPress={goOn}
      showCancelBtn={isRejected}
      btnCancelText="Nanti Saja"
      cancelBtnPress={forget}
    />
  );
}

const Rejection = ({ reason }: { reason: string }) => (
  <MessageTexts title="Pengajuan Dokumen Ditolak">
    Pengajuan dokumen perusahaan Anda ditolak oleh Admin Vorna UMKM dengan alasan penolakan: “
    <Text style={styles.bold}>{reason}</Text>”. Silakan perbaiki dokumen perusahaan Anda sebelum
    mulai berjualan. Lengkapi data/perbaiki data
  </MessageTexts>
);

const Approval = () => (
  <MessageTexts title="Pengajuan Dokumen Disetujui">
    Proses verifikasi dokumen perusahaan Anda telah disetujui oleh Admin Vorna UMKM, silakan untuk
    melanjutkan ke halaman dashboard
  </MessageTexts>
);

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 8 },
  bold: { fontFamily: openSans.bold },
});
