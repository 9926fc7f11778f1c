import type { ReactNode } from 'react';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Sheet } from '../../../components/sheets/Sheet';

type QuestionSheetProps = {
  visible: boolean;
  title: string;
  onClose: () => void;
  onConfirm: () => void;
  /** What it asks for isn't complete. */
  disabled?: boolean;
  isLoading: boolean;
  children: ReactNode;
};

/** Asks before a sale ends. Only its buttons and the cross close it. */
export function QuestionSheet({ onConfirm, disabled, isLoading, ...sheet }: QuestionSheetProps) {
  return (
    <Sheet
      {...sheet}
      onGesture={null}
      footer={
        <>
          <ButtonMain inverse title="Kembali" disabled={isLoading} onPress={sheet.onClose} />
          <ButtonMain title="Yakin" disabled={disabled} isLoad={isLoading} onPress={onConfirm} />
        </>
      }
    />
  );
}
