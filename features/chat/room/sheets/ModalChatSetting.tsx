/*
 * Lists the chat's further actions in a sheet and reports the key of the row that was pressed. It
 * holds no state and doesn't close itself on a press: the parent acts on the key and sets visible.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { Sheet } from '../../../../components/sheets/Sheet';
import { IconDownload, IconEdit, IconWarning } from '../../../../foundation/icons';
import { makeStyles, row, useColors } from '../../../../foundation/theme';

/**
 * The keys are what the parent gets, so renaming one changes what its handler has to look for.
 */
const ROWS = [
  { key: 'chat', title: 'Atur Template Chat', Icon: IconEdit },
  { key: 'download', title: 'Download Transkrip ', Icon: IconDownload },
  { key: 'report', title: 'Laporkan Masalah', Icon: IconWarning },
];

type ModalChatSettingProps = {
  visible: boolean;
  onBackdropPress: () => void;
  /** A new room has no transcript yet. */
  channel: { isNew?: boolean };
  /** Given the row's key. */
  onPress: (key: string) => void;
};

/** What else there is to do in a chat. */
export function ModalChatSetting(props: ModalChatSettingProps) {
  const { visible, onBackdropPress, channel, onPress } = props;
  const { text } = useColors();
  const styles = useStyles();
  // Only the transcript's row depends on the channel: a new room shows two rows, and one where
  // isNew is false or left out shows all three.
  const rows = ROWS.filter(({ key }) => key !== 'download' || !channel.isNew);
  return (
    <Sheet visible={visible} label="Pengaturan chat" onGesture={onBackdropPress}>
      <View>
        {rows.map(({ key, title, Icon }) => (
          <Press key={key} style={styles.row} onPress={() => onPress(key)} aria-label={title}>
            <Icon width={20} height={20} color={text} />
            <Text style={styles.title}>{title}</Text>
          </Press>
        ))}
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((_, text) => ({
  row: { ...row, gap: 12, minHeight: 48 },
  title: text.regular14,
}));
