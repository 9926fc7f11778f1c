/*
 * Draws a pressable square with an icon on a horizontal colour gradient and a title below it. The
 * gradient is an SVG layer stretched behind the icon, and its stops are computed from the theme's
 * list of shades.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import type { IconProps } from '../../foundation/icons';
import { centred, makeStyles, useColors } from '../../foundation/theme';
import { Press } from '../base/Press';

type MediaTileProps = {
  title: string;
  Icon: (props: IconProps) => ReactNode;
  onPress?: () => void;
};

export function MediaTile({ title, Icon, onPress }: MediaTileProps) {
  const colors = useColors();
  const styles = useStyles();
  // Needs at least two shades, since the offsets divide by the length less one: three shades land
  // on 0, 0.5 and 1. Each has the form #RRGGBBAA; an ending of "80" is 128 of 255, an opacity of
  // about 0.5.
  const shades = colors.gradientSecondary;
  return (
    <Press style={styles.tile} onPress={onPress} aria-label={title}>
      <View style={styles.square}>
        <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
          <Defs>
            <LinearGradient id="shade" x1="0" y1="0" x2="1" y2="0">
              {shades.map((shade, index) => (
                <Stop
                  key={index}
                  offset={index / (shades.length - 1)}
                  // The last two digits of the colour are how strong it is.
                  stopColor={shade.slice(0, 7)}
                  stopOpacity={Number.parseInt(shade.slice(7), 16) / 255}
                />
              ))}
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" fill="url(#shade)" />
        </Svg>
        <Icon color={colors.container} width={32} height={32} />
      </View>
      <Text style={styles.title}>{title}</Text>
    </Press>
  );
}

/**
 * The square's own background shows through wherever a shade of the gradient is translucent.
 */
const useStyles = makeStyles((c, text) => ({
  tile: { alignItems: 'center', gap: 8 },
  square: {
    ...centred,
    width: 72,
    height: 72,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: c.secondary,
  },
  title: text.semiBold12,
}));
