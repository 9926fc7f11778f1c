/*
 * Puts together the place where the seller writes: the text field, its buttons, and above them one
 * area that holds the emojis, the attach menu or the previews with the chips. What is written
 * lives in the draft store, which the parts here read and change, while the two panel flags are
 * local. Sending is left to onSend, which takes no arguments because the draft already holds the
 * content.
 */
import { useState } from 'react';
import { Keyboard, Text, View } from 'react-native';
import { ButtonIcon } from '../../../../components/buttons/ButtonIcon';
import { EmojiGrid } from '../../../../components/emoji/EmojiGrid';
import { smileys } from '../../../../components/emoji/emojis';
import { PlainInput } from '../../../../components/fields/PlainInput';
import { useEntries } from '../../../../core/navigation/entries';
import { useNav } from '../../../../core/navigation/navigation';
import { useBackKey } from '../../../../core/navigation/useBackKey';
import { useOnFocus } from '../../../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../../../core/state/appState';
import { useViewStore } from '../../../../core/state/viewStore';
import { IconPaperClip, IconSmile } from '../../../../foundation/icons';
import { makeStyles, row, useColors, useRoom } from '../../../../foundation/theme';
import { getShortcutMessage } from '../../actions';
import { hasContent, typed, type DraftStore } from '../draft';
import { AttachMenu } from './AttachMenu';
import { DraftPreviews, ProductPreview, type AttachedProduct } from './Previews';
import { SendButton } from './SendButton';
import { TemplateChips } from './TemplateChips';

type InputTextChatProps = {
  /**
   * The store itself, not its content. This component reads it with get() inside handlers and does
   * not subscribe, so a change to the draft does not render it.
   */
  draft: DraftStore;
  product: AttachedProduct | undefined;
  /** Sends what the draft holds. */
  onSend: () => void;
};

/** Where the seller writes. */
export function InputTextChat({ draft, product, onSend }: InputTextChatProps) {
  const styles = useStyles();
  const window = useRoom();
  const nav = useNav();
  const dispatch = useAppDispatch();
  // Both flags can be true at once. The emojis then cover the menu, which shows again when they
  // are closed.
  const [isEmojiOpen, setEmojiOpen] = useState(false);
  const [isMenuOpen, setMenuOpen] = useState(false);
  // The seller may come back from changing the ready-made sentences.
  useOnFocus(() => void dispatch(getShortcutMessage()));
  const closePanels = () => {
    setEmojiOpen(false);
    setMenuOpen(false);
  };
  // Takes the text from the store at the moment of the press, so several quick presses add up
  // instead of starting from the same old text. An earlier error goes away with the change.
  const append = (more: string) => draft.set({ text: draft.get().text + more, error: '' });
  // Puts a space before the sentence only where the text ends in something else: 'Halo' and 'Apa
  // kabar' give 'Halo Apa kabar'. After 'Halo ' or an empty text it is added as it is.
  const appendSentence = (sentence: string) =>
    append(/\S$/.test(draft.get().text) ? ` ${sentence}` : sentence);
  // Closes what lies on top first: the emojis, then the menu, and with neither open it leaves the
  // page.
  useBackKey(() => {
    if (isEmojiOpen) setEmojiOpen(false);
    else if (isMenuOpen) setMenuOpen(false);
    else nav.goBack();
    // Each branch has dealt with the press, so it is reported as handled.
    return true;
  });

  return (
    <View style={styles.composer}>
      {isEmojiOpen && (
        <EmojiGrid emojis={smileys} onChoose={append} style={{ height: window.height / 3 }} />
      )}
      {!isEmojiOpen && isMenuOpen && (
        <AttachMenu
          onPick={(file) => {
            // With the panels closed, DraftPreviews is back in the same area and shows the file
            // just set.
            draft.set({ file });
            closePanels();
          }}
        />
      )}
      {!isEmojiOpen && !isMenuOpen && (
        <>
          {product && <ProductPreview product={product} />}
          <TemplateChips onChoose={appendSentence} />
          <DraftPreviews draft={draft} />
        </>
      )}
      <View style={styles.row}>
        <Field draft={draft} onFocus={closePanels} />
        <ButtonIcon
          icon={<IconPaperClip />}
          label="Lampirkan file"
          look="square"
          style={styles.button}
          onPress={() => setMenuOpen(!isMenuOpen)}
        />
        <ButtonIcon
          icon={<IconSmile />}
          label="Emoji"
          look="square"
          style={styles.button}
          onPress={() => {
            // Keyboard and emojis do not stay open together: this closes the keyboard for the
            // grid, and focusing the field closes the grid.
            Keyboard.dismiss();
            setEmojiOpen(!isEmojiOpen);
          }}
        />
        <SendButton
          draft={draft}
          onPress={() => {
            Keyboard.dismiss();
            // Asks the store rather than a rendered value, so a press during a send is stopped
            // even if the button has not been redrawn yet.
            if (draft.get().isSending) return;
            onSend();
            closePanels();
          }}
        />
      </View>
    </View>
  );
}

/** Apart, so that typing renders nothing else. */
function Field({ draft, onFocus }: { draft: DraftStore; onFocus: () => void }) {
  const colors = useColors();
  const styles = useStyles();
  // Subscribed here and not in InputTextChat: otherwise each letter would render the chips, the
  // previews and the panels again.
  const text = useViewStore(draft, (now) => now.text);
  const error = useViewStore(draft, (now) => now.error);
  useEntries(useViewStore(draft, hasContent));
  return (
    <View style={styles.field}>
      <PlainInput
        value={text}
        onChangeText={(next) => draft.set(typed(next, draft.get()))}
        onFocus={onFocus}
        placeholder="Enter chat.."
        placeholderTextColor={colors.textPlaceholder}
        aria-label="Pesan"
        returnKeyType="next"
        submitBehavior="blurAndSubmit"
        style={styles.input}
      />
      {Boolean(error) && <Text style={styles.error}>{error}</Text>}
    </View>
  );
}

/**
 * As composer reaches over the footer's sides, its children bring their own distance from the
 * edge: row has its padding here, and the chips and previews set 16 themselves.
 */
const useStyles = makeStyles((c, text) => ({
  // The page's footer leaves room at its sides, which the chips scroll through.
  composer: { flex: 1, gap: 12, marginHorizontal: -16 },
  row: { ...row, paddingLeft: 16, paddingRight: 12 },
  field: { flex: 1 },
  input: {
    ...text.regular14,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: c.containerInactive,
    backgroundColor: c.containerInactive,
  },
  error: { ...text.regular12, marginTop: 4, textAlign: 'center', color: c.danger },
  button: { width: 40 },
}));
