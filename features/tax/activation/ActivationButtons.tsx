/*
 * Picks what the foot of the activation page offers for the seller's stage. The tests run from
 * waiting through revoked to switched off, and what is left, an empty or rejected certificate,
 * gets the button that begins activation. That button only opens a question; the sending happens
 * from the dialog.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../../../components/base/Spinner';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { contactWhatsapp } from '../../../foundation/outsideLinks';
import { icon, VornaButton, VornaText } from '../../../kit';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import type { Stage } from './stage';

/** The next step. While a new certificate is checked there is none, until that takes too long. */
export function ActivationButtons({ action, view, stage }: TaxInvoice & { stage: Stage }) {
  const isChecking = useAppSelector(({ tax }) => tax.npwp.isLoading);
  const isLate = useViewStore(view, ({ isLimit }) => isLimit);
  // Tested first, so a certificate that is both waiting and revoked shows nothing until isLimit is
  // set in the view store.
  if (stage.isWaiting) {
    if (!isLate) return null;
    return (
      <View style={styles.late}>
        <VornaText variant="BodySmallRegular">Belum diverifikasi?</VornaText>
        <Support isLate />
      </View>
    );
  }
  // Has to come before the rejected case, or a seller with a withdrawal under way would be offered
  // to apply again.
  if (stage.isRevoked) return <Support isLate={isLate} />;
  // Whatever is neither waiting, revoked, empty nor rejected ends up here, including a status that
  // stageOf doesn't know.
  if (!stage.isEmpty && !stage.isRejected) return <Switches action={action} />;
  const begin = () => {
    // Logged for a first activation only, not when a rejected seller applies again. The dialog
    // doesn't wait for the log.
    if (stage.isEmpty) void analyticsLog('aktifkan_sekarang_efaktur');
    action.setModalActivate(true);
  };
  return (
    <VornaButton
      label={stage.isEmpty ? 'Aktifkan Sekarang' : 'Ajukan Kembali'}
      isLoading={isChecking}
      style={styles.wide}
      onPress={begin}
    />
  );
}

function Support({ isLate }: { isLate: boolean }) {
  // Spreading undefined adds no props, so a late seller sees the button in its default look. The
  // quieter outline is for a revoked certificate that isn't late.
  const look = isLate
    ? undefined
    : ({ color: 'tertiary', variant: 'outline', iconRight: icon.ExternalLink } as const);
  return <VornaButton size="md" label="Hubungi CS" {...look} onPress={contactWhatsapp} />;
}

/** Of a seller who has switched e-Faktur off. */
function Switches({ action }: Pick<TaxInvoice, 'action'>) {
  const isSending = useAppSelector(({ tax }) => tax.deactivate.isLoading);
  // The spinner replaces both buttons, so neither can be pressed again while the request runs.
  if (isSending) {
    return (
      <View style={styles.sending} role="progressbar" aria-label="Memuat">
        <Spinner />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <VornaButton
        size="md"
        variant="outline"
        label="Cabut Berkas"
        iconRight={icon.ExternalLink}
        style={styles.share}
        onPress={() => action.setModalRevokeData(true)}
      />
      <VornaButton
        size="md"
        label="Aktifkan Kembali"
        style={styles.share}
        onPress={() => void action.handleDeactivate()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch' },
  late: { alignItems: 'center', gap: 8 },
  sending: { justifyContent: 'center', height: 48 },
  row: { flexDirection: 'row', gap: 8 },
  share: { flexGrow: 1, flexShrink: 1 },
});
