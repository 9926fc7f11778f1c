/** For a view that is there unseen: neither a screen reader nor a browser's Tab key gets into it. */
export const unseen = (isUnseen: boolean) => ({ 'aria-hidden': isUnseen, inert: isUnseen });
