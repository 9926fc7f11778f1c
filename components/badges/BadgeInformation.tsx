import { useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { IconInfoDisable } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { useInsets } from '../base/useInsets';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { MessageTexts } from '../dialogs/MessageTexts';
import { Presented } from '../presenter/Presented';

type BadgeInformationProps = { information?: string; icon?: ReactNode };

/** A small icon that explains what stands beside it. */
export function BadgeInformation({ information, icon }: BadgeInformationProps) {
  const styles = useStyles();
  const { bottom } = useInsets();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <ButtonIcon
        icon={icon ?? <IconInfoDisable width={16} height={16} />}
        onPress={() => setOpen(true)}
        label="Informasi"
      />
      <Presented
        visible={isOpen}
        onBackdrop={close}
        onBack={close}
        style={styles.sheet}
        label="Informasi"
      >
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
          <MessageTexts title="Informasi">{information}</MessageTexts>
        </ScrollView>
      </Presented>
    </>
  );
}

const useStyles = makeStyles((c) => ({
  sheet: { backgroundColor: c.container },
  content: { gap: 12, paddingHorizontal: 16, paddingTop: 24 },
}));
