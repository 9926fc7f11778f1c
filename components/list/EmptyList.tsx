/*
 * Lays out a centred column: a picture or drawing, a title, a description and a button, with the
 * title and the button optional. It keeps no state, and a press goes straight to the caller's
 * `onPressButton`. LoadFailure and NoneFound are thin layers that fill it with their own texts.
 */
import type { ReactNode } from 'react';
import {
  Image,
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { IlustrationNoResult } from '../../foundation/illustrations/bitmaps';
import { centred, makeStyles, normalize } from '../../foundation/theme';
import { Press } from '../base/Press';

type EmptyListProps = {
  /** A folder with a looking glass when left out. */
  picture?: ImageSourcePropType;
  /** A drawing in its place. */
  illustration?: ReactNode;
  title?: string;
  description?: ReactNode;
  /**
   * Alone decides whether the button shows: a title or handler passed without it has no effect.
   */
  withAction?: boolean;
  titleButtonSubmit?: string;
  onPressButton?: () => void;
  styleContainer?: StyleProp<ViewStyle>;
};

/** What shows in place of records that there aren't: everywhere with a picture of the same size. */
export function EmptyList(props: EmptyListProps) {
  const { picture = IlustrationNoResult, title, titleButtonSubmit = 'Konfirmasi' } = props;
  const styles = useStyles();
  // A drawing wins over the picture unless it is null or undefined. An empty title leaves out its
  // Text and so the gap of 8 beside it, while the description's Text is there even without
  // content.
  return (
    <View style={[styles.block, props.styleContainer]}>
      {props.illustration ?? <Image source={picture} style={styles.picture} resizeMode="contain" />}
      {Boolean(title) && <Text style={styles.title}>{title}</Text>}
      <Text style={styles.description}>{props.description}</Text>
      {props.withAction && (
        <Press style={styles.button} onPress={props.onPressButton} aria-label={titleButtonSubmit}>
          <Text style={styles.buttonTitle}>{titleButtonSubmit}</Text>
        </Press>
      )}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  block: { alignItems: 'center', gap: 8, width: '100%', padding: 16 },
  picture: { width: 160, height: 112 },
  title: { ...text.bold16, maxWidth: normalize(250), textAlign: 'center' },
  description: {
    ...text.regular14,
    maxWidth: normalize(250),
    lineHeight: 21,
    textAlign: 'center',
  },
  button: {
    ...centred,
    minHeight: 44,
    marginTop: 8,
    paddingHorizontal: 24,
    borderRadius: 5,
    backgroundColor: c.secondaryLight,
  },
  buttonTitle: { ...text.bold14, color: c.cardSecondary },
}));
