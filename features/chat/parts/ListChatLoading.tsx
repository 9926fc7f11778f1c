import { View } from 'react-native';
import { Bone } from '../../../components/list/Bone';
import { makeStyles, row } from '../../../foundation/theme';

/** The shape of a row while one of the chat's lists loads. */
export function ListChatLoading() {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Bone style={styles.picture} />
      <View style={styles.lines}>
        <Bone style={styles.name} />
        <Bone style={styles.text} />
      </View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  row: { ...row, gap: 20, paddingTop: 8 },
  picture: { width: 60, height: 60, borderRadius: 30 },
  lines: { gap: 6 },
  name: { width: 160, height: 20 },
  text: { width: 120, height: 20 },
}));
