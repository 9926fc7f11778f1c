import { Text, View } from 'react-native';
import { readable } from '../../foundation/errors';
import { makeStyles, row } from '../../foundation/theme';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { Spinner } from '../base/Spinner';
import { ButtonText } from '../buttons/ButtonText';

type ListEndProps = { isLoading: boolean; failure?: string; onRetry?: () => void };

/**
 * What a list says of its next page. It is equally high whether that waits, loads or has failed:
 * a list whose length changes asks for its next page again, and would never stop failing.
 */
export function ListEnd({ isLoading, failure, onRetry }: ListEndProps) {
  const styles = useStyles();
  return (
    <View style={styles.end}>
      {isLoading && <Spinner />}
      {!isLoading && failure !== undefined && (
        <>
          <Text numberOfLines={2} style={styles.message}>
            {readable(failure)}
          </Text>
          <QuickPresses name="retry">
            <ButtonText title="Coba Lagi" onPress={onRetry} />
          </QuickPresses>
        </>
      )}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  end: { ...row, justifyContent: 'center', gap: 12, height: 48, paddingHorizontal: 16 },
  message: { ...text.regular12, flexShrink: 1, color: c.textAshen },
}));
