import { useEffect } from 'react';
import { View } from 'react-native';
import { LoaderComponent } from '../../components/base/LoaderComponent';
import { useNav } from '../../core/navigation/navigation';
import { useAppSelector } from '../../core/state/appState';
import { showSnackbar } from '../../foundation/notices';
import { makeStyles } from '../../foundation/theme';
import { selectIsSuccessComplete } from '../completion/selectors';

/** Shows between the data-completion wizard and what follows it. */
export function LoadingSubmit() {
  const styles = useStyles();
  const { replace, goBack } = useNav();
  const isSuccess = useAppSelector(selectIsSuccessComplete);
  const isError = useAppSelector((state) => state.complete.isErrorComplete);
  const message = useAppSelector((state) => state.complete.message);

  // The wizard clears the flags as it closes, which is before this runs: only the values of this
  // very render still say how the request ended.
  useEffect(() => {
    if (isSuccess) {
      replace('finishComplete');
    } else if (isError) {
      showSnackbar({ text: message, duration: 'long' });
      goBack();
    }
  }, [isSuccess, isError, message, replace, goBack]);

  return (
    <View style={styles.page}>
      <LoaderComponent dim={0} />
    </View>
  );
}

const useStyles = makeStyles((c) => ({ page: { flex: 1, backgroundColor: c.container } }));
