/*
 * Draws one pressable filter label whose colours swap while it is active. The handlers pass
 * through to Press untouched, and the caller owns the active state. A chip with a caret opens
 * something instead of switching, so it reports no pressed state to assistive technology.
 */
import { Text, type LayoutChangeEvent } from 'react-native';
import { Press } from '../../components/base/Press';
import { IconChevronDown, IconStar } from '../../foundation/icons';
import { chip, makeStyles, useColors } from '../../foundation/theme';

type ChipProps = {
  label: string;
  isActive: boolean;
  /** The label is a number of stars. */
  hasStar?: boolean;
  /** Opens a sheet. */
  hasCaret?: boolean;
  onPress: () => void;
  /**
   * Lets the owner of a scrolling row learn where the chip lies.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
};

/** What a list is filtered by, or could be. */
export function Chip({ label, isActive, hasStar, hasCaret, ...press }: ChipProps) {
  const styles = useStyles();
  // The caret takes its colour as a prop, not from a style, so it is chosen here to match the
  // label: container on the filled chip, text otherwise.
  const { text, container } = useColors();
  return (
    <Press
      style={[styles.chip, isActive && styles.active]}
      {...press}
      aria-pressed={hasCaret ? undefined : isActive}
    >
      {hasStar && <IconStar width={14} height={14} />}
      <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
      {hasCaret && <IconChevronDown width={16} height={16} color={isActive ? container : text} />}
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  chip: { ...chip(c), gap: 4, backgroundColor: c.container },
  active: { borderColor: c.secondary, backgroundColor: c.secondary },
  label: text.regular12,
  activeLabel: { ...text.semiBold12, color: c.container },
}));
