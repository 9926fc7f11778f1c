/*
 * Draws a switch that asks for a change but doesn't make it: a press reports the opposite of
 * `active`, and the parent passes the new state back.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { IconToggle, IconToggleActive, IconToggleActiveDisabled } from '../../foundation/icons';
import { centred, useColors } from '../../foundation/theme';
import { Press } from '../base/Press';

type ToggleMainProps = {
  active?: boolean;
  onToggleChange?: (active: boolean) => void;
  disabled?: boolean;
  isLoading?: boolean;
  /** What a screen reader calls the switch. */
  label?: string;
};

export function ToggleMain(props: ToggleMainProps) {
  const { active = false, onToggleChange, disabled = false, isLoading = false, label } = props;
  const colors = useColors();
  // Only the switched-on state has a disabled icon; a disabled switch that is off looks like an
  // enabled one.
  const ActiveIcon = disabled ? IconToggleActiveDisabled : IconToggleActive;
  // Presses are blocked while loading, so the same old `active` can't be reported twice. The
  // spinner replaces the icon in either state.
  return (
    <Press
      style={styles.area}
      onPress={() => onToggleChange?.(!active)}
      disabled={disabled || isLoading}
      isBusy={isLoading}
      role="switch"
      aria-checked={active}
      aria-label={label}
    >
      {isLoading ? (
        <ActivityIndicator size={24} color={colors.text} />
      ) : active ? (
        <ActiveIcon />
      ) : (
        <IconToggle />
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  area: { ...centred, minWidth: 44, minHeight: 44 },
});
