/** Loads something once for all who ask for it. After a failure the next one asks anew. */
export function loadedOnce<Result>(load: () => Promise<Result>): () => Promise<Result> {
  let coming: Promise<Result> | undefined;
  return () => {
    coming ??= load().catch((error: unknown) => {
      coming = undefined;
      throw error;
    });
    return coming;
  };
}
