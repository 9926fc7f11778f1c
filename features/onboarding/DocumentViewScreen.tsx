import { View } from 'react-native';
import { useInsets } from '../../components/base/useInsets';
import { HeaderComponent } from '../../components/form';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { makeStyles } from '../../foundation/theme';
import { WebView } from '../../platform/WebView';

/** Shows the page or file that a push message names. */
export function DocumentView({ route }: ScreenProps<'documentView'>) {
  const styles = useStyles();
  const nav = useNav();
  const { top } = useInsets();
  const uri: unknown = route.params?.data?.uri;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderComponent nav={nav} title="Dokumen" />
      <WebView uri={typeof uri === 'string' ? uri : ''} label="Dokumen" style={styles.document} />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1, backgroundColor: c.container },
  document: { flex: 1, backgroundColor: c.container },
}));
