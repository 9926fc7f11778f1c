import type { View } from './drawing.ts';

type Alert = { texts: string[]; buttons: { text: string; onPress: () => void }[] };

/** Those that stand over the app, the newest last, as views like the app's own. */
let shown: View[] = [];
const presses = new WeakMap<View, () => void>();

const box = (name: string, props: View['props'], children: View[] = []): View => ({
  tag: -1,
  name,
  props,
  children,
  handle: undefined,
});
const textBox = (text: string) => box('RCTText', {}, [box('RCTRawText', { text })]);

/** The system's own message box: nothing else can be touched until one of its buttons is. */
export function showAlert({ texts, buttons }: Alert) {
  const choices = buttons.map(({ text, onPress }) => {
    const button = textBox(text);
    presses.set(button, () => {
      shown = shown.filter((other) => other !== alert);
      onPress();
    });
    return button;
  });
  const alert = box('Alert', {}, [...texts.filter(Boolean).map(textBox), ...choices]);
  shown = [...shown, alert];
}

export const topAlert = () => shown.at(-1);

/** Whether the touch was one on an alert, which the app doesn't hear of. */
export function touchAlert(view: View) {
  presses.get(view)?.();
  return view.tag === -1;
}
