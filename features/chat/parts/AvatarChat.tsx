import {
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ImageStyle,
} from 'react-native';
import { SafeImage } from '../../../components/base/SafeImage';
import { IlustrationImageAvatar } from '../../../foundation/images';
import { centred, makeStyles } from '../../../foundation/theme';

type AvatarChatProps = {
  images: ImageSourcePropType[];
  /** How many are in the room: shown where there are more than three pictures. */
  total?: number;
};

/** The pictures of those in a room: one, or a cluster from three on. */
export function AvatarChat({ images, total = 0 }: AvatarChatProps) {
  const styles = useStyles();
  const [first, second, third] = images;
  if (images.length < 3) {
    return (
      <View style={styles.cluster}>
        <Face source={first} style={styles.single} />
      </View>
    );
  }
  return (
    <View style={styles.cluster}>
      <Face source={first} style={styles.small} />
      <View style={styles.below}>
        <Face source={second} style={styles.small} />
        {images.length === 3 ? (
          <Face source={third} style={[styles.small, styles.last]} />
        ) : (
          <View style={[styles.small, styles.last, styles.more]}>
            <Text style={styles.count}>{total}+</Text>
          </View>
        )}
      </View>
    </View>
  );
}

const Face = (props: { source?: ImageSourcePropType; style: StyleProp<ImageStyle> }) => (
  <SafeImage source={props.source ?? IlustrationImageAvatar} style={props.style} />
);

const useStyles = makeStyles((c, text) => ({
  cluster: { alignItems: 'center', width: 48 },
  single: { width: 38, height: 38, borderRadius: 19 },
  small: { width: 24, height: 24, borderRadius: 12 },
  below: { flexDirection: 'row', marginTop: -6 },
  last: { marginLeft: -4 },
  more: { ...centred, backgroundColor: c.textPlaceholder },
  count: { ...text.semiBold9, color: c.container },
}));
