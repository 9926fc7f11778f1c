/*
 * Draws the row beneath the messages: a text field, two buttons that stay disabled, and a send
 * button whose press puts the keyboard away. The typed text lives in this component's state and is
 * also passed to `onChangeText`, while loading, error and file come from the caller.
 */
import { useState } from 'react';
import { Keyboard, Text, View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { PlainInput } from '../../../components/fields/PlainInput';
import { IconPaperClip, IconSend, IconSmile } from '../../../foundation/icons';
import { makeStyles, row, useColors } from '../../../foundation/theme';
import type { ChatFile } from '../types';

type InputTextChatProps = {
  /** There is nothing to send, unless there is a file. */
  disabled?: boolean;
  /**
   * Turns the send button's background grey as well, but leaves the icon's colour as it is.
   */
  isLoadingSendData?: boolean;
  /**
   * An empty string, the default, draws no line under the field.
   */
  error?: string;
  /**
   * Hears of each change, but doesn't steer the field: it shows the component's own text with or
   * without a listener.
   */
  onChangeText?: (text: string) => void;
  /**
   * Its presence alone matters here; nothing of the file is shown.
   */
  fileParams?: ChatFile;
};

/** Keeps what is typed to itself: this room only reads. */
export function InputTextChat(props: InputTextChatProps) {
  const { disabled = false, isLoadingSendData = false, error = '', fileParams } = props;
  const colors = useColors();
  const styles = useStyles();
  const [text, setText] = useState('');
  // A file outweighs `disabled`: with `disabled` and no file this is true, with `disabled` and a
  // file it is false. `DirectChatRoom` passes no file, so its button is off.
  const isOff = disabled && !fileParams;
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <PlainInput
          value={text}
          onChangeText={(next) => {
            // The field is controlled, so without this the typed letters wouldn't stay.
            setText(next);
            props.onChangeText?.(next);
          }}
          placeholder="Ketik di sini"
          placeholderTextColor={colors.textPlaceholder}
          aria-label="Pesan"
          style={styles.input}
        />
        {error !== '' && <Text style={styles.error}>{error}</Text>}
      </View>
      <ButtonIcon icon={<IconPaperClip />} label="Lampirkan file" disabled look="square" />
      <ButtonIcon icon={<IconSmile />} label="Emoji" disabled look="square" />
      <ButtonIcon
        icon={<IconSend width={20} color={isOff ? colors.textInactive : colors.container} />}
        label="Kirim"
        disabled={isOff}
        isLoading={isLoadingSendData}
        onPress={Keyboard.dismiss}
        look="square"
        style={[styles.send, (isOff || isLoadingSendData) && styles.off]}
        styleIcon={styles.clear}
      />
    </View>
  );
}

/**
 * `off` follows `send` in the button's style list, so its grey replaces the background while the
 * round corners remain.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...row, flex: 1, gap: 4 },
  field: { flex: 1, borderRadius: 8, backgroundColor: c.card },
  input: {
    ...text.regular14,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: c.card,
  },
  error: { ...text.regular12, paddingHorizontal: 12, paddingBottom: 8, color: c.danger },
  send: { borderRadius: 22, backgroundColor: c.secondary },
  off: { backgroundColor: c.card },
  // Grey says enough.
  clear: { opacity: 1 },
}));
