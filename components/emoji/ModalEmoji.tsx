import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { Presented } from '../presenter/Presented';
import { EmojiGrid } from './EmojiGrid';
import { emojis } from './emojis';

type ModalEmojiProps = {
  visible?: boolean;
  /** Called by a tap beside the panel and by the back key. */
  onBackdropPress?: () => void;
  onEmojiChange?: (emoji: string) => void;
};

/** A choice of emojis; it stays open until the caller hides it. */
export function ModalEmoji({ visible = false, onBackdropPress, onEmojiChange }: ModalEmojiProps) {
  const styles = useStyles();
  const window = useWindowDimensions();
  const [recent, setRecent] = useState<readonly string[]>([]);
  const choose = (emoji: string) => {
    setRecent([emoji, ...recent.filter((other) => other !== emoji)].slice(0, 8));
    onEmojiChange?.(emoji);
  };
  return (
    <Presented
      visible={visible}
      onBackdrop={onBackdropPress}
      onBack={onBackdropPress}
      style={[styles.panel, { height: window.height / 1.7 }]}
      label="Emoji"
    >
      <EmojiGrid emojis={emojis} recent={recent} onChoose={choose} style={styles.grid} />
    </Presented>
  );
}

const useStyles = makeStyles((c) => ({
  panel: { backgroundColor: c.container },
  grid: { flex: 1, padding: 8 },
}));
