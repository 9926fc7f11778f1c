/*
 * Catches what its children throw while they render and shows a page with a retry button in their
 * place. React calls `getDerivedStateFromError` to set the flag that `render` reads, and
 * `componentDidCatch` to report the error. Errors in event handlers or in promises don't come this
 * way.
 */
import { Component, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain, ButtonText } from '../components/basic';
import { nav } from '../core/navigation/navigation';
import { reportError } from '../core/reporting/crash';
import { makeStyles } from '../foundation/theme';

type ScreenGuardProps = { children: ReactNode };

/** A screen that fails while it is drawn says so and can be tried again; the others go on. */
export class ScreenGuard extends Component<ScreenGuardProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    // Clearing the flag mounts the children anew, without their former local state; if they throw
    // again, the flag is set again and this page returns.
    return <FailedScreen onRetry={() => this.setState({ hasFailed: false })} />;
  }
}

/**
 * A function of its own because `useStyles` is a hook, which a class can't call.
 */
function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        Halaman ini gagal ditampilkan
      </Text>
      <Text style={styles.text}>Data Anda tetap aman. Silakan coba sesaat lagi.</Text>
      <ButtonMain title="Coba Lagi" onPress={onRetry} />
      {nav.canGoBack() && <ButtonText title="Kembali" onPress={nav.goBack} />}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 12,
    padding: 24,
    backgroundColor: c.container,
  },
  title: { ...text.bold18, textAlign: 'center' },
  text: { ...text.regular14, textAlign: 'center' },
}));
