/*
 * Leads through the revision of a tax invoice in one dialog with three faces: the form, the
 * summary of changes and the error. `useTaxRevision` holds the values, the step and the sending;
 * the components here only pick a face from what it returns and pass presses back. An error comes
 * before the other two, and the summary before the form.
 */
import { View } from 'react-native';
import { IconArrowRight } from '../../foundation/icons';
import { IllustrationGeneralSorry } from '../../foundation/illustrations';
import { makeStyles, row } from '../../foundation/theme';
import { VornaAlert, VornaText } from '../../kit';
import { FormMain } from '../fields/FormMain';
import { ListField } from '../fields/ListField';
import { WhileOpen } from '../presenter/WhileOpen';
import { ModalTaxInvoice } from './ModalTaxInvoice';
import { trxType, type Correction } from './revisedFields';
import { useTaxRevision, type RevisionProps } from './useTaxRevision';

type ModalTaxRevisionProps = RevisionProps & { visible: boolean };

/** Corrects a tax invoice that the marketplace issued: a form, then what it will change. */
export function ModalTaxRevision(props: ModalTaxRevisionProps) {
  // The hook is called in the child and not here, so its state lasts only as long as WhileOpen
  // keeps that child mounted.
  return (
    <WhileOpen visible={props.visible}>
      <Revision {...props} />
    </WhileOpen>
  );
}

function Revision({ visible, ...props }: ModalTaxRevisionProps) {
  // `visible` is taken out first: the hook gets just the revision's own props.
  const revision = useTaxRevision(props);
  const { isSummary, isSending, error, close, save } = revision;
  // `isInactive` splits the error in two. When true, the cross and the left button close the
  // dialog, and the right one reads "Aktifkan Kembali". When false, both lead back to the data,
  // and the right one reads "Coba Lagi". The right button calls `save` in either case, so telling
  // the cases apart is up to the hook.
  if (error) {
    return (
      <ModalTaxInvoice
        visible={visible}
        onClose={revision.isInactive ? close : revision.back}
        image={IllustrationGeneralSorry}
        subtitle="E-Faktur gagal direvisi"
        button={
          revision.isInactive
            ? { title: 'Tutup', onPress: close }
            : { title: 'Ubah Data', onPress: revision.back }
        }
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
  // Form and summary share this frame, and also `save` and `back`: the hook knows which step it is
  // at, and only the left label changes here. The cross leaves at once from both. While
  // `isSending`, ModalTaxInvoice puts a spinner in place of the buttons, so a second press can't
  // send again.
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

/**
 * `bind` gives a field its props by name, and FormMain takes them as they come. Props written
 * after the spread win: `disabled={false}` keeps the last two fields open whatever `bind` says.
 */
function RevisionForm({ bind }: Pick<ReturnType<typeof useTaxRevision>, 'bind'>) {
  // ListField names its props differently, so these are taken apart and passed one by one. A code
  // is shown as its own label; an empty one becomes null, which means no choice. `String` makes
  // the option's value the text that the form keeps.
  const { ref, label = '', value: code, message, onSelectChange } = bind('transaction_code');
  return (
    <View style={{ gap: 16 }}>
      <FormMain {...bind('npwp_seller_name')} />
      <FormMain {...bind('npwp_seller_address')} textarea />
      <FormMain {...bind('npwp_buyer_name')} />
      <FormMain {...bind('npwp_buyer_address')} textarea />
      <FormMain {...bind('signer')} />
      <ListField
        ref={ref}
        title={label}
        options={trxType}
        value={code ? { label: code, value: code } : null}
        onChange={({ value }) => onSelectChange(String(value))}
        message={message}
      />
      <FormMain {...bind('tarif_ppn')} disabled={false} />
      <FormMain {...bind('reference')} disabled={false} />
      <VornaAlert
        variant="info"
        description="Untuk perubahan data selain yang tersedia disini, silakan melakukan pembatalan faktur."
      />
    </View>
  );
}

/** What the revision changes: each value as it is and as it will be. */
function RevisionSummary({ corrections }: { corrections: readonly Correction[] }) {
  // Each correction needs its own `key`, as React tells the rows apart by it. A field that was
  // empty shows a dash as its old value: before "" and after "B" reads "-", arrow, "B".
  const styles = useStyles();
  return (
    <View style={styles.list}>
      {corrections.map(({ key, title, before, after }) => (
        <View key={key} style={styles.correction}>
          <VornaText variant="BodySmallSemibold">{title}</VornaText>
          <View style={styles.row}>
            <VornaText variant="BodySmallRegular" style={[styles.value, styles.before]}>
              {before || '-'}
            </VornaText>
            <IconArrowRight width={16} height={16} />
            <VornaText variant="BodySmallRegular" style={[styles.value, styles.after]}>
              {after}
            </VornaText>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * `flex: 1` on both values gives them equal halves, which keeps the arrow in the middle and lets
 * long addresses wrap.
 */
const useStyles = makeStyles((c) => ({
  list: { gap: 16 },
  correction: { gap: 4 },
  row: { ...row, gap: 8 },
  value: { flex: 1 },
  before: { color: c.textInactive },
  after: { fontStyle: 'italic' },
}));
