/*
 * Fills the room between a sheet's title and its footer, in one of two ways. Normally the children
 * are in a scroll view, whose offsets and heights go to `pages`, which decides when the next page
 * is due. With `scrolls` off they get a plain view and scroll by themselves.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { dismissMode } from '../../platform/input/keyboard';
import { Spinner } from '../base/Spinner';
import { PageEnd } from '../page/pageEnd';
import { SheetScroll } from '../presenter/SheetScroll';
import { useKeepTouch } from '../presenter/keepTouch';
import type { SheetProps } from './Sheet';
import type { useNextPage } from './useNextPage';

type SheetBodyProps = Pick<SheetProps, 'scrolls' | 'isWide' | 'isLoading' | 'children'> & {
  pages: ReturnType<typeof useNextPage>;
};

/** What is between a sheet's fixed parts. */
export function SheetBody({ scrolls = true, children, ...props }: SheetBodyProps) {
  const keepTouch = useKeepTouch();
  if (scrolls) return <Scroll {...props}>{children}</Scroll>;
  // Runs in the capture phase, before the children see the touch; returning false leaves the touch
  // to them.
  const keep = () => {
    keepTouch();
    return false;
  };
  return (
    <View style={styles.body} onStartShouldSetResponderCapture={keep}>
      {children}
    </View>
  );
}

/**
 * Paged rows aren't stretched to fill the view, since their measured height tells whether a page
 * has arrived. The spinner is outside them for the same reason.
 */
function Scroll({ isWide = false, isLoading, pages, children }: Omit<SheetBodyProps, 'scrolls'>) {
  // Under a footer the inherited room is 0, which leaves 16; without one, a bottom inset of 34
  // gives 50.
  const paddingBottom = use(PageEnd) + 16;
  return (
    <SheetScroll
      {...pages.scroll}
      style={styles.body}
      contentContainerStyle={[styles.content, !isWide && styles.padded, { paddingBottom }]}
      keyboardDismissMode={dismissMode}
      keyboardShouldPersistTaps="handled"
    >
      <View style={!pages.isPaged && styles.content} onLayout={pages.onRowsLayout}>
        {children}
      </View>
      {isLoading && (
        <View style={styles.loading}>
          <Spinner size="small" />
        </View>
      )}
    </SheetScroll>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, flexShrink: 1 },
  content: { flexGrow: 1 },
  padded: { paddingHorizontal: 16 },
  loading: { alignItems: 'center', paddingVertical: 12 },
});
