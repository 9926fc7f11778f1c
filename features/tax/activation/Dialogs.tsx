/*
 * Holds the four dialogs around switching e-Faktur on and off. Each reads its own flag from the
 * view store and reports back through the screen's actions, so none needs to know who opened it.
 * Both ways of switching off call the same action with a different argument and watch the same
 * loading flag in the store.
 */
import { StyleSheet, View } from 'react-native';
import { ModalTaxInvoice } from '../../../components/tax/ModalTaxInvoice';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import {
  IllustrationGeneralConfirm,
  IllustrationGeneralDocument,
} from '../../../foundation/illustrations';
import { infoTaxServices, openStatementTemplate } from '../../../foundation/outsideLinks';
import { VornaAnchorText, VornaModal, VornaText } from '../../../kit';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { REMOVE_SERTEL_DOCS } from '../texts';
import { Link } from './Link';

/** The questions before e-Faktur is switched on or off, and the notice that it can't be yet. */
export function Dialogs(screen: TaxInvoice) {
  // All four stay mounted and decide for themselves whether they are visible. The whole screen
  // object is handed on, as each needs both the actions and the view store.
  return (
    <>
      <ActivateQuestion {...screen} />
      <UnverifiedNotice {...screen} />
      <DeactivateQuestion {...screen} />
      <RevokeQuestion {...screen} />
    </>
  );
}

function ActivateQuestion({ action, view }: TaxInvoice) {
  const isOpen = useViewStore(view, ({ modalActivate }) => modalActivate);
  // Passes false outright in place of toggling, so a second close can't open the dialog again. The
  // cancel button and the modal's own close request share it.
  const close = () => action.setModalActivate(false);
  return (
    <VornaModal
      visible={isOpen}
      onRequestClose={close}
      image={IllustrationGeneralDocument}
      title={'Pastikan Perusahaan Kamu Belum\nTerdaftar di PJAP Lain!'}
      secondaryButton={{ color: 'primary', label: 'Batal', onPress: close }}
      primaryButton={{
        label: 'Ya, Belum Terdaftar',
        // Accepting looks up the seller's NPWP first. Nothing here closes the dialog, so that is
        // up to the action. The progress shows on the button of the page behind, which watches
        // tax.npwp.
        onPress: () => void action.getNpwpDetail(),
      }}
    >
      <VornaText variant="BodySmallRegular" style={[styles.text, styles.sides]}>
        PJAP (Penyedia Jasa Aplikasi Perpajakan) hanya terbatas 1 aplikasi untuk setiap perusahaan.
        PJAP yang terdaftar bisa dilihat di <Link text="daftar PJAP." onPress={infoTaxServices} />
      </VornaText>
    </VornaModal>
  );
}

/**
 * The close handler is a toggle, so it is right only while the notice is open. The button leads to
 * the documents, where the seller can follow the verification.
 */
function UnverifiedNotice({ action, view }: TaxInvoice) {
  const isOpen = useViewStore(view, ({ modalVerifNpwp }) => modalVerifNpwp);
  return (
    <ModalTaxInvoice
      visible={isOpen}
      image={IllustrationGeneralDocument}
      subtitle="Data NPWP Belum Diverifikasi"
      onClose={action.toggleModalVerifNpwp}
      button={{ title: 'Lihat Status Verifikasi NPWP', onPress: action.goToDocuments }}
    >
      <VornaText variant="BodySmallRegular" style={styles.text}>
        Silakan tunggu verifikasi NPWP untuk melanjutkan unggah sertifikat elektronik.
      </VornaText>
    </ModalTaxInvoice>
  );
}

function DeactivateQuestion({ action, view }: TaxInvoice) {
  const isOpen = useViewStore(view, ({ modalDeactivate }) => modalDeactivate);
  // The same flag drives RevokeQuestion and the buttons of the switched-off page, because all of
  // them send through handleDeactivate.
  const isSending = useAppSelector(({ tax }) => tax.deactivate.isLoading);
  return (
    <ModalTaxInvoice
      visible={isOpen}
      image={IllustrationGeneralConfirm}
      subtitle="Yakin Akan Deaktivasi E-Faktur?"
      onClose={action.toggleModalDeactivate}
      button={{ title: 'Batal', onPress: action.toggleModalDeactivate }}
      secondButton={{
        title: 'Ya, Deaktivasi',
        // False stands for switching off without withdrawing the documents. RevokeQuestion passes
        // true, and "Aktifkan Kembali" on the page passes nothing, so the argument must not be
        // dropped here.
        onPress: () => void action.handleDeactivate(false),
      }}
      isLoading={isSending}
    >
      <VornaText variant="BodySmallRegular" style={styles.text}>
        Deaktivasi E-Faktur akan menon-aktifkan fitur pembuatan faktur otomatis. Jika ingin
        mengaktifkan fitur ini kembali, maka harus melakukan verifikasi ulang. Kamu juga bisa
        melakukan tarik data jika ingin menggunakan e-faktur di PJAP lain.
      </VornaText>
    </ModalTaxInvoice>
  );
}

/**
 * Asks before the documents are withdrawn, which the text says can't be undone, and lists the
 * papers to prepare. The list counts from 1, so position 0 shows as "1.". The template link hangs
 * on position 0 and not on a name, so the statement it belongs to must stay first in
 * REMOVE_SERTEL_DOCS. The names double as keys and must differ from one another.
 */
function RevokeQuestion({ action, view }: TaxInvoice) {
  const isOpen = useViewStore(view, ({ modalRevokeData }) => modalRevokeData);
  const isSending = useAppSelector(({ tax }) => tax.deactivate.isLoading);
  const close = () => action.setModalRevokeData(false);
  return (
    <VornaModal
      visible={isOpen}
      onRequestClose={close}
      image={IllustrationGeneralDocument}
      title="Yakin Melakukan Cabut Berkas?"
      secondaryButton={{ color: 'primary', label: 'Batal', onPress: close }}
      primaryButton={{
        label: 'Ya, Cabut Berkas',
        isLoading: isSending,
        // True asks for the withdrawal. The button shows the progress from the store, and the
        // dialog stays up until the flag in the view store is cleared.
        onPress: () => void action.handleDeactivate(true),
      }}
    >
      <View style={styles.sides}>
        <VornaText variant="BodySmallRegular">
          {
            'Apakah Anda yakin ingin mencabut berkas ini? Tindakan ini tidak dapat dibatalkan.\n\nHarap mempersiapkan dokumen:'
          }
        </VornaText>
        {REMOVE_SERTEL_DOCS.map((name, at) => (
          <View key={name} style={styles.row}>
            <VornaText variant="BodySmallRegular">{`${at + 1}.`}</VornaText>
            <View style={styles.name}>
              <VornaText variant="BodySmallRegular">{name}</VornaText>
              {at === 0 && (
                <VornaAnchorText size="md" label="Unduh template" onPress={openStatementTemplate} />
              )}
            </View>
          </View>
        ))}
      </View>
    </VornaModal>
  );
}

/**
 * The name takes the rest of the row, so a long one wraps beside its number and the template link
 * lines up under it.
 */
const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  sides: { marginHorizontal: 16 },
  row: { flexDirection: 'row', gap: 4 },
  name: { flex: 1 },
});
