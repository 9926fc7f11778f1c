/*
 * Lays out a page with an optional fixed header, a scrolling form with a drawing below it, and an
 * optional foot outside the scroll view. While the keyboard is up, both the drawing and the foot
 * are left out, which leaves their height to the form.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useIsCovered } from '../../core/navigation/useIsCovered';
import { IlustrationFooter } from '../../foundation/images/entrance';
import { lineAbove, makeStyles, useRoom } from '../../foundation/theme';
import { KeyboardRoom } from '../../platform/input/KeyboardRoom';
import { useKeyboardShown } from '../../platform/input/keyboard';
import { useInsets } from '../base/useInsets';
import { useKeptFoot } from '../notices/foot';

type AuthPageProps = {
  /** Stays at the top while the page scrolls. */
  header?: ReactNode;
  /** The drawing along the bottom. */
  footer?: typeof IlustrationFooter;
  /** Stays in reach at the bottom while the page scrolls, but for the keyboard. */
  foot?: ReactNode;
  children: ReactNode;
};

/** The page of every screen before the sign-in. */
export function AuthPage(props: AuthPageProps) {
  // The capital in Footer matters: JSX takes a lowercase tag for a built-in element, not for a
  // component held in a variable.
  const { header, footer: Footer = IlustrationFooter, foot, children } = props;
  const styles = useStyles();
  const { top, bottom } = useInsets();
  const measure = useKeptFoot({ isOff: useIsCovered() });
  const { width } = useRoom();
  const isTyping = useKeyboardShown();
  // With 'handled', a button in the form gets the first tap while the keyboard is up; by default
  // that tap would only close the keyboard.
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
      {!isTyping && Boolean(foot) && (
        <View style={[styles.foot, { paddingBottom: bottom + 8 }]} onLayout={measure}>
          <View style={styles.footContent}>{foot}</View>
        </View>
      )}
    </KeyboardRoom>
  );
}

/**
 * In content, flexGrow with space-between pushes the drawing to the bottom of a tall screen, while
 * longer content still scrolls. Form and foot share the limit of 480 and the side padding of 16,
 * so their edges line up: in a room 800 wide both run from 160 to 640.
 */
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
  foot: { ...lineAbove(c), paddingTop: 8, backgroundColor: c.container },
  footContent: { alignSelf: 'center', width: '100%', maxWidth: 480, paddingHorizontal: 16 },
}));
