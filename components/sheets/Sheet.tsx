import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import { IconLine } from '../../foundation/icons/drawn';
import { makeStyles, useRoom } from '../../foundation/theme';
import { useKeyboardShown } from '../../platform/input/keyboard';
import { Press } from '../base/Press';
import { useInsets } from '../base/useInsets';
import { useKeptFoot } from '../notices/foot';
import { PageEnd } from '../page/pageEnd';
import { Presented, type Gesture, type PresentedProps } from '../presenter/Presented';
import { startsSwipes } from '../presenter/keepTouch';
import { OwnTextSearch, type FormTextSearchProps } from '../search/FormTextSearch';
import { SheetBody } from './SheetBody';
import { SheetTitle } from './SheetTitle';
import { useNextPage } from './useNextPage';

export type SheetProps = Omit<PresentedProps, 'visible' | 'kind' | 'motion'> & {
  visible?: boolean;
  title?: string;
  /**
   * Called by "Tutup" beside the title, a tap beside the sheet, a swipe down and the back key. The
   * parent hides the sheet.
   */
  onClose?: () => void;
  /** The same for the three gestures alone, or null for none; each also has a property of its own. */
  onGesture?: Gesture;
  /** A search field under the title; it reports a text that has rested for `delay`, 350 ms. */
  search?: FormTextSearchProps & { delay?: number };
  /** What else stays there. */
  header?: ReactNode;
  /** Buttons side by side. They stay in reach, also above the keyboard. */
  footer?: ReactNode;
  /** As high as the content when left out. */
  height?: number;
  /** The content reaches both side edges. */
  isWide?: boolean;
  /** Off for what scrolls by itself (a list, tabs, a web page): it gets the whole room. */
  scrolls?: boolean;
  /** Called near the content's end, again and again: ignore it while a page loads. */
  onEndReached?: () => void;
  /** A spinner after the content. */
  isLoading?: boolean;
  /** In place of "Tutup". */
  closeText?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Right after the title: an icon that explains it. */
  titleEnd?: ReactNode;
  /** A press on the bar at the top, which otherwise shows only that a swipe closes the sheet. */
  onHandlePress?: () => void;
};

/**
 * The one shape of everything that rises from the lower edge. Title, search field and buttons stay
 * while the content between them scrolls.
 */
export function Sheet(props: SheetProps) {
  const { visible = false, title, scrolls = true } = props;
  const { onClose, onGesture = onClose } = props;
  const { onBackdrop = onGesture, onSwipe = onGesture, onBack = onGesture } = props;
  const styles = useStyles();
  const window = useRoom();
  const height = props.height ?? (scrolls ? undefined : window.height - 80);
  return (
    <Presented
      {...props}
      visible={visible}
      onBackdrop={onBackdrop}
      onSwipe={onSwipe}
      onBack={onBack}
      style={[styles.sheet, height === undefined ? styles.fitted : { height }, props.style]}
      label={props.label ?? title}
    >
      <Parts {...props} hasHandle={Boolean(onSwipe ?? props.onHandlePress)} />
    </Presented>
  );
}

function Parts(props: SheetProps & { hasHandle: boolean }) {
  const { title, onClose, search, header, footer, isLoading = false } = props;
  const styles = useStyles();
  const insets = useInsets();
  // The keyboard covers the phone's own bar.
  const bottom = useKeyboardShown() ? 0 : insets.bottom;
  const pages = useNextPage(isLoading, props.onEndReached);
  const find = (text: string) => {
    pages.restart();
    search?.onChangeText?.(text);
  };
  return (
    <>
      <View {...startsSwipes}>
        {props.hasHandle ? <Handle onPress={props.onHandlePress} /> : <View style={styles.top} />}
        {(title !== undefined || onClose) && <SheetTitle {...props} />}
      </View>
      {search && (
        <View style={styles.header}>
          <OwnTextSearch delay={350} {...search} onChangeText={find} />
        </View>
      )}
      {header && <View style={styles.header}>{header}</View>}
      <PageEnd value={footer ? 0 : bottom}>
        <SheetBody {...props} pages={pages} />
      </PageEnd>
      {footer && <Footer bottom={bottom}>{footer}</Footer>}
    </>
  );
}

function Footer({ bottom, children }: { bottom: number; children: ReactNode }) {
  const styles = useStyles();
  const measure = useKeptFoot();
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 16 }]} onLayout={measure}>
      {children}
    </View>
  );
}

function Handle({ onPress }: { onPress: SheetProps['onHandlePress'] }) {
  const styles = useStyles();
  const line = <IconLine />;
  if (!onPress) return <View style={styles.handle}>{line}</View>;
  return (
    <Press style={styles.handle} onPress={onPress} aria-label="Tutup lembar">
      {line}
    </Press>
  );
}

const useStyles = makeStyles((c) => ({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: c.container,
  },
  fitted: { maxHeight: '90%' },
  handle: { alignItems: 'center', paddingVertical: 12 },
  top: { height: 16 },
  header: { paddingHorizontal: 16, paddingBottom: 8 },
  footer: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 12 },
}));
