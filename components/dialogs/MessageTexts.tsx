/*
 * Shows a dialog's heading and its text as two centred texts without a wrapper, passing each
 * through `readable` when it is a plain string.
 */
import type { ReactNode } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { readable } from '../../foundation/errors';
import { makeStyles } from '../../foundation/theme';

type MessageTextsProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Elements, and text mixed with values, which React hands over as an array, are shown as they
   * are; only a single string goes through `readable`.
   */
  children?: ReactNode;
};

/** The centred heading and text of a dialog, often a failure's. The parent sets the room between them. */
export function MessageTexts({ title, titleStyle, textStyle, children }: MessageTextsProps) {
  const styles = useStyles();
  return (
    <>
      <Text role="heading" style={[styles.title, titleStyle]}>
        {title && readable(title)}
      </Text>
      <Text style={[styles.text, textStyle]}>
        {typeof children === 'string' ? readable(children) : children}
      </Text>
    </>
  );
}

const useStyles = makeStyles((_, text) => ({
  title: { ...text.bold16, textAlign: 'center' },
  text: { ...text.regular14, lineHeight: 21, textAlign: 'center' },
}));
