import { Component, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { centred, COLUMN, DIALOG, RoomProvider } from '../../foundation/theme';
import { KeyboardRoom } from '../../platform/input/KeyboardRoom';
import { FreshLayer } from '../../platform/input/pressPlaces';
import { Modal, useModalQueue } from '../../platform/views/modals';
import { useInsets } from '../base/useInsets';
import { NoticeLayer } from '../notices/NoticeLayer';
import { useKeptPanel } from '../notices/panel';
import { Ground } from './Ground';
import { DIM, Shade } from './Shade';
import { KeepTouch } from './keepTouch';
import { OwnLayer, pressBack, useLayer } from './layers';
import { panelMotion, type Motion } from './panelMotion';
import { usePresence } from './usePresence';
import { useSwipe } from './useSwipe';

/** What a gesture calls; none leaves the panel open. */
export type Gesture = (() => void) | null;

export type PresentedProps = {
  visible: boolean;
  /** Built when the panel opens, dropped once it has left. */
  children?: ReactNode;
  /** On the bottom edge, in the middle, over the whole page, or over a wide window, too. */
  kind?: 'sheet' | 'dialog' | 'cover' | 'window';
  motion?: Motion;
  /** How dark the page behind gets, 0 to 1. */
  dim?: number;
  /** Over another panel, which darkens in place of the page. */
  nested?: boolean;
  /** Replaces the dark layer. */
  backdrop?: StyleProp<ViewStyle>;
  /** So far from the screen's upper edge no tap counts: fingers pull the phone's notices down. */
  stillTop?: number;
  /** A tap beside the panel. */
  onBackdrop?: Gesture;
  /** The back key; in a browser Escape. */
  onBack?: Gesture;
  /** A swipe down, anywhere on the panel while its content is at its start. */
  onSwipe?: Gesture;
  /** At the screen's top edge, over the dark layer. */
  banner?: ReactNode;
  /** The panel's own look. */
  style?: StyleProp<ViewStyle>;
  /** What a screen reader calls the panel. */
  label?: string;
  testID?: string;
};

/**
 * Carries every sheet and dialog of the app. It hides only when the parent sets `visible` to
 * false: a gesture without a handler leaves it open. While another screen covers its own it waits
 * unseen.
 */
export function Presented({ visible, motion = 'slide', ...rest }: PresentedProps) {
  const isOpen = useModalQueue(visible);
  const { isMounted, opening, progress, ...presence } = usePresence(isOpen, motion !== 'none');
  if (!isMounted || !progress) return null;
  return <Layer key={opening} {...rest} {...presence} progress={progress} motion={motion} />;
}

type LayerProps = Omit<PresentedProps, 'visible'> & {
  isOpen: boolean;
  progress: Animated.Value;
  motion: Motion;
};

function Layer({ isOpen, progress, motion, kind = 'sheet', nested, ...props }: LayerProps) {
  const { dim = nested ? 0 : DIM, backdrop, stillTop = 0, onBackdrop, onBack, onSwipe } = props;
  const { banner, style, label, testID, children } = props;
  const hasEdge = kind === 'sheet' || kind === 'dialog';
  const { top } = useInsets();
  const layer = useLayer(isOpen, onBack, nested);
  const measure = useKeptPanel(layer, kind === 'dialog');
  // A spinner has nothing that notices could cover.
  const isSpinner = motion === 'none';
  const { offset, handlers, keepTouch } = useSwipe('down', onSwipe);
  const opacity = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [0, backdrop ? 1 : dim],
  });
  return (
    <Modal
      isOpen={isOpen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={pressBack}
      aria-label={label}
      {...ownClicks}
    >
      <FreshLayer isOpen={isOpen}>
        <View style={isOpen ? styles.screen : styles.leaving}>
          <View style={StyleSheet.absoluteFill}>
            <Animated.View style={[styles.fill, backdrop ?? styles.dark, { opacity }]} />
          </View>
          <Ground style={{ top: stillTop }} onPress={() => isOpen && onBackdrop?.()} />
          <KeyboardRoom
            style={[styles.screen, styles[kind], kind === 'sheet' && { paddingTop: top }]}
          >
            <Animated.View
              testID={testID}
              // Focus goes to the panel itself, so that no field of it opens the keyboard unasked.
              tabIndex={-1}
              pointerEvents={isOpen ? 'auto' : 'box-only'}
              onLayout={hasEdge && !isSpinner ? measure : undefined}
              style={[styles[`${kind}Panel`], style, panelMotion(motion, progress, offset)]}
              {...handlers}
            >
              <KeepTouch value={keepTouch}>
                <RoomProvider value={kind === 'dialog' ? DIALOG : COLUMN}>
                  <OwnLayer value={layer}>
                    <KeepLast isKept={!isOpen}>{children}</KeepLast>
                  </OwnLayer>
                </RoomProvider>
              </KeepTouch>
              <Shade layer={layer} />
            </Animated.View>
            <NoticeLayer layer={layer} />
          </KeyboardRoom>
          {Boolean(banner) && <View style={[styles.banner, { top }]}>{banner}</View>}
        </View>
      </FreshLayer>
    </Modal>
  );
}

/** In a browser a tap on a layer or beside it would also press the row from which it was opened. */
const ownClicks = { onClick: (event: { stopPropagation: () => void }) => event.stopPropagation() };

/** The browser's focus frame would surround the whole panel. */
const unframed = { outlineStyle: 'solid', outlineWidth: 0 } as const;

type KeepLastProps = { isKept: boolean; children?: ReactNode };

/**
 * Goes on rendering the last children while `isKept`: parents empty a dialog's texts in the moment
 * in which they close it.
 */
class KeepLast extends Component<KeepLastProps> {
  override shouldComponentUpdate(next: KeepLastProps) {
    return !next.isKept;
  }

  override render() {
    return this.props.children;
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, pointerEvents: 'box-none' },
  leaving: { flex: 1, pointerEvents: 'none' },
  sheet: { justifyContent: 'flex-end', alignItems: 'center' },
  dialog: { ...centred, alignSelf: 'center', width: '100%', maxWidth: DIALOG + 40, padding: 20 },
  cover: { alignItems: 'center' },
  window: {},
  fill: { flex: 1 },
  dark: { backgroundColor: '#000000' },
  sheetPanel: { width: '100%', maxWidth: COLUMN, maxHeight: '100%', ...unframed },
  dialogPanel: { maxWidth: '100%', maxHeight: '100%', ...unframed },
  banner: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  coverPanel: { flex: 1, width: '100%', maxWidth: COLUMN, ...unframed },
  windowPanel: { flex: 1, ...unframed },
});
