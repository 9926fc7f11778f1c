/** A phone's drag is never a press, and its presses all come through the touches. */
export function swallowClick() {}

export function swallowStrayClicks() {}
