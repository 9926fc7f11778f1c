import type { CompletionDraft, CompletionForm } from '../types';

const UNASKED = { nohave: false, have: false };

/** The draft's fields that no page asks for; older versions of the app expect them. */
export const toDraft = (form: CompletionForm): CompletionDraft => ({
  ...form,
  hasPph22: UNASKED,
  hasPph23: UNASKED,
  hasPph24: UNASKED,
});
