/*
 * Draws a pressable tile with a picture above a centred title. The picture is the given icon, else
 * the given image, else the default one, and the title doubles as the tile's accessible name.
 */
import type { ReactNode } from 'react';
import { Text, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { ImageDefault } from '../../foundation/images';
import { makeStyles } from '../../foundation/theme';
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';

type ButtonCardProps = {
  icon?: ReactNode;
  /** Shown when there is no icon. */
  image?: ImageSourcePropType;
  title?: string;
  styleContent?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

export function ButtonCard(props: ButtonCardProps) {
  // The default replaces only an undefined image, whereas an icon of null also falls through to
  // the image.
  const { icon, image = ImageDefault, title, styleContent, onPress } = props;
  const styles = useStyles();
  return (
    <Press style={styles.tile} onPress={onPress} aria-label={title}>
      <View style={styleContent}>
        {icon ?? <FileImage source={image} style={styles.image} resizeMode="contain" />}
      </View>
      <Text style={styles.title}>{title}</Text>
    </Press>
  );
}

/**
 * The title is wider than the 50-point picture, yet maxWidth keeps it inside a tile that has
 * shrunk below 90.
 */
const useStyles = makeStyles((_, text) => ({
  tile: { flexShrink: 1, alignItems: 'center', gap: 8 },
  image: { width: 50, height: 50 },
  title: { ...text.regular12, width: 90, maxWidth: '100%', textAlign: 'center' },
}));
