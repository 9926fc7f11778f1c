/*
 * Draws a text button with an arrow, up while open and down while folded; the caller owns the
 * state and the title.
 */
import { ButtonText } from '../../../../components/buttons/ButtonText';
import { IconChevronDown, IconChevronUp } from '../../../../foundation/icons';
import { useColors } from '../../../../foundation/theme';

type FoldButtonProps = { isOpen: boolean; title: string; onPress: () => void };

/** Folds a part of the page, and unfolds it. */
export function FoldButton({ isOpen, title, onPress }: FoldButtonProps) {
  const { secondary } = useColors();
  // Held in a capitalised variable because JSX treats a lowercase tag as a built-in element.
  const Arrow = isOpen ? IconChevronUp : IconChevronDown;
  return (
    <ButtonText
      title={title}
      iconRight={<Arrow width={16} height={16} color={secondary} />}
      onPress={onPress}
    />
  );
}
