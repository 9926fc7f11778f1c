import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use, type ComponentRef, type ReactNode, type Ref } from 'react';
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';
import { useNav } from '../../core/navigation/navigation';
import { useIsCovered } from '../../core/navigation/useIsCovered';
import { lineAbove, makeStyles, useColors } from '../../foundation/theme';
import { KeyboardRoom } from '../../platform/input/KeyboardRoom';
import { useKeyboardShown } from '../../platform/input/keyboard';
import { RefreshControl } from '../../platform/views/RefreshControl';
import { useInsets } from '../base/useInsets';
import { HeaderComponent } from '../headers/HeaderComponent';
import { useKeptFoot } from '../notices/foot';
import { PageEnd } from './pageEnd';

export type PageProps = {
  title?: string;
  /** At the header's right end: `HeaderAction`. */
  actions?: ReactNode;
  /** The back arrow's own way, in place of going back. */
  onBack?: () => void;
  /** Off for a header without a back arrow. */
  hasBack?: boolean;
  /** The header without its line. */
  borderless?: boolean;
  /** Another bar in the header's place, such as `NavSearch`. */
  header?: ReactNode;
  /** Buttons that stay in reach, side by side, also above the keyboard. */
  footer?: ReactNode;
  /** Off for what scrolls by itself (a list, tabs, a web page): it gets the whole room. */
  scrolls?: boolean;
  /** Pulling the page down. */
  onRefresh?: () => void;
  isRefreshing?: boolean;
  /** Scrolls the page: `ref.current?.scrollTo({ y: 0 })`. */
  ref?: Ref<ComponentRef<typeof ScrollView>>;
  /** On white, in place of the pages' light grey. */
  white?: boolean;
  /** Merged over the room around the content. */
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** What every screen is built on. A suspended seller's notice comes with the header. */
export function Page(props: PageProps) {
  const { title, header, footer, scrolls = true, white = false, children } = props;
  const styles = useStyles();
  const { top, bottom } = usePageInsets();
  const hasFooter = Boolean(footer);
  return (
    <KeyboardRoom style={[styles.page, white && styles.white]}>
      <View style={[styles.white, { paddingTop: top }]}>
        {header ?? (title !== undefined && <TitleBar {...props} />)}
      </View>
      <PageEnd value={hasFooter ? 0 : bottom}>
        {scrolls ? <Scroll {...props} /> : <View style={styles.fill}>{children}</View>}
      </PageEnd>
      {hasFooter && <Footer bottom={bottom}>{footer}</Footer>}
    </KeyboardRoom>
  );
}

function Footer({ bottom, children }: { bottom: number; children: ReactNode }) {
  const styles = useStyles();
  const beneath = use(BottomTabBarHeightContext);
  const measure = useKeptFoot({ isOff: useIsCovered(), beneath });
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 12 }]} onLayout={measure}>
      {children}
    </View>
  );
}

/** A tab's page ends at the bar of the tabs, and the keyboard covers the phone's own bar. */
function usePageInsets() {
  const { top, bottom } = useInsets();
  const isTab = use(BottomTabBarHeightContext) !== undefined;
  const isTyping = useKeyboardShown();
  return { top, bottom: isTab || isTyping ? 0 : bottom };
}

function TitleBar({ title, actions, onBack, hasBack = true, borderless }: PageProps) {
  const nav = useNav();
  return (
    <HeaderComponent
      title={title}
      nav={onBack || !hasBack ? undefined : nav}
      specificNav={onBack !== undefined}
      particularNav={onBack}
      borderless={borderless}
      actions={actions}
    />
  );
}

function Scroll({ ref, children, onRefresh, isRefreshing = false, contentStyle }: PageProps) {
  const styles = useStyles();
  const { secondary } = useColors();
  const paddingBottom = use(PageEnd) + 16;
  return (
    <ScrollView
      ref={ref}
      style={styles.fill}
      contentContainerStyle={[styles.content, { paddingBottom }, contentStyle]}
      keyboardShouldPersistTaps="handled"
      refreshControl={
        onRefresh && (
          <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} tintColor={secondary} />
        )
      }
    >
      {children}
    </ScrollView>
  );
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1, backgroundColor: c.background },
  white: { backgroundColor: c.container },
  fill: { flex: 1 },
  content: { flexGrow: 1, gap: 12, padding: 16 },
  footer: {
    ...lineAbove(c),
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 12,
    backgroundColor: c.container,
  },
}));
