import { useRef } from 'react';
import { Image, View, type GestureResponderEvent } from 'react-native';
import { makeStyles } from '../../../foundation/theme';
import { drawnSize, filling, turnedSize, type Place, type Size } from './crop';

type CropAreaProps = {
  uri: string;
  picture: Size;
  /** As wide as the area, and in its middle. */
  frame: Size;
  height: number;
  turns: number;
  place: Place;
  onMove: (place: Place) => void;
};

/** A picture behind a frame; the fingers move and enlarge it, but leave no part of the frame empty. */
export function CropArea({ uri, picture, frame, height, turns, place, onMove }: CropAreaProps) {
  const styles = useStyles();
  const turned = turnedSize(picture, turns);
  // The view itself isn't turned yet.
  const size = turnedSize(drawnSize(turned, frame, place.scale), turns);
  const grip = useGrip(place, (next) => onMove(filling(turned, frame, next)));
  const veil = [styles.veil, { height: (height - frame.height) / 2 }];
  return (
    <View style={[styles.area, { height }]} aria-label="Area potong" {...grip}>
      <Image
        source={{ uri }}
        style={[
          size,
          styles.picture,
          {
            left: (frame.width - size.width) / 2 + place.x,
            top: (height - size.height) / 2 + place.y,
            transform: [{ rotate: `${turns * 90}deg` }],
          },
        ]}
      />
      <View pointerEvents="none" style={veil} />
      <View pointerEvents="none" style={[styles.frame, frame]} />
      <View pointerEvents="none" style={veil} />
    </View>
  );
}

type Grip = { fingers: number; x: number; y: number; spread: number };

/** Where the fingers are: their middle, and how far they are apart. */
function gripOf({ nativeEvent }: GestureResponderEvent): Grip {
  const touches = nativeEvent.touches?.length > 0 ? nativeEvent.touches : [nativeEvent];
  const [one = nativeEvent, other = one] = touches;
  return {
    fingers: Math.min(2, touches.length),
    x: (one.pageX + other.pageX) / 2,
    y: (one.pageY + other.pageY) / 2,
    spread: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY),
  };
}

/** A mouse's wheel, which only browsers report. */
type Wheel = { deltaY: number };

/** Moves a thing with one finger and enlarges it with two, or with a mouse and its wheel. */
function useGrip(place: Place, onMove: (place: Place) => void) {
  const last = useRef<Grip>(undefined);
  return {
    onStartShouldSetResponder: () => true,
    onResponderGrant: (event: GestureResponderEvent) => {
      last.current = gripOf(event);
    },
    onResponderMove: (event: GestureResponderEvent) => {
      const before = last.current;
      const now = gripOf(event);
      last.current = now;
      // Another finger came or went: what follows is measured from here.
      if (before?.fingers !== now.fingers) return;
      onMove({
        x: place.x + now.x - before.x,
        y: place.y + now.y - before.y,
        scale: before.spread > 0 ? (place.scale * now.spread) / before.spread : place.scale,
      });
    },
    onResponderTerminationRequest: () => false,
    onWheel: ({ deltaY }: Wheel) =>
      onMove({ ...place, scale: place.scale * 1.1 ** -Math.sign(deltaY) }),
  };
}

const useStyles = makeStyles((c) => ({
  // A browser would take the fingers for its own scrolling and zooming.
  area: { overflow: 'hidden', backgroundColor: c.border, touchAction: 'none' },
  picture: { position: 'absolute' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  frame: { borderWidth: 2, borderColor: c.container },
}));
