type Features = (typeof import('./features'))['features'];

/** Brings the screens of a feature. */
export async function feature<Name extends keyof Features>(name: Name) {
  const { features } = await import('./features');
  return (await features[name]()) as Awaited<ReturnType<Features[Name]>>;
}
