import { View } from 'react-native';
import { LoadFailure } from '../../../components/list/LoadFailure';

/** In place of a list that failed to load. A press anywhere on it loads again. */
export function LoadError({ onPress }: { onPress: () => void }) {
  return (
    <View onStartShouldSetResponder={() => true} onResponderRelease={onPress}>
      <LoadFailure message="Internal Server Error" onRetry={onPress} />
    </View>
  );
}
