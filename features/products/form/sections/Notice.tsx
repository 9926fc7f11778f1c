import { Text } from 'react-native';
import { NoticeBox } from '../../../../components/badges/NoticeBox';
import { IconInfoWarn } from '../../../../foundation/icons';
import { makeStyles } from '../../../../foundation/theme';

/** What the seller should know of a field. */
export function Notice({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <NoticeBox icon={<IconInfoWarn />}>
      <Text style={styles.text}>{children}</Text>
    </NoticeBox>
  );
}

const useStyles = makeStyles((_, text) => ({ text: { ...text.regular12, lineHeight: 18 } }));
