import { useState } from 'react';
import { useRoom } from '../../foundation/theme';
import { Sheet } from '../sheets/Sheet';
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
  const window = useRoom();
  const [recent, setRecent] = useState<readonly string[]>([]);
  const choose = (emoji: string) => {
    setRecent([emoji, ...recent.filter((other) => other !== emoji)].slice(0, 8));
    onEmojiChange?.(emoji);
  };
  return (
    <Sheet
      visible={visible}
      onBackdrop={onBackdropPress}
      onBack={onBackdropPress}
      scrolls={false}
      height={window.height / 1.7}
      label="Emoji"
    >
      <EmojiGrid
        emojis={emojis}
        recent={recent}
        onChoose={choose}
        style={{ flex: 1, paddingHorizontal: 8 }}
      />
    </Sheet>
  );
}
