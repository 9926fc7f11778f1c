import { IconBack } from '../../foundation/icons/common';
import { makeStyles } from '../../foundation/theme';
import { Press } from '../base/Press';

export function BackButton({ onPress }: { onPress?: () => void }) {
  const styles = useStyles();
  return (
    <Press style={styles.area} onPress={onPress} aria-label="Kembali">
      <IconBack />
    </Press>
  );
}

const useStyles = makeStyles(() => ({
  area: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
}));
