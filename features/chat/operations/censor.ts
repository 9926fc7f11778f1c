/*
 * Fetches the list of censored words and finds them in a text, ignoring case.
 */
import { neverRefused } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { CHAT } from '../../../services';
import type { ApiResponse } from '../../../services/http/reply';

export async function getWordCensor(): Promise<ApiResponse<string[]>> {
  const outcome = await ask(CHAT.getWordCensor, neverRefused);
  return outcome.ok ? outcome.reply : { meta: { success: false, message: outcome.message } };
}

/** Whole words of the text that are on the list. A "*" there matches one letter or more. */
export function censor(text: string, words: string[]): string[] {
  // "bad-word" becomes "badword" here, so what is returned can differ from what was typed.
  const plain = text.replaceAll(/['-]/g, '');
  // An empty entry would match at every word boundary.
  return words.filter(Boolean).flatMap((word) => {
    // "*" is left out of the escaping so that it can become `\w+` afterwards: "bad*" finds "badly"
    // but not "bad".
    const pattern = word.replaceAll(/[.+?^${}()|[\]\\]/g, String.raw`\$&`).replaceAll('*', '\\w+');
    return plain.match(new RegExp(`\\b${pattern}\\b`, 'gi')) ?? [];
  });
}

export const isCensored = (text: string, words: string[]) => censor(text, words).length > 0;
