/** Whether the phone's own side runs animations; a browser has none. */
export const runsNatively = false;
