import { Text, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { readable } from '../../foundation/errors';
import { IlustrationConnectionError } from '../../foundation/illustrations/bitmaps';
import { centred, makeStyles } from '../../foundation/theme';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { ButtonText } from '../buttons/ButtonText';
import { EmptyList } from './EmptyList';

type LoadFailureProps = {
  /** Why, as the marketplace or the HTTP client said it. */
  message?: string;
  onRetry?: () => void;
  /** For a row or a card: the reason and a text button. */
  isSmall?: boolean;
  /** Of the small one's texts. */
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

/** Every place that lacks what couldn't be loaded says so with this, and offers to load it again. */
export function LoadFailure(props: LoadFailureProps) {
  const { message = '', onRetry, isSmall = false, color, style } = props;
  const tint = color !== undefined && { color };
  const styles = useStyles();
  if (!isSmall) {
    return (
      <QuickPresses name="retry">
        <EmptyList
          picture={IlustrationConnectionError}
          title="Data belum dapat dimuat"
          description={readable(message)}
          withAction
          titleButtonSubmit="Coba Lagi"
          onPressButton={onRetry}
          styleContainer={style}
        />
      </QuickPresses>
    );
  }
  return (
    <View style={[styles.small, style]}>
      {message !== '' && <Text style={[styles.message, tint]}>{readable(message)}</Text>}
      <QuickPresses name="retry">
        <ButtonText title="Coba Lagi" onPress={onRetry} style={tint} />
      </QuickPresses>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  small: { ...centred, gap: 4, padding: 12 },
  message: { ...text.regular12, lineHeight: 18, textAlign: 'center', color: c.textAshen },
}));
