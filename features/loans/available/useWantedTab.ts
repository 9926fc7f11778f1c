import { useEffect, useState } from 'react';

/** The page with its title is there before it turns. */
const PAUSE = 1000;

/** The tab in view. Links and push messages may ask for the second one, as a number or a text. */
export function useWantedTab(params: { activeTab?: number | string } | undefined) {
  const [index, setIndex] = useState(0);
  useEffect(() => {
    if (String(params?.activeTab) !== '1') return undefined;
    const timer = setTimeout(() => setIndex(1), PAUSE);
    return () => clearTimeout(timer);
  }, [params]);
  return [index, setIndex] as const;
}
