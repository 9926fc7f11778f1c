/*
 * Fills the place of the list with a picture and a sentence whose middle part is a link to the
 * `loan-available` screen. The link is a text nested in the sentence, so it wraps along with the
 * words around it. The spaces inside the quoted pieces are needed, since JSX drops whitespace at
 * line breaks.
 */
import { Text } from 'react-native';
import { EmptyList } from '../../../components/list/EmptyList';
import { useNav } from '../../../core/navigation/navigation';
import { ImageMyLoanEmpty } from '../../../foundation/images';
import { makeStyles } from '../../../foundation/theme';

/** In place of the seller's loans while there are none. */
export function NoLoans() {
  const styles = useStyles();
  const nav = useNav();
  return (
    <EmptyList
      picture={ImageMyLoanEmpty}
      title="Belum ada pinjaman yang diajukan"
      description={
        <>
          {'Klik di sini untuk mengetahui '}
          <Text role="link" style={styles.link} onPress={() => nav.navigate('loan-available')}>
            Pinjaman Tersedia
          </Text>
          {' yang memenuhi syarat bagi Anda.'}
        </>
      }
    />
  );
}

const useStyles = makeStyles((c) => ({ link: { color: c.secondaryLight } }));
