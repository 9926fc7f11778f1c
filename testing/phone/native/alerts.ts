/*
 * Translates the alert calls of Android and iOS into one shape, texts plus buttons, for
 * `showAlert`. Pressing a button calls `answer` with the number by which the app knows it.
 */
import { showAlert } from '../alerts.ts';

type AndroidAlert = { title?: string; message?: string } & {
  [Button in 'buttonPositive' | 'buttonNegative' | 'buttonNeutral']?: string;
};

/**
 * The order here is the order of the buttons: neutral, negative, positive.
 */
const KEYS = { buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 };
const CLICKED = 'buttonClicked';

export const DialogManagerAndroid = {
  getConstants: () => ({ buttonClicked: CLICKED, dismissed: 'dismissed', ...KEYS }),
  showAlert(
    alert: AndroidAlert,
    _fail: (error: string) => void,
    answer: (action: string, key: number) => void,
  ) {
    // A button without a text, or with an empty one, is left out.
    const names = (Object.keys(KEYS) as (keyof typeof KEYS)[]).filter((name) => alert[name]);
    const buttons = names.map((name) => ({
      text: alert[name] ?? '',
      onPress: () => answer(CLICKED, KEYS[name]),
    }));
    showAlert({ texts: [alert.title ?? '', alert.message ?? ''], buttons });
  },
};

type PhoneAlert = { title?: string; message?: string; buttons?: Record<string, string>[] };

export const AlertManager = {
  alertWithArgs(
    { title = '', message = '', buttons = [] }: PhoneAlert,
    answer: (id: number) => void,
  ) {
    // Each record maps an id to its text: [{ 0: 'No' }, { 1: 'Yes' }] gives ['0', 'No'] and ['1',
    // 'Yes'], and pressing Yes answers 1.
    const choices = buttons.flatMap((button) => Object.entries(button));
    // iOS gives one that has no button its own.
    const shown = choices.length > 0 ? choices : [['0', 'OK'] as const];
    showAlert({
      texts: [title, message],
      buttons: shown.map(([id, text]) => ({ text, onPress: () => answer(Number(id)) })),
    });
  },
};
