import { Image } from 'react-native';
import { ModalMain } from '../../../../components/dialogs/ModalMain';
import { IMAGE_OSS } from '../../../../foundation/illustrations';
import { makeStyles } from '../../../../foundation/theme';
import { bulkConfig, type BulkType } from '../texts';
import type { BulkResult, useSubmitBulk } from './useSubmitBulk';

type BulkDialogsProps = {
  type: BulkType;
  count: number;
  action: ReturnType<typeof useSubmitBulk>;
};

/** The question before a bulk action, and what became of it. */
export function BulkDialogs({ type, count, action }: BulkDialogsProps) {
  const texts = bulkConfig[type];
  const fill = (text = '') => text.replace('{count}', String(count));
  const { result, close } = action;
  return (
    <>
      <ModalMain
        visible={action.isAsking}
        illustration={<Picture name="TransactionProcess" />}
        title={fill(texts.modal_confirm_title)}
        description={texts.modal_confirm_desc}
        isCancelable
        buttonTitle={fill(texts.modal_confirm_btn)}
        buttonCancelTitle="Cek Kembali"
        isLoading={action.isSending}
        onButtonPress={action.submit}
        onBackdropPress={action.cancel}
      />
      <ModalMain
        {...(result && tellResult(type, result))}
        visible={result !== undefined}
        onButtonPress={close}
        onBackdropPress={close}
      />
    </>
  );
}

function tellResult(type: BulkType, { kind, count, message }: BulkResult) {
  const texts = bulkConfig[type];
  switch (kind) {
    case 'success':
      return {
        illustration: <Picture name="TransactionSuccess" />,
        title: texts.modal_succes_title?.replace('{count}', String(count)),
        description: texts.modal_success_desc,
        buttonTitle: 'Periksa Daftar Pesanan',
      };
    case 'partial':
      return {
        illustration: <Picture name="TransactionForgot" />,
        title: texts.modal_partial_error_title?.replace('{message}', message),
        description: texts.modal_partial_error_desc,
        buttonTitle: 'Periksa pesanan',
      };
    case 'failed':
      return {
        illustration: <Picture name="TransactionError" />,
        title: texts.modal_error_title,
        description: message,
        buttonTitle: 'Periksa pesanan',
      };
    case 'unsure':
      return {
        illustration: <Picture name="TransactionForgot" />,
        title: 'Hasilnya belum diketahui',
        description: message,
        buttonTitle: 'Periksa pesanan',
      };
  }
}

function Picture({ name }: { name: keyof typeof IMAGE_OSS }) {
  const styles = useStyles();
  return <Image source={{ uri: IMAGE_OSS[name] }} style={styles.picture} resizeMode="contain" />;
}

const useStyles = makeStyles(() => ({ picture: { width: 250, height: 150 } }));
