import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

/**
 * The state of the whole app. Each slice adds its own key where it is written, so that
 * everybody below the root reducer can read the state by its type:
 *
 *     declare module '../../core/state/appState' {
 *       interface AppState { voucher: VoucherState }
 *     }
 */
// eslint-disable-next-line typescript/no-empty-object-type -- filled by the slices
export interface AppState {}

export type Dispatch = ThunkDispatch<AppState, undefined, UnknownAction>;
export type Thunk<Result = void> = ThunkAction<Result, AppState, undefined, UnknownAction>;

export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch>();
