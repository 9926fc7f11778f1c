import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '../../../components/base/Press';
import { IconLoanDashboard } from '../../../foundation/icons';

/** In the order in which they lie over each other: a later one keeps an earlier one's border. */
const LOOKS = {
  secondary: { backgroundColor: '#FFFFFF', borderWidth: 1.5, borderColor: '#0092AC' },
  grey: { backgroundColor: '#EEEEEE' },
  red: { backgroundColor: '#FF928A' },
  purple: { backgroundColor: '#9DB5FF' },
  orange: { backgroundColor: '#FABE78' },
  cyan: { backgroundColor: '#66BECD' },
  milky: { backgroundColor: '#E6F4F7' },
  green: { backgroundColor: '#8FC8A3' },
  yellow: { backgroundColor: '#FDDF7D' },
  disabled: { backgroundColor: '#EEEEEE' },
  whiteDashed: {
    backgroundColor: '#FFF',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#DEE3ED',
  },
} as const satisfies Record<string, ViewStyle>;

const LOOK_NAMES = Object.keys(LOOKS) as (keyof typeof LOOKS)[];

type CircleButtonProps = { [Look in keyof typeof LOOKS]?: boolean } & {
  onPress?: () => void;
  /** Shows `icon` in place of the loan's. */
  withIcons?: boolean;
  icon?: ReactNode;
  /** Of the circle. */
  style?: StyleProp<ViewStyle>;
  /** What a screen reader calls it. */
  label?: string;
  /** Under the circle; a press on it counts as well. */
  children?: ReactNode;
  /** Of the whole press area. */
  areaStyle?: StyleProp<ViewStyle>;
};

export function CircleButton(props: CircleButtonProps) {
  const { onPress, disabled = false, withIcons = false, icon, style, label } = props;
  return (
    <Press
      onPress={() => onPress?.()}
      disabled={disabled}
      aria-label={label}
      style={props.areaStyle}
    >
      <View style={[CIRCLE, LOOK_NAMES.map((look) => props[look] && LOOKS[look]), style]}>
        {withIcons ? icon : <IconLoanDashboard />}
      </View>
      {props.children}
    </Press>
  );
}

const CIRCLE: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  width: 50,
  height: 50,
  borderRadius: 100,
  backgroundColor: '#666666',
};
