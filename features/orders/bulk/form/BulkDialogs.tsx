/*
 * Renders the two dialogs around a bulk action, a question and a result, and keeps no state of its
 * own. Both are driven by the object from useSubmitBulk: isAsking opens the question, its button
 * calls submit, and a defined result opens the second dialog until close empties it. tellResult
 * turns that result into picture, title, text and button label.
 */
import { Illustration } from '../../../../components/base/Illustration';
import { ModalMain } from '../../../../components/dialogs/ModalMain';
import { IMAGE_OSS } from '../../../../foundation/illustrations';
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
  // The empty default covers an action whose config lacks the text; only the first {count} is
  // replaced.
  const fill = (text = '') => text.replace('{count}', String(count));
  const { result, close } = action;
  return (
    <>
      <ModalMain
        visible={action.isAsking}
        illustration={
          <Illustration source={IMAGE_OSS.TransactionProcess} width={250} height={150} />
        }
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

/**
 * Takes count from the result rather than from the dialog's prop, because a success clears the
 * selection before it is shown. After sending 3 orders the prop is 0 while the result still holds
 * 3.
 */
function tellResult(type: BulkType, { kind, count, message }: BulkResult) {
  const texts = bulkConfig[type];
  const results = {
    success: [
      IMAGE_OSS.TransactionSuccess,
      texts.modal_succes_title?.replace('{count}', String(count)),
      texts.modal_success_desc,
    ],
    partial: [
      IMAGE_OSS.TransactionForgot,
      texts.modal_partial_error_title?.replace('{message}', message),
      texts.modal_partial_error_desc,
    ],
    failed: [IMAGE_OSS.TransactionError, texts.modal_error_title, message],
    unsure: [IMAGE_OSS.TransactionForgot, 'Hasilnya belum diketahui', message],
  } as const;
  const [picture, title, description] = results[kind];
  return {
    illustration: <Illustration source={picture} width={250} height={150} />,
    title,
    description,
    buttonTitle: kind === 'success' ? 'Periksa Daftar Pesanan' : 'Periksa pesanan',
  };
}
