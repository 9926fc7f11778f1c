/** A page of the browser's development build: a phone has no address line to open it by. */
export const Gallery = () => null;
