/**
 * Two grey strokes with round ends cross in a 24-unit square, as SVG markup.
 */
export const closeCross =
  '<svg width="24" height="24" viewBox="0 0 24 24" xmlns="http://www.w3.org/2000/svg"><defs/><path fill="none" stroke="#444b55" stroke-width="2" stroke-linecap="round" d="M 6 6L18 18M18 6L6 18"/></svg>';
