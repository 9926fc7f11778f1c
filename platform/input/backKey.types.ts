/** True ends the press: no other listener is called, and the screen stays. */
export type BackKeyHandler = () => boolean;
