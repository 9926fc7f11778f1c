declare module '*.png' {
  const source: number;
  export default source;
}

declare module '*.jpg' {
  const source: number;
  export default source;
}

/** A font for the browser: its address. */
declare module '*.woff2' {
  const address: string;
  export default address;
}
