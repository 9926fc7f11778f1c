import { useColors } from '../../../foundation/theme';
import { VornaText } from '../../../kit';

/** A few words of a text that lead somewhere. */
export function Link({ text, onPress }: { text: string; onPress: () => void }) {
  const { secondary } = useColors();
  return (
    <VornaText
      role="link"
      variant="BodySmallSemibold"
      style={{ color: secondary }}
      onPress={onPress}
    >
      {text}
    </VornaText>
  );
}
