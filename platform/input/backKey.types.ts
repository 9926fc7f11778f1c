/** True ends the press: nobody else hears of it, and the screen stays. */
export type BackKeyHandler = () => boolean;
