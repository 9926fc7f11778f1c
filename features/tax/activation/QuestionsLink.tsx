/*
 * A small text link with an info sign; the caller decides what pressing it opens.
 */
import { icon, VornaAnchorText } from '../../../kit';

type QuestionsLinkProps = { label?: string; onPress: () => void };

/** Opens the questions and answers. */
export function QuestionsLink({ label = 'Pertanyaan?', onPress }: QuestionsLinkProps) {
  return <VornaAnchorText size="md" iconLeft={icon.InfoCircle} label={label} onPress={onPress} />;
}
