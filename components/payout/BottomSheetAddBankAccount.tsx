import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonMain } from '../buttons/ButtonMain';
import { MessageTexts } from '../dialogs/MessageTexts';
import { Sheet } from '../sheets/Sheet';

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
  return (
    <Sheet
      visible={props.visible}
      title={header}
      label={header || title}
      onClose={() => onCancel?.()}
      footer={<ButtonMain title={button} onPress={onPress} />}
    >
      <View style={styles.content}>
        {illustration}
        <MessageTexts title={title}>{description}</MessageTexts>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 8 } });
