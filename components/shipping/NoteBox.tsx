import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { IconWarningBlue } from '../../foundation/icons';
import { edged, makeStyles } from '../../foundation/theme';

type NoteBoxProps = { icon?: ReactNode; style?: StyleProp<ViewStyle>; children: ReactNode };

/** The light blue box with a broad left edge: what the seller should know about shipping. */
export function NoteBox({ icon, style, children }: NoteBoxProps) {
  const styles = useStyles();
  return (
    <View style={[styles.box, style]}>
      {icon ?? <IconWarningBlue width={24} height={24} />}
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  box: { ...edged(c.blue, c.lightBlue), alignItems: 'flex-start', padding: 16, borderRadius: 4 },
  texts: { flex: 1 },
}));
