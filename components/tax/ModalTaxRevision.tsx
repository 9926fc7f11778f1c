import { IllustrationGeneralSorry } from '../../foundation/illustrations';
import { VornaText } from '../../kit';
import { WhileOpen } from '../presenter/WhileOpen';
import { ModalTaxInvoice } from './ModalTaxInvoice';
import { RevisionForm } from './RevisionForm';
import { RevisionSummary } from './RevisionSummary';
import { useTaxRevision, type RevisionProps } from './useTaxRevision';

type ModalTaxRevisionProps = RevisionProps & { visible: boolean };

/** Corrects a tax invoice that the marketplace issued: a form, then what it will change. */
export function ModalTaxRevision(props: ModalTaxRevisionProps) {
  return (
    <WhileOpen visible={props.visible}>
      <Revision {...props} />
    </WhileOpen>
  );
}

function Revision({ visible, ...props }: ModalTaxRevisionProps) {
  const revision = useTaxRevision(props);
  const { isSummary, isSending, error, close, save } = revision;
  if (error) {
    return (
      <ModalTaxInvoice
        visible={visible}
        onClose={close}
        image={IllustrationGeneralSorry}
        subtitle="E-Faktur gagal direvisi"
        button={{ title: 'Tutup', onPress: close }}
        secondButton={{
          title: revision.isInactive ? 'Aktifkan Kembali' : 'Coba Lagi',
          onPress: save,
        }}
      >
        <VornaText variant="BodySmallRegular" style={{ textAlign: 'center' }}>
          {`${error}\nSilakan coba kembali beberapa saat lagi.`}
        </VornaText>
      </ModalTaxInvoice>
    );
  }
  return (
    <ModalTaxInvoice
      visible={visible}
      onClose={close}
      title="Revisi Faktur Pajak"
      button={{ title: isSummary ? 'Sebelumnya' : 'Batal', onPress: revision.back }}
      secondButton={{ title: 'Simpan', onPress: save, disabled: !revision.canSave }}
      isLoading={isSending}
    >
      {isSummary ? (
        <RevisionSummary corrections={revision.corrections} />
      ) : (
        <RevisionForm bind={revision.bind} />
      )}
    </ModalTaxInvoice>
  );
}
