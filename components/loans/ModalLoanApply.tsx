/*
 * Takes a seller through two steps in one sheet: first the tenor is typed, then the sending of
 * documents is agreed to. The caller owns the tenor, the step and the visibility, and this
 * component only reports changes to them. The step swaps the texts and the meaning of both
 * buttons, while the tenor limit guards the submit button in both steps. The application itself
 * starts from the second step only.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ImagePoSubmission } from '../../foundation/images';
import { makeStyles, ubuntu } from '../../foundation/theme';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { FormMain } from '../fields/FormMain';
import { Sheet } from '../sheets/Sheet';

type ModalLoanApplyProps = {
  visible: boolean;
  /** In days, as typed; 0 before that. */
  tenor: number | string;
  /**
   * Receives the text of the field while one types, and the number 0 when the sheet is cancelled;
   * hence the union type.
   */
  onChangeTenor: (tenor: number | string) => void;
  /** The buyer pays after so many days: the loan has to run longer. */
  minimumTenor?: number;
  /** The tenor is chosen; now the seller consents to hand on the documents. */
  isConfirmTenor: boolean;
  /**
   * True moves on to the consent, false returns to the tenor.
   */
  onConfirmTenor: (isConfirmed: boolean) => void;
  /**
   * Passed to both buttons, so going back shows as loading too while the application is under way.
   */
  isLoading: boolean;
  onClose: () => void;
  /**
   * Runs only from the consent step. It gets no arguments, as the caller already holds the tenor.
   */
  handleLoanApply: () => void;
  /** A dialog over the sheet. */
  children?: ReactNode;
};

/**
 * Texts of the first step. CONSENT must have the same keys, because the sheet reads whichever of
 * the two applies.
 */
const TENOR = {
  title: 'Tentukan Tenor yang akan Diajukan untuk Pinjaman',
  description:
    'Anda dapat menentukan tenor sesuai dengan transaksi dan jatuh tempo yang akan diajukan pinjaman.',
  cancel: 'Nanti Saja',
  submit: 'Konfirmasi',
};
/**
 * Here "cancel" leads back to the tenor instead of out of the sheet, and its label says so.
 */
const CONSENT = {
  title:
    'Apakah Anda bersedia jika dokumen Anda dikirimkan ke Penyedia Pinjaman untuk proses pengajuan?',
  description:
    'Pengajuan ini perlu persetujuan Pembeli dan Penyedia Pinjaman sehingga pengajuan dapat diproses.',
  cancel: 'Kembali',
  submit: 'Ya, Ajukan',
};

/** Tenor and consent for a loan against a purchase order. */
export function ModalLoanApply(props: ModalLoanApplyProps) {
  // The tenor must be strictly greater than the minimum. With a minimum of 30, typing 30 keeps the
  // submit button disabled and 31 enables it, which is why the hint names 31. Without a minimum
  // the limit is 0, so an empty field, which Number turns into 0, can't be submitted either.
  const { tenor, minimumTenor, isConfirmTenor, isLoading, onChangeTenor, onConfirmTenor } = props;
  const styles = useStyles();
  const texts = isConfirmTenor ? CONSENT : TENOR;
  // Goes one step back from wherever the seller is.
  const cancel = () => {
    // The typed tenor is kept here, so it is still in the field when the first step shows again.
    if (isConfirmTenor) return onConfirmTenor(false);
    // Leaving from the first step drops the tenor, so the caller doesn't hold a half-made choice;
    // the field shows 0 as empty.
    onChangeTenor(0);
    return props.onClose();
  };
  return (
    <Sheet
      visible={props.visible}
      label={texts.title}
      onGesture={props.onClose}
      footer={
        <>
          <ButtonMain
            inverse
            title={texts.cancel}
            isLoad={isLoading}
            onPress={cancel}
            customStylesTitle={styles.button}
          />
          <ButtonMain
            title={texts.submit}
            isLoad={isLoading}
            disabled={Number(tenor) <= (minimumTenor ?? 0)}
            onPress={isConfirmTenor ? props.handleLoanApply : () => onConfirmTenor(true)}
            customStylesTitle={styles.button}
          />
        </>
      }
    >
      <View style={styles.body}>
        <Illustration source={ImagePoSubmission} width={160} height={100} />
        <Text role="heading" style={styles.title}>
          {texts.title}
        </Text>
        <Text style={styles.description}>{texts.description}</Text>
        {!isConfirmTenor && (
          <View style={styles.tenor}>
            <FormMain
              name="Tenor"
              type="number-pad"
              maxLength={3}
              placeholder="0"
              // A zero in the field would come before what one types.
              value={tenor || ''}
              onChangeText={onChangeTenor}
              rightUnit="hari"
            />
            <Text style={styles.hint}>
              {`Nilai Minimal Tenor Pinjaman: ${minimumTenor === undefined ? '-' : `${minimumTenor + 1} hari`}`}
            </Text>
          </View>
        )}
      </View>
      {props.children}
    </Sheet>
  );
}

/**
 * The body centres its children, so the tenor part has to stretch itself to give the field the
 * full width.
 */
const useStyles = makeStyles((c) => ({
  body: { alignItems: 'center', gap: 12 },
  title: { fontFamily: ubuntu.bold, fontSize: 16, textAlign: 'center', color: c.text },
  description: {
    fontFamily: ubuntu.regular,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: c.text,
  },
  tenor: { alignSelf: 'stretch', gap: 8 },
  hint: { fontFamily: ubuntu.medium, fontSize: 12, color: c.text },
  button: { fontFamily: ubuntu.bold, fontSize: 12 },
}));
