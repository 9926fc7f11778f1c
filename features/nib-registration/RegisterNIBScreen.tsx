import { Text } from 'react-native';
import { Page } from '../../components/page/Page';
import { useOnArrival } from '../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../core/state/appState';
import { makeStyles } from '../../foundation/theme';
import { getDocumentList } from '../documents/actions';
import { getRegisterNib, getRegisterNibReset } from './actions';

/** The way in from the menus. It leads no further yet: only a push message opens the form. */
export function RegisterNIB() {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  useOnArrival(() => {
    void dispatch(getRegisterNib());
    // The form takes the identity number from them.
    void dispatch(getDocumentList());
    return () => {
      dispatch(getRegisterNibReset());
    };
  });
  return (
    <Page title="Pendaftaran NIB" white contentStyle={styles.page}>
      <Text style={styles.notice}>Akan segera hadir!</Text>
    </Page>
  );
}

const useStyles = makeStyles((_, text) => ({
  page: { justifyContent: 'center' },
  notice: { ...text.regular14, textAlign: 'center' },
}));
