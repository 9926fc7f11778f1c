import { ActivityIndicator } from 'react-native';
import { Presented } from '../presenter/Presented';

/** Blocks the screen while a request runs. No gesture closes it. */
export function LoaderComponent({ loading = true }: { loading?: boolean }) {
  return (
    <Presented visible={loading} kind="dialog" motion="none" label="Memuat">
      <ActivityIndicator size={60} />
    </Presented>
  );
}
