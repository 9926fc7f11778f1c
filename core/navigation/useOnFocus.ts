import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useNews } from './news';

/** Runs once, as the view opens; what it returns runs as the view closes. */
export function useOnOpen(run: () => void | (() => void)) {
  const event = useEffectEvent(run);
  useEffect(() => event(), []);
}

/**
 * Loads as the view opens, for another `subject`, and when a message leads to the screen while it is
 * open. What it returns runs before the next load, and as the view closes.
 */
export function useOnArrival(load: () => void | (() => void), subject?: unknown) {
  const news = useNews();
  const event = useEffectEvent((_subject: unknown, _news: number) => load());
  useEffect(() => event(subject, news), [subject, news]);
}

/** Runs when a message leads to the screen while it is open: for what loads in its own way. */
export function useOnNews(run: () => void) {
  const news = useNews();
  const known = useRef(news);
  const event = useEffectEvent(run);
  useEffect(() => {
    if (known.current !== news) event();
    known.current = news;
  }, [news]);
}

/** Runs each time the screen comes into view, the first time included, and when a message leads to it. */
export function useOnFocus(run: () => void) {
  const isFocused = useIsFocused();
  const news = useNews();
  const event = useEffectEvent((_news: number) => run());
  useEffect(() => {
    if (isFocused) event(news);
  }, [isFocused, news]);
}

/** Runs when the seller comes back from another screen: `useOnReturn(list.reload)`. */
export function useOnReturn(run: () => void) {
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);
  const event = useEffectEvent(run);
  useEffect(() => {
    if (isFocused && hasLeft.current) event();
    hasLeft.current = !isFocused;
  }, [isFocused]);
}

/** Runs when another screen covers this one, as a push message may any time, and when it closes. */
export function useOnLeave(run: () => void) {
  const isFocused = useIsFocused();
  const event = useEffectEvent(run);
  useEffect(() => (isFocused ? () => event() : undefined), [isFocused]);
}

/**
 * Loads a stored record again, once, when the screen is in view without it: another screen's reset
 * has emptied it, or another load has taken its place. The first load is the screen's own. While
 * the record is pending, because it loads or a failure shows, nothing is lost.
 */
export function useOnLoss(isThere: boolean, isPending: boolean, load: () => void) {
  const isFocused = useIsFocused();
  const mayLoad = useRef(false);
  const event = useEffectEvent(load);
  useEffect(() => {
    if (isThere || !isFocused) mayLoad.current = true;
    else if (!isPending && mayLoad.current) {
      mayLoad.current = false;
      event();
    }
  }, [isFocused, isThere, isPending]);
}
