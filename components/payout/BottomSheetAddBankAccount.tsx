/*
 * Fills a `MessageSheet` with a picture, a heading, a text and one main button, which the caller
 * supplies.
 */
import type { ReactNode } from 'react';
import { ButtonMain } from '../buttons/ButtonMain';
import { MessageSheet } from '../dialogs/MessageSheet';

type BottomSheetAddBankAccountProps = {
  visible?: boolean;
  header?: string;
  illustration?: ReactNode;
  title?: string;
  description?: string;
  button?: string;
  onPress?: () => void;
  /** The cross and every gesture. */
  onCancel?: () => void;
};

/** Tells how a change of the account has ended. */
export function BottomSheetAddBankAccount(props: BottomSheetAddBankAccountProps) {
  const { header = '', illustration, title, description, button, onPress, onCancel } = props;
  // The button calls `onPress` alone and doesn't close the sheet; the caller does that through
  // `visible`. Without `onCancel` a close request has no effect.
  return (
    <MessageSheet
      visible={props.visible}
      title={header}
      picture={illustration}
      heading={title}
      onClose={() => onCancel?.()}
      footer={<ButtonMain title={button} onPress={onPress} />}
    >
      {description}
    </MessageSheet>
  );
}
