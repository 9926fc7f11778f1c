import { View } from 'react-native';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { fileUrl } from '../../foundation/files';
import { makeStyles } from '../../foundation/theme';
import { PdfView } from '../../platform/PdfView';
import { WebView } from '../../platform/WebView';
import { HeaderComponent } from '../headers/HeaderComponent';
import { useLeaveUnreadable } from './useLeaveUnreadable';

/** Shows a stored file. */
export function ScreenFileViewer({ route }: ScreenProps<'screen-file-viewer'>) {
  const { params: stored = '', title = 'Document File' } = route.params ?? {};
  const styles = useStyles();
  const nav = useNav();
  const leave = useLeaveUnreadable();
  const address = fileUrl(stored);
  const Viewer = address.includes('.pdf') ? PdfView : WebView;
  return (
    <View style={styles.screen}>
      <HeaderComponent nav={nav} title={title} />
      <Viewer uri={address} onError={leave} label={title} style={styles.fill} />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  screen: { flex: 1, backgroundColor: c.container },
  fill: { flex: 1 },
}));
