/*
 * Draws a small pressable choice with a title and an optional picture on either side. It keeps no
 * state: the caller passes `active`, which sets the colours and the selected state for screen
 * readers, and changes it in answer to `onPress`.
 */
import type { ReactNode } from 'react';
import {
  Image,
  Text,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';

type ButtonSquareSmallProps = {
  active?: boolean;
  title?: string;
  imageLeft?: ImageSourcePropType;
  imageRight?: ImageSourcePropType;
  iconLeft?: ReactNode;
  iconRight?: ReactNode;
  onPress?: () => void;
  styleContainer?: StyleProp<ViewStyle>;
  styleTitle?: StyleProp<TextStyle>;
};

/** One of several small choices. */
export function ButtonSquareSmall(props: ButtonSquareSmallProps) {
  const { active = false, title, imageLeft, imageRight, iconLeft, iconRight } = props;
  const styles = useStyles();
  // An image source wins over an icon on the same side; the icon shows only when no image is
  // given. The right side follows the same rule.
  const left = imageLeft ? <Image source={imageLeft} style={styles.image} /> : iconLeft;
  const right = imageRight ? <Image source={imageRight} style={styles.image} /> : iconRight;
  // The left side is tested first, so a button with something on both sides gets 'right'. Only a
  // bare title is centred.
  const textAlign = left ? 'right' : right ? 'left' : 'center';
  return (
    <Press
      style={[styles.button, active && styles.active, props.styleContainer]}
      onPress={props.onPress}
      aria-label={title}
      aria-selected={active}
    >
      {left}
      <Text style={[styles.title, { textAlign }, active && styles.activeTitle, props.styleTitle]}>
        {title}
      </Text>
      {right}
    </Press>
  );
}

/**
 * The height of 36 is a minimum. A picture of 31 with 8 of padding above and below and the border
 * of 1 makes 31 + 16 + 2 = 49, so buttons with images stand taller than those without.
 */
const useStyles = makeStyles((c, text) => ({
  button: {
    ...row,
    minHeight: 36,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: c.containerInactive,
    backgroundColor: c.containerInactive,
  },
  active: { borderColor: c.secondary, backgroundColor: c.secondary },
  image: { width: 26, height: 31, resizeMode: 'contain' },
  title: { ...text.regular12, marginHorizontal: 4, lineHeight: 20 },
  activeTitle: { color: c.container },
}));
