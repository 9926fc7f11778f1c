/*
 * Loads, adds, changes and deletes chat templates at the marketplace and dispatches the matching
 * TEMPLATE_CHAT actions. The single requests go through send, and withCallback tells the caller
 * how they ended; adding several at once collects the outcomes itself and reports them as one.
 */
import type { Thunk } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import { oneAtATime } from '../../../core/state/oneAtATime';
import { isRefused, type RefusalCheck } from '../../../core/state/refusals';
import { asFailure, ask, REPLY_OR_FAILURE, send, type Outcome } from '../../../core/state/send';
import { withCallback } from '../../../core/state/withCallback';
import { CHAT } from '../../../services/chat';
import type { ApiResponse } from '../../../services/http/reply';
import type { ShortcutMessage } from '../../../services/types/chat';
import type { Id } from '../../../services/types/shared';
import { TEMPLATE_CHAT, type NewTemplate, type Result } from './actionTypes';

/** Called with "success", or with why it failed. */
type Callback = (result: string) => void;

/**
 * The code may be a number or a text: "404" becomes 404 and is refused. A missing code becomes
 * NaN, which is never >= 400, so isRefused alone decides then.
 */
const refused: RefusalCheck = (meta) => isRefused(meta) || Number(meta.code) >= 400;

/**
 * Shared by all loads. begin() runs when getTemplateChat is called, not when its thunk is
 * dispatched.
 */
const loads = loadGuard();

/** A reply without a list has failed: an empty one would be filled with the usual templates. */
export const getTemplateChat = () =>
  send(TEMPLATE_CHAT.Get, () => CHAT.getShortcutMessage(), {
    refused,
    isLatest: loads.begin(),
    success: ({ data }: ApiResponse<ShortcutMessage[]>) => (Array.isArray(data) ? data : undefined),
    failure: asFailure,
  });

const resultOf = (outcome: Outcome) => (outcome.ok ? 'success' : outcome.message);

export function postTemplateChat(body: NewTemplate, callback?: Callback) {
  const { start, ...actions } = TEMPLATE_CHAT.Post;
  // Binds the body to the start action, so that send can call it without knowing the body.
  const withBody = { ...actions, start: () => start(body) };
  const call = () => CHAT.postShortcutMessage(body);
  // A new template has no id yet, so its place and text identify the request, for example "4
  // Segera dikirim".
  const once = [body.order, body.template].join(' ');
  return withCallback(
    send(withBody, call, { refused, once, ...REPLY_OR_FAILURE }),
    callback,
    resultOf,
  );
}

export function putTemplateChat(id: Id, body: NewTemplate, callback?: Callback) {
  const { start, ...actions } = TEMPLATE_CHAT.Put;
  const withBody = { ...actions, start: () => start(body) };
  const call = () => CHAT.updateShortcutMessage(id, body);
  // The same template may be moved again before the answer is there.
  const once = [id, body.order, body.template].join(' ');
  return withCallback(
    send(withBody, call, { refused, once, ...REPLY_OR_FAILURE }),
    callback,
    resultOf,
  );
}

export function deleteTemplateChat(id: Id, callback?: Callback) {
  const call = () => CHAT.deleteShortcutMessage(id);
  // The id is enough as a key, since nothing else varies in a deletion.
  const request = send(TEMPLATE_CHAT.Delete, call, { refused, once: id, ...REPLY_OR_FAILURE });
  return withCallback(request, callback, resultOf);
}

/** Adds them side by side. One that fails holds up no other; it has failed when none was added. */
export function postTemplateMultipleChat(
  list: NewTemplate[],
  callback?: Callback,
): Thunk<Promise<void>> {
  const { start, success, failure } = TEMPLATE_CHAT.PostMultiple;
  return async (dispatch) => {
    // The key is the type of the action without the list, so different lists share it too.
    await oneAtATime(start.type, true, async () => {
      dispatch(start(list));
      const outcomes = await Promise.all(
        list.map((body) => ask(() => CHAT.postShortcutMessage(body), refused)),
      );
      // One outdated outcome ends it all without a further action or callback.
      if (outcomes.some(({ end }) => end === 'outdated')) return;
      const failed = outcomes.find((outcome) => !outcome.ok);
      // Of seven templates with two refused, success carries five "success" and two "error", in
      // the order of the list. With all seven refused, failure carries the first message. An empty
      // list has no failed outcome and ends as a success.
      if (failed && !outcomes.some(({ ok }) => ok)) {
        dispatch(failure({ message: failed.message }));
        callback?.(failed.message);
        return;
      }
      dispatch(success(outcomes.map(({ ok }): Result => (ok ? 'success' : 'error'))));
      callback?.('success');
    });
  };
}
