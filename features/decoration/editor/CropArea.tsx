import { Image, View } from 'react-native';
import { makeStyles } from '../../../foundation/theme';
import { drawnSize, filling, turnedSize, type Place, type Size } from './crop';
import { useGrip } from './useGrip';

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

const useStyles = makeStyles((c) => ({
  // A browser would take the fingers for its own scrolling and zooming.
  area: { overflow: 'hidden', backgroundColor: c.border, touchAction: 'none' },
  picture: { position: 'absolute' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  frame: { borderWidth: 2, borderColor: c.container },
}));
