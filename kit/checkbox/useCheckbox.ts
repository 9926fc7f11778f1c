/*
 * Works out the look of a checkbox: measures from its size, colours from its state. The two are
 * merged into one flat object with the error border laid on top.
 */
import { colors } from '../theme/colors';
import { fonts } from '../theme/fonts';
import { layout } from '../theme/layout';
import type { VornaSize } from '../types';

export const DefaultCheckboxSize: VornaSize = 'lg';

const sizes = {
  lg: {
    boxSize: layout.size7,
    iconSize: layout.size6,
    borderRadius: layout.radius3,
    labelSize: fonts.BodyLargeRegular,
  },
  md: {
    boxSize: layout.size6,
    iconSize: layout.size5,
    borderRadius: 5,
    labelSize: fonts.BodySmallRegular,
  },
  sm: {
    boxSize: layout.size5,
    iconSize: layout.size4,
    borderRadius: layout.radius2,
    labelSize: fonts.CaptionLargeRegular,
  },
} satisfies Record<VornaSize, object>;

const boxes = {
  disabled: {
    backgroundColor: colors.backgroundInactive,
    borderColor: colors.textInactive,
    iconColor: colors.textInactive,
  },
  checked: {
    backgroundColor: colors.primary500,
    borderColor: colors.primary300,
    iconColor: colors.backgroundPrimary,
  },
  unchecked: {
    backgroundColor: colors.backgroundPrimary,
    borderColor: colors.textInactive,
    iconColor: colors.backgroundPrimary,
  },
};

export type CheckboxLook = {
  checked?: boolean;
  size?: VornaSize;
  disable?: boolean;
  isError?: boolean;
};

export function useCheckbox({
  checked,
  size = DefaultCheckboxSize,
  disable = false,
  isError = false,
}: CheckboxLook) {
  // One row is chosen, disabled before checked; an undefined checked counts as unchecked.
  const box = boxes[disable ? 'disabled' : checked ? 'checked' : 'unchecked'];
  // The error border gives way to disabled, so a disabled box with an error keeps its grey border.
  const borderColor = isError && !disable ? colors.error500 : box.borderColor;
  // Order matters: the later borderColor replaces the one spread from box.
  return { ...sizes[size], ...box, borderColor };
}
