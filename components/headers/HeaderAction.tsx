import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { centred, makeStyles } from '../../foundation/theme';
import { Press } from '../base/Press';

type HeaderActionProps = {
  /** Also what a screen reader calls the icon. */
  title?: string;
  /** In the title's place. */
  icon?: ReactNode;
  onPress?: () => void;
};

/** What a header offers at its right end. */
export function HeaderAction({ title, icon, onPress }: HeaderActionProps) {
  const styles = useStyles();
  return (
    <Press style={styles.area} onPress={onPress} aria-label={title}>
      {icon ?? <Text style={styles.title}>{title}</Text>}
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  area: { ...centred, minWidth: 44, minHeight: 44, paddingHorizontal: 12 },
  title: { ...text.semiBold14, color: c.secondary },
}));
