import { useEffect, useState, type ReactNode, type RefObject } from 'react';
import { View, type HostInstance, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles, DIALOG, useRoom } from '../../foundation/theme';
import { after } from '../../foundation/wait';
import { keepInView } from '../../platform/input/scrollIntoView';
import { measureInFrame, useFrame } from '../../platform/views/frame';
import { useInsets } from '../base/useInsets';
import { Ground } from '../presenter/Ground';
import { Presented } from '../presenter/Presented';
import { useIsOnTop } from '../presenter/layers';
import { placeBubble, type Area } from './placeBubble';

type SpotlightProps = {
  visible: boolean;
  /** What a screen reader calls it. */
  label?: string;
  target: RefObject<HostInstance | null>;
  placement?: string;
  maxWidth?: number;
  /** Of the bubble. */
  style?: StyleProp<ViewStyle>;
  onPressBeside?: () => void;
  children?: ReactNode;
};

const MARGIN = 12;
/** A page that hasn't moved for so long has come to rest. */
const REST_MS = 250;

/**
 * Darkens everything but the target and points at it with a bubble. It waits until no sheet or
 * dialog lies over the target.
 */
export function Spotlight({ visible, label, ...props }: SpotlightProps) {
  const isOnTop = useIsOnTop();
  const [wasOpen, setOpen] = useState(false);
  const isOpen = visible && (wasOpen || isOnTop);
  if (isOpen !== wasOpen) setOpen(isOpen);
  return (
    <Presented visible={isOpen} kind="window" motion="fade" dim={0} label={label}>
      <Light {...props} />
    </Presented>
  );
}

function Light(props: Omit<SpotlightProps, 'visible' | 'label'>) {
  const { target, placement, maxWidth = Infinity, children } = props;
  const styles = useStyles();
  const frame = useFrame();
  const insets = useInsets();
  const measured = useTargetArea(target);
  // Until the target is found the bubble already counts: nobody may be locked out of its buttons.
  const area = measured ?? { x: frame.width / 2, y: frame.height / 2, width: 0, height: 0 };

  // The finger that scrolls the page as the bubble opens takes the target along.
  useEffect(
    () =>
      measured ? after(REST_MS, () => target.current && keepInView(target.current)) : undefined,
    [target, measured],
  );

  // On a tablet the bubble stays in the pages' column, from whose edge it is placed.
  const column = useRoom();
  const edge = (frame.width - column.width) / 2;
  const room = {
    width: column.width,
    top: insets.top + MARGIN,
    bottom: frame.height - insets.bottom - MARGIN,
  };
  const width = Math.min(maxWidth, DIALOG, column.width - 2 * MARGIN);
  const { side, left, top, height, tip } = placeBubble(
    { ...area, x: area.x - edge },
    room,
    width,
    placement,
  );
  const shade = Math.max(frame.width, frame.height);
  const isAbove = side === 'top';
  return (
    <View style={styles.screen}>
      <Ground onPress={() => props.onPressBeside?.()}>
        <View
          style={[
            styles.shade,
            {
              left: area.x - shade,
              top: area.y - shade,
              width: area.width + 2 * shade,
              height: area.height + 2 * shade,
              borderWidth: shade,
            },
          ]}
        />
      </Ground>
      <View
        style={[styles.place, isAbove && styles.above, { left: edge + left, top, width, height }]}
      >
        <View style={[styles.bubble, isAbove ? styles.tipBelow : styles.tipAbove, props.style]}>
          <View style={[styles.tip, isAbove ? styles.low : styles.high, { left: tip - TIP / 2 }]} />
          {children}
        </View>
      </View>
    </View>
  );
}

const TIP = 14;

const LOOK_MS = 100;

const isSame = (a: Area | undefined, b: Area) =>
  a?.x === b.x && a.y === b.y && a.width === b.width && a.height === b.height;

/**
 * Where the view is. It is looked up again and again: pages scroll to a step
 * while its bubble already shows, and sheets slide in with their target.
 */
function useTargetArea(target: RefObject<HostInstance | null>) {
  const [area, setArea] = useState<Area>();
  useEffect(() => {
    const look = () => {
      if (!target.current) return;
      measureInFrame(target.current, (x, y, width, height) => {
        const now = { x, y, width, height };
        setArea((last) => (isSame(last, now) ? last : now));
      });
    };
    look();
    const timer = setInterval(look, LOOK_MS);
    return () => clearInterval(timer);
  }, [target]);
  return area;
}

const useStyles = makeStyles((c) => ({
  screen: { flex: 1, overflow: 'hidden' },
  // One border around the target: four boxes would leave seams between them.
  shade: { position: 'absolute', borderColor: '#00000099' },
  place: { position: 'absolute', pointerEvents: 'box-none' },
  above: { justifyContent: 'flex-end' },
  bubble: { flexShrink: 1 },
  tipAbove: { marginTop: TIP },
  tipBelow: { marginBottom: TIP },
  tip: {
    position: 'absolute',
    width: TIP,
    height: TIP,
    backgroundColor: c.container,
    transform: [{ rotate: '45deg' }],
  },
  high: { top: -TIP / 2 },
  low: { bottom: -TIP / 2 },
}));
