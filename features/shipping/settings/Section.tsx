/*
 * Frames one way of delivery with a title, a text, an optional switch and whatever the caller puts
 * below.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ToggleMain } from '../../../components/choices/ToggleMain';
import { makeStyles, row } from '../../../foundation/theme';

/**
 * `isOn` only colours the switch; whether the children show is up to the caller.
 */
type SectionProps = {
  title: string;
  text: string;
  /** With a switch beside the title. */
  isOn?: boolean;
  /**
   * Its presence brings the switch: `isOn` alone draws none.
   */
  onSwitch?: () => void;
  /**
   * Disables the switch and nothing else; children stay as they are.
   */
  isLocked?: boolean;
  children?: ReactNode;
};

/** One way in which buyers can get the store's goods. */
export function Section({ title, text, isOn, onSwitch, isLocked, children }: SectionProps) {
  // The switch takes the title as its label, which is how it can be found by name.
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {onSwitch && (
          <ToggleMain active={isOn} label={title} disabled={isLocked} onToggleChange={onSwitch} />
        )}
      </View>
      <Text style={styles.text}>{text}</Text>
      {children}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  section: { gap: 12, padding: 16, backgroundColor: c.container },
  row: { ...row, justifyContent: 'space-between' },
  title: { ...text.bold16, flexShrink: 1 },
  text: { ...text.regular12, lineHeight: 18 },
}));
