import { createContext, use, type ComponentRef } from 'react';
import type { View } from 'react-native';

type Reveal = (view: ComponentRef<typeof View> | null) => void;

export const RevealContext = createContext<Reveal>(() => {});

/** Scrolls the page until a view inside it shows at the top: the first field that is wrong. */
export const useReveal = () => use(RevealContext);
