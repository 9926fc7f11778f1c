import { createContext } from 'react';

/**
 * What the phone's own bar covers of a page's lower end; nothing where there is a footer above it.
 */
export const PageEnd = createContext(0);
