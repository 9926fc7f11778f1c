import { Text, View } from 'react-native';
import { IconCloseX } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { Press } from '../base/Press';
import { ButtonText } from '../buttons/ButtonText';

type SheetTitleProps = {
  title?: string;
  onClose?: () => void;
  /** A cross instead of "Tutup". */
  hasCross?: boolean;
};

/** The first row of a sheet: its title, and at the right what closes it. */
export function SheetTitle({ title, onClose, hasCross = false }: SheetTitleProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {hasCross ? (
        <Press style={styles.cross} onPress={onClose} aria-label="Tutup">
          <IconCloseX width={22} height={22} />
        </Press>
      ) : (
        <ButtonText title="Tutup" style={styles.close} onPress={onClose} />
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
  },
  title: { ...text.bold16, flex: 1 },
  cross: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginRight: -10,
  },
  close: { color: c.danger },
}));
