import { createContext, use } from 'react';

export const KeepTouch = createContext(() => {});

/**
 * For content that moves under the finger itself. Called as a touch starts, it keeps that touch
 * from swiping the panel away.
 */
export const useKeepTouch = () => use(KeepTouch);
