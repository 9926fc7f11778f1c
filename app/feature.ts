import { addSlices } from './store/laterSlices';

type Features = (typeof import('./features'))['features'];

/** Brings the tabs with Beranda, and the state that the signed-in screens read. */
export async function home() {
  const { sellerSlices, ...screens } = await import('./home');
  addSlices(sellerSlices);
  return screens;
}

/** Brings the screens of a feature. */
export async function feature<Name extends keyof Features>(name: Name) {
  const [{ features }] = await Promise.all([import('./features'), home()]);
  return (await features[name]()) as Awaited<ReturnType<Features[Name]>>;
}
