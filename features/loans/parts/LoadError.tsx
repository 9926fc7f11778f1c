import { Press } from '../../../components/base/Press';
import { LoadFailure } from '../../../components/list/LoadFailure';

/** In place of a list that failed to load. A press anywhere on it loads again. */
export function LoadError({ onPress }: { onPress: () => void }) {
  return (
    <Press role="none" accessible={false} tabIndex={-1} onPress={onPress}>
      <LoadFailure message="Internal Server Error" onRetry={onPress} />
    </Press>
  );
}
