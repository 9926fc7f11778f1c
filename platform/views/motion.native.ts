/**
 * Tells shared code that animations can run on the native side.
 */
export const runsNatively = true;
