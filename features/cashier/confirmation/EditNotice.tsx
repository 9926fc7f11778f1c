import { Text, View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { IconClose } from '../../../foundation/icons/common';
import { boxed, makeStyles, useColors } from '../../../foundation/theme';
import type { useEdits } from './useEdits';

/** What the last edit of the cart has done, with the way back from a deletion. */
export function EditNotice({ edits }: { edits: ReturnType<typeof useEdits> }) {
  const { container } = useColors();
  const styles = useStyles();
  if (!edits.isSimpan && !edits.isDelete) return null;
  // The way back has five seconds, whatever else is saved meanwhile.
  return (
    <View role="status" style={styles.bar}>
      <Text style={styles.text}>
        {edits.isDelete ? 'produk berhasil dihapus' : 'Perubahan berhasil disimpan'}
      </Text>
      {edits.isDelete ? (
        <ButtonText title="Kembalikan" onPress={edits.restore} style={styles.undo} />
      ) : (
        <ButtonIcon
          icon={<IconClose color={container} width={20} height={20} />}
          onPress={edits.hideSaved}
          label="Tutup pemberitahuan"
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  bar: { ...boxed, gap: 12, backgroundColor: c.text },
  text: { ...text.regular12, flex: 1, color: c.textSecondary },
  undo: { color: c.secondaryContainer },
}));
