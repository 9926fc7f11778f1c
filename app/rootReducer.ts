import { combineReducers, type Reducer } from '@reduxjs/toolkit';
import { LOGIN_STATE } from '../core/session/actions';
import { coreReducer } from '../core/session/coreSlice';
import { homeReducer } from '../core/session/homeSlice';
import { infoUserReducer } from '../core/session/infoUserSlice';
import { loginReducer } from '../core/session/loginSlice';
import { completeReducer } from '../features/completion/slice';
import { dashboardReducer } from '../features/dashboard/slice';
import { accountActivationReducer, registerReducer } from '../features/registration/slice';
import { forgotReducer, resetReducer } from '../features/signin/slice';

/** What the start needs, by the keys under which everybody reads it. `sellerSlices` holds the rest. */
const startSlices = {
  core: coreReducer,
  register: registerReducer,
  login: loginReducer,
  accountActivation: accountActivationReducer,
  homeReducer: homeReducer,
  complete: completeReducer,
  forgotReducer,
  resetReducer,
  dashboard: dashboardReducer,
  infoUser: infoUserReducer,
};

type StartStates = { [Key in keyof typeof startSlices]: ReturnType<(typeof startSlices)[Key]> };

/** What a new sign-in keeps. Everything else was another seller's, or may have been. */
const KEPT_AT_SIGN_IN = [
  'core',
  'login',
  'homeReducer',
  'complete',
  'register',
  'accountActivation',
  'forgotReducer',
  'resetReducer',
] as const satisfies (keyof StartStates)[];

/** The reducer of the slices of the start and, once they have come, `more`. */
export function rootReducerOf(more: Record<string, Reducer> = {}): Reducer<StartStates> {
  const reduceSlices = combineReducers({ ...startSlices, ...more }) as Reducer<StartStates>;
  return (state, action) => {
    if (!state || !LOGIN_STATE.SUCCESS.match(action)) return reduceSlices(state, action);
    const kept = Object.fromEntries(KEPT_AT_SIGN_IN.map((key) => [key, state[key]]));
    return reduceSlices(kept as unknown as StartStates, action);
  };
}

export const rootReducer = rootReducerOf();
