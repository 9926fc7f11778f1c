/*
 * Turns the seller's status in the store into a banner for documents in review or rejected, and
 * into nothing for any other status. `hasDocumentsAlert` answers the same question for code that
 * has only the status, so the two have to change together.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useNav } from '../../core/navigation/navigation';
import { selectSeller } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { SELLER_STATUS } from '../../foundation/constants/sellerStatus';
import { BadgeAlert } from './BadgeAlert';

const { IN_REVIEW, REJECTED } = SELLER_STATUS;

/**
 * A missing status, as without a seller, gives false.
 */
export const hasDocumentsAlert = (status: number | undefined) =>
  status === IN_REVIEW || status === REJECTED;

/** What the marketplace says of the company's documents while they aren't approved. */
export function DocumentsAlert({ style }: { style?: StyleProp<ViewStyle> }) {
  const nav = useNav();
  const status = useAppSelector((state) => selectSeller(state)?.status);
  // Read apart from the status, so that each selector returns a plain value; a new object per call
  // would look changed at every store update.
  const reason = useAppSelector((state) => selectSeller(state)?.reject_reason);
  if (status === REJECTED) {
    return (
      <BadgeAlert
        type="rejected"
        title="Pengajuan Dokumen Ditolak"
        description={reason}
        navigation={nav}
        customContainerStyle={style}
      />
    );
  }
  // What follows leaves `type` out and so gets "default", which shows the title and description as
  // given and has no link that would need `nav`.
  if (status !== IN_REVIEW) return null;
  return (
    <BadgeAlert
      title="Pengajuan Dokumen Sedang Dalam Proses Verifikasi"
      description="Pengajuan dokumen perusahaan Anda sedang dalam verifikasi oleh Admin Vorna UMKM. Proses verifikasi ini akan berlangsung selama 3x24 jam. Anda akan diberitahukan ketika verifikasi selesai."
      customContainerStyle={style}
    />
  );
}
