import { useState } from 'react';
import { Button, View } from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { floating, makeStyles } from '../../foundation/theme';
import { isTestBuild } from '../../platform/app/config';
import { remoteConfig } from '../../platform/app/remoteConfig';

/** `npm start` shows the app as a seller has it: there the bar is closed. */
const isOpen = () => isTestBuild && remoteConfig.value('network_log').text !== 'closed';

/** Opens the developer's log from any screen, except in the real app. */
export function NetLogButton() {
  const styles = useStyles();
  const [isShown, setShown] = useState(isOpen);
  if (!isShown) return null;
  return (
    <View style={styles.bar}>
      <Button title="NetLog" onPress={() => nav.navigate('network-logger')} />
      <Button title="X" onPress={() => setShown(false)} />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  bar: { ...floating(c), position: 'absolute', right: 30, bottom: 80, flexDirection: 'row' },
}));
