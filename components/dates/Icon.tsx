import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';

type IconProps = { size?: number; color?: ColorValue; rotate?: number };

/** The chevron of the month buttons. It points left; turned by 180 degrees to the right. */
export function Icon({ size = 24, color = '#444B55', rotate = 0 }: IconProps) {
  const rotation = rotate > 0 && { transform: [{ rotate: `${rotate}deg` }] };
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} style={rotation}>
      <Path
        fill={color}
        d="M15.5 6.1a1.2 1.2 0 0 0-1.7 0l-5 5a1.2 1.2 0 0 0 0 1.8l5 5a1.2 1.2 0 0 0 1.7-1.7L11.3 12l4.2-4.2a1.2 1.2 0 0 0 0-1.7z"
      />
    </Svg>
  );
}
