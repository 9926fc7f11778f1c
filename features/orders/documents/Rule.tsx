import { View } from 'react-native';
import { makeStyles } from '../../../foundation/theme';

/** Between two blocks of a document. The thick one runs from edge to edge. */
export function Rule({ thick = false }: { thick?: boolean }) {
  const styles = useStyles();
  return <View style={thick ? styles.thick : styles.thin} />;
}

const useStyles = makeStyles((c) => ({
  thin: { height: 1, backgroundColor: c.border },
  thick: { height: 8, marginHorizontal: -16, backgroundColor: c.background },
}));
