/** How callers of the catalogues' sheets say what closes them. */
export type CallerGestures = {
  onBackdropPress?: () => void;
  onSwipeComplete?: () => void;
  onBackButtonPress?: () => void;
};

/** The same for a `Sheet`: a gesture that the caller leaves out does nothing. */
export const callerGestures = (given: CallerGestures) => ({
  onBackdrop: given.onBackdropPress ?? null,
  onSwipe: given.onSwipeComplete ?? null,
  onBack: given.onBackButtonPress ?? null,
});
