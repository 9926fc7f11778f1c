/*
 * Shows the logo and the version of the app, which is read once when the screen opens.
 */
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { Page } from '../../components/page/Page';
import { getAppVersion } from '../../foundation/appVersion';
import { LogoVorna } from '../../foundation/illustrations';
import { centred, makeStyles } from '../../foundation/theme';
import { noop } from '../../foundation/values';

export function About() {
  const styles = useStyles();
  // Empty until the version has been read, so the label shows first without a number.
  const [version, setVersion] = useState('');
  useEffect(() => {
    // If reading fails, `noop` takes the rejection and the version stays empty.
    getAppVersion().then(setVersion, noop);
  }, []);
  return (
    <Page title="Tentang Aplikasi" white contentStyle={styles.page}>
      <LogoVorna />
      <Text style={styles.version}>{`Versi Aplikasi \n ${version}`}</Text>
    </Page>
  );
}

const useStyles = makeStyles((_, text) => ({
  page: { ...centred, gap: 50 },
  version: { ...text.regular14, lineHeight: 21, textAlign: 'center' },
}));
