import { useState } from 'react';
import { Text, View, type LayoutChangeEvent } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { Press } from './Press';

type FoldingTextProps = {
  children?: string;
  /** The words of the button that unfolds the text, and of the one that folds it again. */
  more: string;
  less: string;
};

const LINES = 4;

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** A text of which only the first four lines show until the seller wants the rest. */
export function FoldingText({ children, more, less }: FoldingTextProps) {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const [whole, setWhole] = useState(0);
  const [folded, setFolded] = useState(0);
  const isLong = folded > 0 && whole > folded + 1;
  return (
    <View style={styles.block}>
      <Text
        style={styles.text}
        numberOfLines={isOpen ? undefined : LINES}
        onLayout={isOpen ? undefined : (event) => setFolded(heightOf(event))}
      >
        {children}
      </Text>
      {/* Nobody says how many lines a text has: the same text, unseen, gives its whole height. */}
      <Text
        aria-hidden
        style={[styles.text, styles.unseen]}
        onLayout={(event) => setWhole(heightOf(event))}
      >
        {children}
      </Text>
      {isLong && (
        <Press style={styles.button} onPress={() => setOpen(!isOpen)} aria-expanded={isOpen}>
          <Text style={styles.word}>{isOpen ? less : more}</Text>
        </Press>
      )}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  // The unseen text must not make the page longer.
  block: { overflow: 'hidden' },
  text: { ...text.regular14, lineHeight: 21 },
  unseen: { position: 'absolute', right: 0, left: 0, opacity: 0, pointerEvents: 'none' },
  button: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  word: { ...text.bold14, color: c.secondary },
}));
