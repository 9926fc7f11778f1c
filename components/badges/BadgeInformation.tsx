/*
 * Joins an icon button to a message sheet through one local flag: the button sets it, and the
 * sheet's `onGesture` clears it.
 */
import { useState, type ReactNode } from 'react';
import { IconInfoDisable } from '../../foundation/icons';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { MessageSheet } from '../dialogs/MessageSheet';

/**
 * A null `icon` falls back to the default one just as a missing one does, unlike in `NoticeBox`,
 * where null means no icon.
 */
type BadgeInformationProps = { information?: string; icon?: ReactNode };

/** A small icon that explains what is beside it. */
export function BadgeInformation({ information, icon }: BadgeInformationProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <ButtonIcon
        icon={icon ?? <IconInfoDisable width={16} height={16} />}
        onPress={() => setOpen(true)}
        label="Informasi"
      />
      <MessageSheet visible={isOpen} onGesture={close} heading="Informasi">
        {information}
      </MessageSheet>
    </>
  );
}
