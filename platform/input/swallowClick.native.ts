/** A phone's drag is never a press. */
export function swallowClick() {}
