import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { IconCloseX } from '../../foundation/icons/common';
import { makeStyles } from '../../foundation/theme';
import { Press } from '../base/Press';
import { ButtonText } from '../buttons/ButtonText';

type SheetTitleProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Without it nothing stands at the right. */
  onClose?: () => void;
  /** In place of the cross. */
  closeText?: string;
};

/** The first row of a sheet: its title, and at the right what closes it. */
export function SheetTitle({ title, titleStyle, onClose, closeText }: SheetTitleProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text role="heading" style={[styles.title, titleStyle]}>
        {title}
      </Text>
      {onClose && closeText !== undefined && (
        <ButtonText title={closeText} style={styles.close} onPress={onClose} />
      )}
      {onClose && closeText === undefined && (
        <Press style={styles.cross} onPress={onClose} aria-label="Tutup">
          <IconCloseX width={22} height={22} />
        </Press>
      )}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  title: { ...text.bold16, flex: 1 },
  cross: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginVertical: -8,
    marginRight: -10,
  },
  close: { color: c.danger },
}));
