/*
 * Defines the actions of the five template requests, which the thunks dispatch and the reducer
 * listens to. Each set is that of requestActions with its failure replaced by one ending in
 * _FAILED.
 */
import { createAction } from '@reduxjs/toolkit';
import { requestActions, type RequestFailure } from '../../../core/state/requestActions';
import type { ApiResponse } from '../../../services/http/reply';
import type { ShortcutMessage } from '../../../services/types/chat';

export type NewTemplate = Pick<ShortcutMessage, 'order' | 'template'>;

/** X, X_SUCCESS and X_FAILED. */
const actions =
  <Data, Start = undefined>() =>
  <Name extends string>(name: Name) => ({
    ...requestActions<Data, RequestFailure, Start>()(name),
    failure: createAction<RequestFailure, `${Name}_FAILED`>(`${name}_FAILED`),
  });

/**
 * The start of Post, Put and PostMultiple carries what is being sent; that of Get and Delete
 * carries nothing.
 */
export const TEMPLATE_CHAT = {
  Get: actions<ShortcutMessage[]>()('GET_TEMPLATE_CHAT'),
  Post: actions<ApiResponse, NewTemplate>()('POST_TEMPLATE_CHAT'),
  Put: actions<ApiResponse, NewTemplate>()('PUT_TEMPLATE_CHAT'),
  Delete: actions<ApiResponse>()('DELETE_TEMPLATE_CHAT'),
  /** Success carries how each of them ended. */
  PostMultiple: actions<Result[], NewTemplate[]>()('POST_TEMPLATE_MULTIPLE_CHAT'),
};

export type Result = 'success' | 'error';
