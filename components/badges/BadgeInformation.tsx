import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { IconInfoDisable } from '../../foundation/icons';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { MessageTexts } from '../dialogs/MessageTexts';
import { Sheet } from '../sheets/Sheet';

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
      <Sheet visible={isOpen} onGesture={close} label="Informasi">
        <View style={{ gap: 12 }}>
          <MessageTexts title="Informasi">{information}</MessageTexts>
        </View>
      </Sheet>
    </>
  );
}
