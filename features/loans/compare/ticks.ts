import { viewStore, type ViewStore } from '../../../core/state/viewStore';

/** The ticked lenders, by slug, in that order. Apart from the views: a tick renders its row alone. */
export type Ticks = ViewStore<{ slugs: readonly string[] }>;

export const createTicks = (slugs: readonly string[] = []): Ticks => viewStore({ slugs });

export function handleLoanChange(ticks: Ticks, isTicked: boolean, slug: string) {
  const others = ticks.get().slugs.filter((other) => other !== slug);
  ticks.set({ slugs: isTicked ? [...others, slug] : others });
}
