import { createContext, use } from 'react';

export const KeepTouch = createContext(() => {});

/**
 * For content that moves under the finger itself. Called as a touch starts, it keeps that touch
 * from swiping the panel away.
 */
export const useKeepTouch = () => use(KeepTouch);

/**
 * For what shows on a sheet but can't be pressed. A phone's modal takes the touches that nobody in
 * it wants: no swipe would begin there. It goes inside what scrolls: a phone doesn't scroll what is
 * in a view that answers the finger.
 */
export const startsSwipes = { onStartShouldSetResponder: () => true };
