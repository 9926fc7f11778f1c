import { useEffect, useEffectEvent, useState, type ComponentType, type ReactNode } from 'react';
import { MissingCode } from '../guard/Guard';

type Source<Props> = {
  /** The component, once its code has come. */
  get: (name: string) => ComponentType<Props> | undefined;
  load: (name: string) => Promise<ComponentType<Props> | undefined>;
};

type LateProps<Props> = {
  source: Source<Props>;
  name?: string;
  given: Props;
  /** Shows until the code is there. */
  meanwhile?: ReactNode;
};

/** Renders a component whose code is loaded at its first render. */
export function Late<Props extends object>(props: LateProps<Props>) {
  const { source, name = '', given, meanwhile } = props;
  const [Part, setPart] = useState(() => source.get(name));
  const [failure, setFailure] = useState<unknown>();
  const load = useEffectEvent(() => {
    if (!Part) source.load(name).then((loaded) => setPart(() => loaded), setFailure);
  });
  useEffect(() => load(), []);
  // The guard around offers another try.
  if (failure) throw new MissingCode(failure);
  return Part ? <Part {...given} /> : meanwhile;
}

/**
 * A part that the start doesn't show: `later(async () => (await import('./Big')).Big)`. In the
 * browser its code is a file of its own.
 */
export function later<Props extends object>(bring: () => Promise<ComponentType<Props>>) {
  let known: ComponentType<Props> | undefined;
  const source = {
    get: () => known,
    load: async () => {
      known = await bring();
      return known;
    },
  };
  return (props: Props) => <Late source={source} given={props} />;
}
