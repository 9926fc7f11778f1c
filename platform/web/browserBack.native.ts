import type { BackAnswers } from './browserBack.types';

/** A phone's back key itself comes to sheets and dialogs. */
export function answerBrowserBack(_answers: BackAnswers) {}
