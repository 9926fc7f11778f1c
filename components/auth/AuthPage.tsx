import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { IlustrationFooter } from '../../foundation/images/entrance';
import { makeStyles, useRoom } from '../../foundation/theme';
import { KeyboardRoom } from '../../platform/KeyboardRoom';
import { useKeyboardShown } from '../../platform/keyboard';
import { useInsets } from '../base/useInsets';

type AuthPageProps = {
  /** Stays at the top while the page scrolls. */
  header?: ReactNode;
  /** The drawing along the bottom. */
  footer?: typeof IlustrationFooter;
  children: ReactNode;
};

/** The page of every screen before the sign-in. */
export function AuthPage({ header, footer: Footer = IlustrationFooter, children }: AuthPageProps) {
  const styles = useStyles();
  const { top } = useInsets();
  const { width } = useRoom();
  const isTyping = useKeyboardShown();
  return (
    <KeyboardRoom style={[styles.page, { paddingTop: top }]}>
      {header}
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View style={styles.form}>{children}</View>
        {!isTyping && <Footer width={width} />}
      </ScrollView>
    </KeyboardRoom>
  );
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1, backgroundColor: c.container },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  form: {
    alignSelf: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 480,
    padding: 16,
    paddingBottom: 24,
  },
}));
