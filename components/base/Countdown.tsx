import { Text, type TextProps } from 'react-native';
import { hoursMinutesSeconds } from '../../foundation/countdowns';
import type { Moment } from '../../foundation/dates';
import { useCountdown } from '../../foundation/useCountdown';

type CountdownProps = Omit<TextProps, 'children'> & {
  to: Moment;
  /** Writes the seconds left, "49:05:07" when left out. */
  format?: (seconds: number) => string;
  /** Called once when the time is up, also when it was up before. */
  onEnd?: () => void;
};

/** The time left until a deadline. Each second renders this text and nothing else. */
export function Countdown({ to, format = hoursMinutesSeconds, onEnd, ...text }: CountdownProps) {
  const seconds = useCountdown(to, onEnd);
  return (
    <Text role="timer" {...text}>
      {format(seconds)}
    </Text>
  );
}
