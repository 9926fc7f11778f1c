/*
 * Fills a dialog card with a picture, a heading and a text that can scroll, above a main button
 * and, when `onCancelPress` is given, a second one. It keeps no state: presses go straight to the
 * caller, and the dialog stays until `isVisible` changes.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonMain } from '../buttons/ButtonMain';
import { DialogCard } from './DialogCard';
import { MessageTexts } from './MessageTexts';

type ModalAlertProps = {
  isVisible?: boolean;
  illustration?: ReactNode;
  title?: string;
  description?: string;
  titleSubmitButton?: string;
  onSubmitPress?: () => void;
  titleCancelButton?: string;
  /** Adds the second button. */
  onCancelPress?: () => void;
  /** Called by a tap beside the card and by the back key. */
  onClose?: () => void;
};

/** A centred card with one or two buttons. The caller hides it. */
export function ModalAlert(props: ModalAlertProps) {
  const { isVisible = false, titleSubmitButton = 'Ok', titleCancelButton = 'Nanti Dulu' } = props;
  const { onCancelPress } = props;
  return (
    <DialogCard visible={isVisible} motion="rise" onClose={props.onClose} label={props.title}>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        {props.illustration}
        <MessageTexts title={props.title}>{props.description}</MessageTexts>
      </ScrollView>
      <View style={styles.buttons}>
        <ButtonMain title={titleSubmitButton} onPress={props.onSubmitPress} />
        {onCancelPress && <ButtonMain inverse title={titleCancelButton} onPress={onCancelPress} />}
      </View>
    </DialogCard>
  );
}

/**
 * The body takes no more height than its content and gives way when the card is short of room, so
 * a long text scrolls and the buttons stay in view.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center', gap: 8 },
  buttons: { gap: 12, marginTop: 12 },
});
