/**
 * A fixed flag: this platform's module answers true.
 */
export const runsNatively = true;
