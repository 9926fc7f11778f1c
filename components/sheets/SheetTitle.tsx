/*
 * Draws a sheet's title row, with the button that closes the sheet at its right end. The button is
 * there only when `onClose` is given, and a press just calls it: hiding the sheet is up to the
 * parent.
 */
import { Text, View } from 'react-native';
import { makeStyles, row } from '../../foundation/theme';
import { ButtonText } from '../buttons/ButtonText';
import type { SheetProps } from './Sheet';

type SheetTitleProps = Pick<
  SheetProps,
  'title' | 'titleStyle' | 'titleEnd' | 'onClose' | 'closeText'
>;

/** The first row of a sheet: its title, and at the right what closes it. */
export function SheetTitle(props: SheetTitleProps) {
  const { title, titleStyle, titleEnd, onClose, closeText = 'Tutup' } = props;
  const styles = useStyles();
  // Without `titleEnd` the title grows over the free width. With it the title keeps to its text,
  // so that the icon follows directly, and a long title shrinks to leave it room.
  return (
    <View style={styles.row}>
      <View style={styles.start}>
        <Text role="heading" style={[styles.title, !titleEnd && styles.wide, titleStyle]}>
          {title}
        </Text>
        {titleEnd}
      </View>
      {onClose && <ButtonText title={closeText} style={styles.close} onPress={onClose} />}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 12, minHeight: 44, paddingHorizontal: 16, paddingBottom: 8 },
  start: { ...row, flex: 1, gap: 8 },
  title: { ...text.bold16, flexShrink: 1 },
  wide: { flexGrow: 1 },
  close: { color: c.danger },
}));
