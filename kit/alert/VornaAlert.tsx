/*
 * Draws a bordered message box whose icon, fill and accent colour come from one row of a table
 * chosen by variant. VornaAlert passes its props to useAlert, which reads the variant and returns
 * that row. The box holds no state: closing is reported through onClose, and the parent decides
 * whether to stop rendering it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '../PressArea';
import { Space } from '../Space';
import { VornaIcon } from '../VornaIcon';
import { VornaText } from '../VornaText';
import { CheckmarkCircle, Close, CloseCircle, InfoCircle, Warning } from '../icon';
import { colors } from '../theme/colors';
import { layout } from '../theme/layout';

type VornaAlertProps = {
  variant?: VornaAlertVariant;
  title?: string;
  description?: string;
  iconLeft?: boolean;
  /**
   * Shows the close button; it stays hidden without this even when onClose is given.
   */
  dismiss?: boolean;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function VornaAlert(props: VornaAlertProps) {
  const { title, description, iconLeft = true, dismiss = false, onClose, style } = props;
  const { alertIcon, backgroundColor, tint } = useAlert(props);
  // The caller's style goes on the outer View, so it can't overwrite the box's own colours. An
  // empty title is left out, while the description's text is rendered even when undefined. The
  // close button is drawn 24 by 24, so PressArea adds (44 - 24) / 2 = 10 points on all four sides.
  return (
    <View style={style}>
      <View role="alert" style={[styles.box, { backgroundColor, borderColor: tint }]}>
        {iconLeft && (
          <VornaIcon
            icon={alertIcon}
            size={layout.size5}
            color={colors.white}
            style={[styles.badge, { backgroundColor: tint }]}
          />
        )}
        <View style={styles.content}>
          {Boolean(title) && <VornaText variant="BodyLargeBold">{title}</VornaText>}
          <VornaText variant="CaptionLargeRegular" style={styles.description}>
            {description}
          </VornaText>
        </View>
        {dismiss && (
          <>
            <Space size={12} />
            <PressArea drawnHeight={24} drawnWidth={24} aria-label="Tutup" onPress={onClose}>
              <VornaIcon icon={Close} color={colors.textPrimary} />
            </PressArea>
          </>
        )}
      </View>
    </View>
  );
}

const variants = {
  info: {
    alertIcon: InfoCircle,
    backgroundColor: colors.information25,
    tint: colors.information500,
  },
  warning: { alertIcon: Warning, backgroundColor: colors.warning25, tint: colors.warning500 },
  error: { alertIcon: CloseCircle, backgroundColor: colors.error25, tint: colors.error500 },
  success: {
    alertIcon: CheckmarkCircle,
    backgroundColor: colors.success25,
    tint: colors.success500,
  },
};

/**
 * Derived from the table, so a new row becomes a valid variant by itself.
 */
export type VornaAlertVariant = keyof typeof variants;

export const DefaultAlertVariant: VornaAlertVariant = 'info';

/**
 * Returns the table's own row, not a copy, so callers must not change it.
 */
export function useAlert({ variant = DefaultAlertVariant }: { variant?: VornaAlertVariant }) {
  return variants[variant];
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: layout.spacing4,
    borderWidth: 1,
    borderLeftWidth: 4,
    borderRadius: layout.radius2,
  },
  badge: { marginRight: 12, padding: 4, borderRadius: 50 },
  content: { flex: 1 },
  description: { color: colors.textSecondary },
});
